namespace Dazidiro.Desktop.Sound;

/// <summary>How often one hears an effect says how loud it may be: decibels below full in its loudest tenth of a second.</summary>
enum Heard
{
    AllTheTime = -29,
    Often = -26,
    NowAndThen = -23,
    Seldom = -20,
    OnceInAWhile = -18,
    OnceADay = -16,
}

/// <param name="Heard">How often.</param>
/// <param name="Play">What is played; the room rings on by itself.</param>
sealed record Effect(Heard Heard, Action<Track> Play)
{
    /// <summary>Seconds, echo and all.</summary>
    public const double Longest = 5;

    const int FadeOut = Track.Rate / 50;
    const float Inaudible = 0.002f;

    /// <summary>How many recordings of it take turns, so that it does not tire.</summary>
    public int Takes { get; init; } = 1;

    /// <summary>Keys of the piano that it goes up or down when it comes again and again.</summary>
    public int[] Walk { get; init; } = [0];

    /// <summary>Another take: left and right in turn, from its first sample to the last that is heard.</summary>
    /// <param name="track">Empty; and so it is given back, for the next.</param>
    /// <param name="tape">What it is recorded on; as long as the longest.</param>
    public Span<float> Record(Track track, Span<float> tape)
    {
        Play(track);
        track.Take(tape);
        var volume = MathF.Pow(10, (int)Heard / 20f) / Loudness(tape);
        var end = tape.Length;
        while (MathF.Abs(tape[end - 1] * volume) < Inaudible && MathF.Abs(tape[end - 2] * volume) < Inaudible) end -= 2;
        for (var i = 0; i < end; i++) tape[i] *= volume * Math.Min(1, (end - 1 - i) / 2 / (float)FadeOut);
        return tape[..end];
    }

    public static float[] NewTape() => new float[(int)(Longest * Track.Rate) * 2];

    /// <summary>Of the loudest tenth of a second, to ears that care little for the lowest tones.</summary>
    public static float Loudness(ReadOnlySpan<float> samples)
    {
        const int part = Track.Rate / 100 * 2;
        const float deep = 0.04f;
        Span<float> parts = stackalloc float[10];
        float left = 0, right = 0, loudest = 0;
        for (var i = 0; i < samples.Length; i++)
        {
            if (i % part == 0)
            {
                var sum = 0f;
                foreach (var one in parts) sum += one;
                loudest = MathF.Max(loudest, sum);
                parts[i / part % parts.Length] = 0;
            }
            ref var low = ref i % 2 == 0 ? ref left : ref right;
            low += (samples[i] - low) * deep;
            parts[i / part % parts.Length] += (samples[i] - low) * (samples[i] - low);
        }
        return MathF.Sqrt(loudest / (part * parts.Length));
    }
}
