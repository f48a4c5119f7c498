/*
 * Gives the console's controls their shared text styles, colours and search field style, and picks
 * the colour of a log line by its level.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>The console looks like a tool, so that nobody takes it for a part of the game.</summary>
static class ConsoleStyle
{
    /// <summary>
    /// Static fields are initialised from top to bottom, so Text must stay before the styles that
    /// copy it, and before Field, which also reads Well and Chosen.
    /// </summary>
    public static readonly TextStyle
        Text = new(28) { Font = FontFace.Medium }, ReadOnly = Text with { Color = UIColors.NotInteractable }, Small = Text with { Size = 24 },
        Log = Text with { Size = 22 }, Heading = new(32), Mark = new(22);

    public static readonly Rgba
        Panel = Rgba.Of(0x1B2130, 0.97f), Line = Rgba.Of(0x2A3246), Control = Rgba.Of(0x3D4A6B), On = Rgba.Of(0x46B043), Chosen = UIColors.Orange,
        Well = Rgba.Of(0x101522), Warning = Rgba.Of(0xB4691E, 0.92f);

    public static readonly TextFieldStyle Field = new(Text, Well, Rgba.Of(0x46506E), Chosen, Radius: 12, Height: 60);

    public static Rgba ColorOf(LogLevel level) => level switch
    {
        LogLevel.Error => UIColors.RedText,
        LogLevel.Warning => UIColors.Yellow,
        _ => Rgba.Of(0xB9C3DC),
    };
}
