namespace Dazidiro.Common;

/// <summary>The colours of a place, from its land to the walls of its houses. Models of scenery are painted in them.</summary>
/// <param name="Warm">The first of two colours for what people build.</param>
public sealed record Palette(string Name, Rgba Land, Rgba Yard, Rgba Plants, Rgba Warm, Rgba Cool)
{
    public static readonly Palette
        Meadow = Of("Meadow", 0x9CCB78, 0xE6D2A6, 0x6FB35C, 0xEE8D4A, 0x5E9BE0),
        Harbour = Of("Harbour", 0x86C9CF, 0xEBDDB8, 0xA9C47A, 0xF0806A, 0x4F9FC0),
        Autumn = Of("Autumn", 0xDDB96F, 0xEAD3AC, 0xD9773F, 0xB9503C, 0x5C9488),
        Snow = Of("Snow", 0xEAF1F7, 0xCFDCE9, 0x5F9E8F, 0xE5534B, 0x6FA8DC),
        Dusk = Of("Dusk", 0xB5A9D9, 0xE4DAEF, 0x8576C2, 0xF7B52C, 0x58B5A8),
        Western = Of("Western", 0xE7A48A, 0xF5DFC6, 0x5F9E7A, 0xD5544C, 0x5FB0B7),
        City = Of("City", 0xBFCBD3, 0xE8DFCF, 0x7FBF7A, 0xE58A5C, 0x6F8FC9);

    public static IReadOnlyList<Palette> All { get; } = [Meadow, Harbour, Autumn, Snow, Dusk, Western, City];

    public static Palette? Find(string name) => All.FirstOrDefault(palette => palette.Name == name);

    /// <summary>One of the five by its name, or the ground of the yard where the sea has just left it, as level files write it.</summary>
    public Rgba? Colour(string part) => part switch
    {
        nameof(Land) => Land,
        nameof(Yard) => Yard,
        nameof(Plants) => Plants,
        nameof(Warm) => Warm,
        nameof(Cool) => Cool,
        "WetSand" => Rgba.Lerp(Yard, Rgba.Of(0xB98A50), 0.4f),
        _ => null,
    };

    static Palette Of(string name, uint land, uint yard, uint plants, uint warm, uint cool) =>
        new(name, Rgba.Of(land), Rgba.Of(yard), Rgba.Of(plants), Rgba.Of(warm), Rgba.Of(cool));
}
