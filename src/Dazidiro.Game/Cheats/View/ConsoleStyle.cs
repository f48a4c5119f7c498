using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>The console looks like a tool, so that nobody takes it for a part of the game.</summary>
static class ConsoleStyle
{
    public static readonly TextStyle Text = new(30) { Font = FontFace.Medium };
    public static readonly TextStyle Heading = new(34);
    public static readonly Rgba Panel = Rgba.Of(0x1B2130, 0.96f), Line = Rgba.Of(0x2A3246), Control = Rgba.Of(0x3D4A6B), On = Rgba.Of(0x46B043);
    public static readonly TextFieldStyle Field = new(Text, Rgba.Of(0x101522), Rgba.Of(0x46506E), Rgba.Of(0xFFD35A), Radius: 12, Height: 64);
}
