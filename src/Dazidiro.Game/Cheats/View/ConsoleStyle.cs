using Dazidiro.Engine.Interface;

namespace Dazidiro.Cheats;

/// <summary>The console looks like a tool, so that nobody takes it for a part of the game.</summary>
static class ConsoleStyle
{
    public static readonly TextStyle Text = new(30) { Font = FontFace.Medium };
    public static readonly TextStyle Heading = new(34);
    public static readonly Rgba Panel = Rgba.Of(0x1B2130, 0.96f), Line = Rgba.Of(0x2A3246), Control = Rgba.Of(0x3D4A6B), On = Rgba.Of(0x46B043);
}
