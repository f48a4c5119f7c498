using System.Numerics;

namespace Dazidiro.Engine.Interface;

/// <summary>What an emitter throws and how it flies. Lengths are units, times seconds, angles degrees.</summary>
public sealed record ParticleStyle
{
    /// <summary>Key of a picture; null makes round dots, or confetti with <see cref="Roundness"/> below 1.</summary>
    public string? Picture { get; init; }
    public Rgba[] Colors { get; init; } = [Rgba.White];
    public float Roundness { get; init; } = 1;

    public (float Min, float Max) Size { get; init; } = (16, 28);
    public (float Min, float Max) Lifetime { get; init; } = (0.6f, 1);
    public (float Min, float Max) Speed { get; init; } = (200, 400);

    /// <summary>Middle of the directions in which they start, 0 to the right and 90 down, and how far they spread.</summary>
    public float Direction { get; init; } = -90;
    public float Spread { get; init; } = 360;
    public Vector2 Gravity { get; init; }

    /// <summary>Loses this share of its speed in a second.</summary>
    public float Drag { get; init; }
    public float Spin { get; init; }

    /// <summary>All at once at the start.</summary>
    public int Burst { get; init; }

    /// <summary>In a second, as long as it emits.</summary>
    public float Rate { get; init; }

    /// <summary>How long it emits; 0 until it is stopped.</summary>
    public float Duration { get; init; } = 1;
}
