namespace Dazidiro.Desktop.Sound;

/// <summary>Makes one tone, dry and in the middle. Where it sounds in the room is the track's affair.</summary>
abstract record Instrument
{
    /// <summary>Seconds that it is still heard after it was let go.</summary>
    public float Tail { get; init; } = 0.1f;

    /// <summary>It cannot hold a tone, so it strikes long ones again and again.</summary>
    public bool Trembles { get; init; }

    /// <summary>How much of it the room gives back; players at the back have more.</summary>
    public float Distance { get; init; } = 0.2f;

    /// <summary>Keys that its pitch climbs on the way.</summary>
    public float Glide { get; init; }

    /// <param name="tone">Empty, and as long as the tone with its tail.</param>
    /// <param name="pitch">Hertz.</param>
    /// <param name="held">Samples until it is let go.</param>
    /// <param name="chance">No two tones of a real instrument are the same.</param>
    public abstract void Sound(Span<float> tone, float pitch, int held, Random chance);

    protected static float Between(Random chance, float from, float to) => from + (to - from) * chance.NextSingle();
}
