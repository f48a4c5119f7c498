using System.Text;
using Dazidiro.Engine.Storage;
using Newtonsoft.Json;

namespace Dazidiro.Desktop.Window;

/// <summary>Where the window was when the game was last closed; kept in the profile folder.</summary>
/// <param name="WithoutCard">The computer drew without a graphics card.</param>
readonly record struct WindowPlace(int X, int Y, int Width, int Height, bool WithoutCard = false)
{
    const string Name = "window.json";

    public static WindowPlace? Load(ProfileFolder profile)
    {
        try
        {
            return JsonConvert.DeserializeObject<WindowPlace?>(File.ReadAllText(profile.File(Name))) is { Width: >= 200, Height: >= 200 } place ? place : null;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or JsonException)
        {
            return null; // the first start, or nothing worth a word: the window opens in the middle
        }
    }

    public void Save(ProfileFolder profile)
    {
        try
        {
            SafeFile.Write(profile.File(Name), Encoding.UTF8.GetBytes(JsonConvert.SerializeObject(this)));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            GameLog.Error("The place of the window could not be kept", e);
        }
    }
}
