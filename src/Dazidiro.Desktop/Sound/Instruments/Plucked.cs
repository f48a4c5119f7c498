namespace Dazidiro.Desktop.Sound;

/// <summary>A string: a short noise that runs round and round in a line as long as the wave, and loses its edges.</summary>
/// <param name="Fade">Seconds until the A below middle C is all but gone.</param>
/// <param name="Soft">0.05 is a wire, 0.5 is a gut string.</param>
/// <param name="Pick">Hertz above which it gives little: a thumb 900, a plectrum 4000.</param>
sealed record Plucked(float Fade, float Soft, float Pick) : Instrument
{
    public override void Sound(Span<float> tone, float pitch, int held, Random chance)
    {
        var wave = Track.Rate / pitch;
        var line = new float[(int)(wave - Soft - 0.1f)];
        var rest = wave - Soft - line.Length; // a fraction of a sample, made by a filter that only delays
        var tune = (1 - rest) / (1 + rest);
        Pluck(line, chance);
        var keep = MathF.Pow(0.001f, 1 / (Fade * MathF.Sqrt(220 / pitch) * pitch));
        var damped = MathF.Pow(0.001f, 1 / (0.12f * pitch)); // a finger comes back to the string
        float before = 0, filteredBefore = 0, tuned = 0;
        for (int i = 0, at = 0; i < tone.Length; i++)
        {
            var now = line[at];
            tone[i] = now * MathF.Min(1, i * Pick / (2 * Track.Rate));
            var filtered = (now * (1 - Soft) + before * Soft) * (i < held ? keep : damped);
            tuned = tune * (filtered - tuned) + filteredBefore;
            (before, filteredBefore) = (now, filtered);
            line[at] = tuned;
            if (++at == line.Length) at = 0;
        }
    }

    void Pluck(float[] line, Random chance)
    {
        var noise = new float[line.Length];
        for (var i = 0; i < noise.Length; i++) noise[i] = Between(chance, -1, 1);
        float dull = 0, duller = 0;
        var give = 1 - MathF.Exp(-MathF.Tau * Pick / Track.Rate);
        for (var i = 0; i < 2 * line.Length; i++) // twice, so that its end meets its beginning
        {
            dull += (noise[i % line.Length] - dull) * give;
            line[i % line.Length] = duller += (dull - duller) * give;
        }
        // A string that is plucked near its end sounds thin, as some of its tones cancel out there.
        var place = Math.Max(1, (int)(line.Length * Between(chance, 0.2f, 0.28f)));
        var plain = line.ToArray();
        for (var i = 0; i < line.Length; i++) line[i] -= plain[(i + line.Length - place) % line.Length];
        var middle = line.Average();
        var loudness = MathF.Sqrt(line.Sum(value => (value - middle) * (value - middle)) / line.Length);
        for (var i = 0; i < line.Length; i++) line[i] = (line[i] - middle) / loudness;
    }
}
