namespace Dazidiro.Desktop.Graphics;

/// <summary>How often the graphics card was asked to draw since the frame began; --fps reports it.</summary>
static class DrawCalls
{
    public static int Count { get; set; }
}
