using System.Numerics;

namespace Dazidiro.Engine.Objects;

/// <summary>What an emitter gives off into the world, and how it moves and melts away. Lengths are world units.</summary>
public sealed record EmitterStyle
{
    public static readonly EmitterStyle Smoke = new()
    {
        Rate = 3, Lifetime = 2.6f, Velocity = new(0.7f, 3.4f, -0.4f), Spread = 0.5f, StartSize = 1.1f, EndSize = 3.6f, Start = Rgba.Of(0xC9CBD3, 0.85f),
            End = Rgba.Of(0xECEEF2, 0),
    };

    public static readonly EmitterStyle Steam = new()
    {
        Rate = 7, Lifetime = 1.1f, Velocity = new(0, 4.5f, 0), Spread = 1.1f, StartSize = 0.5f, EndSize = 2.1f, Start = Rgba.White.Fade(0.9f),
            End = Rgba.White.Fade(0),
    };

    public static readonly EmitterStyle Dust = new()
    {
        Rate = 8, Lifetime = 0.8f, Velocity = new(0, 1.2f, 0), Spread = 1.6f, StartSize = 0.7f, EndSize = 1.9f, Start = Rgba.Of(0xE0CFA8, 0.7f),
            End = Rgba.Of(0xE6D2A6, 0),
    };

    public static readonly EmitterStyle Sparkles = new()
    {
        Rate = 14, Lifetime = 0.9f, Velocity = new(0, 5, 0), Spread = 5, Gravity = 5, StartSize = 0.75f, EndSize = 0.1f, Start = Rgba.Of(0xFFF3B0),
            End = Rgba.Of(0xFFC23C), Softness = 0.1f,
    };

    /// <summary>In a second, as long as it emits.</summary>
    public float Rate { get; init; }

    /// <summary>Seconds; each lives a little shorter or longer.</summary>
    public float Lifetime { get; init; } = 1;

    /// <summary>At the start, in the emitter's own directions, and how much it differs from one to the next.</summary>
    public Vector3 Velocity { get; init; }
    public float Spread { get; init; }

    /// <summary>Pulls down, in units per second squared.</summary>
    public float Gravity { get; init; }

    public float StartSize { get; init; } = 1;
    public float EndSize { get; init; } = 1;
    public Rgba Start { get; init; } = Rgba.White;
    public Rgba End { get; init; } = Rgba.White.Fade(0);

    /// <summary>How much of a dot is its soft edge, from 0 to 1.</summary>
    public float Softness { get; init; } = 0.25f;
}
