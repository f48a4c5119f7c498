namespace Dazidiro.Desktop.Sound;

/// <summary>Wood, metal and skin: partials that start together and fade one by one.</summary>
/// <param name="Partials">How high above the tone, how strong, and after how many seconds half of it is gone.</param>
/// <param name="Knock">The stick itself.</param>
sealed record Struck((float Ratio, float Strength, float Fade)[] Partials, float Knock = 0) : Instrument
{
    const int Step = 64; // samples for which a pitch stands still
    const float Inaudible = 1e-8f;

    public override void Sound(Span<float> tone, float pitch, int held, Random chance)
    {
        foreach (var (ratio, strength, fade) in Partials)
        {
            var frequency = pitch * ratio;
            var keep = MathF.Pow(0.5f, 1 / (fade * Track.Rate));
            // A pointer that turns and shrinks: its height is the wave. It starts flat, so nothing clicks.
            var (x, y) = (strength * Between(chance, 0.85f, 1.15f), 0f); // each stroke meets another spot
            for (var start = 0; start < tone.Length && x * x + y * y > Inaudible && frequency < Track.Rate * 0.45f; start += Step)
            {
                var (sin, cos) = MathF.SinCos(MathF.Tau * frequency / Track.Rate);
                (sin, cos) = (sin * keep, cos * keep);
                for (var i = start; i < Math.Min(start + Step, tone.Length); i++)
                {
                    tone[i] += y;
                    (x, y) = (x * cos - y * sin, x * sin + y * cos);
                }
                frequency *= MathF.Pow(2, Glide / 12 * Step / tone.Length);
            }
        }
        if (Knock == 0) return;
        var (dull, fading) = (0f, Knock);
        for (var i = 0; i < tone.Length && fading > 1e-4f; i++, fading *= 0.985f)
        {
            dull += (Between(chance, -1, 1) - dull) * 0.35f;
            tone[i] += dull * fading * MathF.Min(1, i / 10f);
        }
    }
}
