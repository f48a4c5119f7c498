namespace Dazidiro.Desktop.Sound;

/// <summary>Reeds and brass: one wave again and again, that opens as the player gives air.</summary>
/// <param name="Partials">Strength of the tone and of its multiples when it is wide open.</param>
/// <param name="Attack">Seconds until it is.</param>
sealed record Blown(float[] Partials, float Attack) : Instrument
{
    const int WaveLength = 1024;
    const int Step = 32; // samples for which pitch and loudness go straight on

    static readonly float[] Sine = [.. Enumerable.Range(0, WaveLength).Select(i => MathF.Sin(MathF.Tau * i / WaveLength))];

    /// <summary>How far its two reeds are apart, in hundredths of a key; 0 has but one.</summary>
    public float Beating { get; init; }

    /// <summary>In hundredths of a key. It comes late, as players first find the tone.</summary>
    public float Vibrato { get; init; }

    /// <summary>0 has all its partials at once, 1 starts as a hum.</summary>
    public float Opening { get; init; } = 0.5f;

    public float Breath { get; init; }

    public override void Sound(Span<float> tone, float pitch, int held, Random chance)
    {
        var (open, dull) = (Wave(pitch, 1), Wave(pitch, 0.45f));
        for (var reed = 0; reed < (Beating > 0 ? 2 : 1); reed++)
            Sound(tone, pitch * Cents((reed - 0.5f) * Beating + Between(chance, -2, 2)), held, chance, open, dull, Beating > 0 ? 0.7f : 1);
    }

    void Sound(Span<float> tone, float pitch, int held, Random chance, float[] open, float[] dull, float volume)
    {
        const float scoop = 25, scoopFade = 0.025f; // a tone starts a little flat
        var position = chance.NextSingle() * WaveLength;
        var (swing, speed) = (chance.NextSingle() * MathF.Tau, Between(chance, 4.8f, 5.6f) * MathF.Tau);
        float air = 0, wind = 0, loudness = 0;
        for (var start = 0; start < tone.Length; start += Step)
        {
            var time = (float)start / Track.Rate;
            var late = Math.Clamp((time - 0.3f) * 2, 0, 1);
            var cents = MathF.Sin(swing + speed * time) * Vibrato * late - scoop * Opening * MathF.Exp(-time / scoopFade) + Glide * 100 * start / tone.Length;
            var step = pitch * Cents(cents) * WaveLength / Track.Rate;
            var target = MathF.Min(1, time / Attack);
            target *= target * (3 - 2 * target) * (1 - 0.2f * MathF.Min(1, time)); // a tone that stands still is no music
            if (start > held) target *= MathF.Pow(Math.Clamp(1 - (float)(start - held) / (tone.Length - held - Step), 0, 1), 2);
            var rise = (target - loudness) / Step;
            for (var i = start; i < Math.Min(start + Step, tone.Length); i++)
            {
                loudness += rise;
                var (at, part) = ((int)position, position - (int)position);
                var full = open[at] + (open[at + 1] - open[at]) * part;
                var soft = dull[at] + (dull[at + 1] - dull[at]) * part;
                var wide = 1 - Opening * (1 - loudness);
                if (Breath > 0)
                {
                    air += (Between(chance, -1, 1) - air) * 0.3f;
                    wind += (air - wind) * 0.08f;
                }
                tone[i] += (soft + (full - soft) * wide + (air - wind) * Breath) * loudness * volume;
                position += step;
                if (position >= WaveLength) position -= WaveLength;
            }
        }
    }

    /// <summary>One wave, with its first sample again at its end.</summary>
    float[] Wave(float pitch, float each)
    {
        var wave = new float[WaveLength + 1];
        var energy = 0f;
        foreach (var partial in Partials) energy += partial * partial;
        for (var partial = 1; partial <= Partials.Length && pitch * partial < Track.Rate * 0.42f; partial++)
        {
            var strength = Partials[partial - 1] * MathF.Pow(each, partial - 1) / MathF.Sqrt(energy);
            for (var i = 0; i <= WaveLength; i++) wave[i] += strength * Sine[i * partial % WaveLength];
        }
        return wave;
    }

    static float Cents(float cents) => MathF.Pow(2, cents / 1200);
}
