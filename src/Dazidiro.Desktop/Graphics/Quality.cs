namespace Dazidiro.Desktop.Graphics;

/// <summary>What the graphics card is asked for. Low is for computers without one.</summary>
sealed record Quality(int ShadowTaps, int ShadowMapSize)
{
    public static readonly Quality Low = new(1, 2048), High = new(25, 4096);
}
