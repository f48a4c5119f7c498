namespace Dazidiro.Desktop.Sound;

/// <summary>Air, brushes, paper: noise round a pitch.</summary>
/// <param name="Width">0.1 nearly whistles, 2 only rushes.</param>
/// <param name="Rise">The part of its time in which it grows.</param>
sealed record Rustle(float Width, float Rise) : Instrument
{
    public override void Sound(Span<float> tone, float pitch, int held, Random chance)
    {
        float low = 0, band = 0, soft = 0;
        for (var i = 0; i < tone.Length; i++)
        {
            var part = (float)i / tone.Length;
            var open = 2 * MathF.Sin(MathF.PI * MathF.Min(0.16f, pitch * MathF.Pow(2, Glide * part / 12) / Track.Rate));
            low += open * band;
            band += open * (Between(chance, -1, 1) - low - Width * band);
            var loudness = part < Rise ? part / Rise : (1 - part) / (1 - Rise);
            soft += (band - soft) * open; // or it would hiss
            tone[i] = soft * loudness * loudness * Width;
        }
    }
}
