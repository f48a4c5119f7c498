using System.Globalization;
using Dazidiro.Engine.Interface;
using Newtonsoft.Json;

namespace Dazidiro.Ads;

/// <summary>A film of the valley: a thing turns, and somebody says one line about it.</summary>
/// <param name="Name">Its thing is the model of this name, its line the text.</param>
/// <param name="Seconds">How long it lasts.</param>
/// <param name="Sheet">Colours of the sheet on which it is shown, upper and lower, as RRGGBB.</param>
/// <param name="Sound">What is heard when it is explained.</param>
/// <param name="Properties">Of one that somebody pays for: "networkName" says who, "revenue" how many dollars for each view.</param>
public sealed record Commercial(string Name, double Seconds, string[] Sheet, string? Sound = null, Dictionary<string, string>? Properties = null)
{
    public const double LeastSeconds = 3, MostSeconds = 5;

    /// <summary>Picture of the thing and key of the line.</summary>
    [JsonIgnore] public string Key => "Commercial." + Name;
    [JsonIgnore] public FourCornerColor SheetColour => FourCornerColor.Of(Colour(Sheet[0]), Colour(Sheet[1]));

    /// <summary>All that the valley has made.</summary>
    /// <exception cref="InvalidDataException">One cannot be shown.</exception>
    public static IReadOnlyList<Commercial> ReadAll()
    {
        var path = ContentFolder.PathOf("commercials", "Commercials.json");
        var all = JsonConvert.DeserializeObject<Commercial[]>(File.ReadAllText(path)) ?? [];
        foreach (var film in all)
            if (film.Sheet is not { Length: 2 } || film.Seconds is not (>= LeastSeconds and <= MostSeconds))
                throw new InvalidDataException($"{path}: {film.Name} needs two colours and {LeastSeconds} to {MostSeconds} seconds");
        return all.Length > 0 ? all : throw new InvalidDataException($"{path}: there is no film");
    }

    static uint Colour(string hex) => uint.Parse(hex, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
}
