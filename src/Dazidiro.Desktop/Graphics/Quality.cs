namespace Dazidiro.Desktop.Graphics;

/// <summary>What the graphics card is asked for.</summary>
/// <param name="ShadowTaps">Places of the shadow map that a pixel asks: more are softer. 1 or 25.</param>
/// <param name="ShadowMapSize">Pixels along its side.</param>
/// <param name="KeepsPicture">Draws what stands still only when the camera moves.</param>
sealed record Quality(int ShadowTaps, int ShadowMapSize, bool KeepsPicture)
{
    /// <summary>For computers without a graphics card.</summary>
    public static readonly Quality Low = new(1, 2048, KeepsPicture: true);
    public static readonly Quality High = new(25, 4096, KeepsPicture: false);
}
