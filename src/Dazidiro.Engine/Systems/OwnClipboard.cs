namespace Dazidiro.Engine.Systems;

/// <summary>For a game without a window: it only serves the game itself.</summary>
public sealed class OwnClipboard : IClipboard
{
    public string Text { get; set; } = "";
}
