using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;

namespace Dazidiro.City;

/// <summary>Ten corners, ten hours: each has its own light, so that one knows where one is without reading.</summary>
/// <param name="HasLamps">Windows and shops are lit.</param>
sealed record CityLight(uint Top, uint Bottom, Atmosphere Day, bool HasLamps = false)
{
    static readonly CityLight[] Corners =
    [
        new(0xFFE9C9, 0xFFC98F, Light(-1, 0.75f, 0xA8805A, 0x9098B4, 0x8A7888), HasLamps: true),
        new(0xFFE1E6, 0xF7A6B4, Light(-0.8f, 0.9f, 0x9C8068, 0x9C9CBC, 0x88748A)),
        new(0xD9EAF8, 0x8FB8DE, Light(-0.5f, 0.9f, 0x988A6C, 0x94A4C2, 0x80768A)),
        new(0xD6F5EC, 0x8AD3C4, Light(-0.2f, 1.2f, 0xA08F6E, 0x92A8BC, 0x7A7C86)),
        new(0xE9E0F2, 0xA99AC6, Light(-0.3f, 1, 0x6E6264, 0xA4A2C4, 0x88809C)),
        new(0xFFE3D1, 0xF2977F, Light(0.9f, 0.6f, 0xA86A48, 0x807CA8, 0x7A6480), HasLamps: true),
        new(0xEADFFB, 0xB79AE6, Light(0.9f, 0.7f, 0x8A5C70, 0x7E78B4, 0x6E6490), HasLamps: true),
        new(0xE6F5D6, 0xA6CF8C, Light(0.3f, 1.1f, 0x9C926A, 0x96A8B4, 0x7E8080)),
        new(0xFFF0BF, 0xF4C04E, Light(0.7f, 0.8f, 0xB08C4C, 0x9094AC, 0x887C7C)),
        new(0xDCE6F2, 0x93A9C4, Light(0.6f, 0.9f, 0x646C80, 0x7C8CB8, 0x646A94), HasLamps: true),
    ];

    public FourCornerColor Card => FourCornerColor.Of(Top, Bottom);

    public static CityLight At(int corner) => Corners[corner - 1];

    /// <summary>The sun always shines on the shop fronts; from morning to evening it goes from left to right.</summary>
    static Atmosphere Light(float aside, float height, uint sun, uint above, uint below) =>
        new() { ToSun = new(aside, height, 0.8f), Sunlight = Rgba.Of(sun), SkyAbove = Rgba.Of(above), SkyBelow = Rgba.Of(below) };
}
