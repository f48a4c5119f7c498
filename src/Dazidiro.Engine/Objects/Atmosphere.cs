using System.Numerics;

namespace Dazidiro.Engine.Objects;

/// <summary>The light of a place and its hour. What lies in the shade has the sky's colours, what the sun meets gets its light on top.</summary>
public sealed record Atmosphere
{
    public const int MostLamps = 12;

    public static readonly Atmosphere Noon = new();

    readonly Vector3 toSun = Vector3.Normalize(new(-0.55f, 1, 0.35f));

    /// <summary>Where the light that throws shadows comes from.</summary>
    public Vector3 ToSun { get => toSun; init => toSun = Vector3.Normalize(value); }

    public Rgba Sunlight { get; init; } = new(0.56f, 0.48f, 0.32f);

    /// <summary>What the shade gets from the sky, on faces that look up, and from the ground, on those that look down.</summary>
    public Rgba SkyAbove { get; init; } = new(0.54f, 0.60f, 0.74f);
    public Rgba SkyBelow { get; init; } = new(0.46f, 0.42f, 0.50f);

    /// <summary>
    /// Where shadows are needed; null is everywhere that the camera looks. A small set has sharp ones, and a camera that
    /// sees the horizon needs it.
    /// </summary>
    public (Vector3 Place, float Reach)? Stage { get; init; }

    /// <summary>If its reach is above 0, the sun is a spotlight that fades out round a place.</summary>
    public (Vector3 Place, float Reach) Pool { get; init; }

    /// <summary>What distance fades into: from one distance on, all of it at another. Its alpha is the most that it takes.</summary>
    public Rgba Haze { get; init; } = Rgba.Clear;
    public (float From, float To) HazeReach { get; init; } = (1000, 2000);

    /// <summary>Mist lies on the ground so high, in the colour of the haze.</summary>
    public float MistHeight { get; init; } = 0.01f;

    /// <summary>At most <see cref="MostLamps"/>.</summary>
    public IReadOnlyList<Lamp> Lamps { get; init; } = [];

    /// <summary>Nothing but sun and sky, which is much quicker to draw.</summary>
    public bool IsPlain => Lamps.Count == 0 && Pool.Reach <= 0 && Haze.A <= 0;

    /// <summary>The same light through coloured glass: dark blue makes a night.</summary>
    public Atmosphere Tinted(Rgba glass) => this with { Sunlight = Sunlight.Times(glass), SkyAbove = SkyAbove.Times(glass), SkyBelow = SkyBelow.Times(glass) };

    /// <summary>Lights up what is near, without shadows.</summary>
    public readonly record struct Lamp(Vector3 Place, float Reach, Rgba Light, float Strength = 1);
}
