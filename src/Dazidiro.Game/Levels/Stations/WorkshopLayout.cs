using System.Numerics;

namespace Dazidiro.Levels;

/// <summary>Where things are on a workshop, in the station's own space.</summary>
public static class WorkshopLayout
{
    public static readonly Vector2 Chimney = new(3.5f, -2);

    /// <summary>What it makes turns here, on top of the tower.</summary>
    public static readonly Vector3 Product = new(-1.6f, 18.2f, -0.9f);

    /// <summary>Mouth of the chimney.</summary>
    public static Vector3 Smoke(int step) => step switch
    {
        0 => new(Chimney.X, 10.1f, Chimney.Y),
        1 => new(Chimney.X, 13.3f, Chimney.Y),
        _ => new(4.9f, 15.2f, -3),
    };
}
