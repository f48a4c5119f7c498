using Newtonsoft.Json;

namespace Dazidiro.Desktop.Window;

/// <summary>Where the window was when the game was last closed; kept in the profile folder.</summary>
sealed record WindowPlace(int X, int Y, int Width, int Height)
{
    const string File = "window.json";

    public static WindowPlace? Load(string profile)
    {
        try
        {
            return JsonConvert.DeserializeObject<WindowPlace>(System.IO.File.ReadAllText(Path.Combine(profile, File))) is { Width: >= 200, Height: >= 200 } place ? place : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            return null; // the first start, or nothing worth a word: the window opens in the middle
        }
    }

    public void Save(string profile)
    {
        try
        {
            System.IO.File.WriteAllText(Path.Combine(profile, File), JsonConvert.SerializeObject(this));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine($"The place of the window could not be kept: {e.Message}");
        }
    }
}
