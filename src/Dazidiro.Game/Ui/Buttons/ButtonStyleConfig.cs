using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The colours of a button's parts.</summary>
public sealed record ButtonStyleSettings
{
    /// <summary>The side below the face, which sinks when it is pressed.</summary>
    public Rgba BevelColor { get; init; }
    public FourCornerColor BackgroundColor { get; init; }

    /// <summary>Light that falls on the upper edge.</summary>
    public FourCornerColor RimLightColor { get; init; } = FourCornerColor.Vertical(Rgba.Of(0xFFFFFF, 0.28f), Rgba.Of(0xFFFFFF, 0.03f));
    public Rgba PressedOverlayColor { get; init; } = Rgba.Of(0x0B1430, 0.14f);

    public Rgba TextColor { get; init; } = Rgba.White;

    /// <summary>From corner to corner over the text's colour; none if not set.</summary>
    public FourCornerColor? TextGradient { get; init; }

    /// <summary>Line round the text; clear for none.</summary>
    public Rgba TextBorder { get; init; }
    public Rgba IconTint { get; init; } = Rgba.White;
}

/// <summary>All styles of buttons. The first one is for those that have no entry.</summary>
public sealed class ButtonStyleConfig(IReadOnlyList<(ButtonStyle Style, ButtonStyleSettings Settings)> styleSettings)
{
    static readonly Rgba OnYellow = Rgba.Of(0x5A2F08); // nothing light can be read there

    public static readonly ButtonStyleConfig Default = new(
    [
        (ButtonStyle.Gray, Dark(0xE3E9F7, 0xC4CEE6, 0x8C99B8)),
        (ButtonStyle.Blue, Bright(0x74BCFF, 0x3C82DC, 0x28589A)),
        (ButtonStyle.Red, Bright(0xFF7D72, 0xE2473F, 0x9F2A28)),
        (ButtonStyle.Green, Bright(0x8BE36A, 0x46B043, 0x2C7C33)),
        (ButtonStyle.Yellow, Bright(0xFFD35A, 0xF59E2A, 0xB0650F) with { TextColor = OnYellow, TextBorder = Rgba.Clear }),
        (ButtonStyle.Gold, Bright(0xFFE98A, 0xF2AE22, 0xA8670C) with { TextColor = OnYellow, TextBorder = Rgba.Clear }),
        (ButtonStyle.DarkGray, Bright(0x7C88A8, 0x56617F, 0x353E58)),
        (ButtonStyle.Purple, Bright(0xC9A2FF, 0x8D61DC, 0x5B3A9C)),
        (ButtonStyle.Event_Purple, Bright(0xF08CC8, 0xB4509C, 0x78306A)),
    ]);

    public ButtonStyleSettings GetStyle(ButtonStyle style)
    {
        foreach (var entry in styleSettings)
            if (entry.Style == style)
                return entry.Settings;
        return styleSettings[0].Settings;
    }

    static ButtonStyleSettings Bright(uint top, uint bottom, uint bevel) =>
        new() { BackgroundColor = FourCornerColor.Of(top, bottom), BevelColor = Rgba.Of(bevel), TextBorder = Rgba.Lerp(Rgba.Of(bevel), Rgba.Black, 0.2f) };

    static ButtonStyleSettings Dark(uint top, uint bottom, uint bevel) =>
        new() { BackgroundColor = FourCornerColor.Of(top, bottom), BevelColor = Rgba.Of(bevel), TextColor = UiStyle.Ink, TextBorder = Rgba.Clear };
}
