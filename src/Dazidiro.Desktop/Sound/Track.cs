using System.Numerics;

namespace Dazidiro.Desktop.Sound;

/// <summary>What an instrument's tone is made of: the strength of its partials, and how it starts and fades.</summary>
/// <param name="Partials">Strength of the tone itself and of its multiples.</param>
/// <param name="Attack">Seconds until it is at its loudest.</param>
/// <param name="Fade">Seconds in which a struck tone loses half its strength; higher partials fade faster.</param>
/// <param name="Stretch">How far the partials lie above true multiples; wood and metal have some.</param>
sealed record Instrument(float[] Partials, float Attack, float Fade, float Stretch = 0)
{
    public static readonly Instrument Marimba = new([1, 0, 0, 0.35f, 0, 0, 0, 0, 0, 0.08f], 0.002f, 0.07f);
    public static readonly Instrument Kalimba = new([1, 0.12f, 0.05f, 0, 0.18f, 0.06f], 0.003f, 0.16f, 0.004f);
    public static readonly Instrument Bell = new([1, 0.5f, 0.3f, 0.22f, 0.12f, 0.08f], 0.001f, 0.2f, 0.012f);
    public static readonly Instrument Bass = new([1, 0.45f, 0.15f, 0.05f], 0.008f, 0.28f);
    public static readonly Instrument Reed = new([0.7f, 0.55f, 0.35f, 0.22f, 0.16f, 0.1f, 0.05f], 0.09f, 60);
    public static readonly Instrument Horn = new([0.6f, 0.8f, 0.7f, 0.5f, 0.45f, 0.3f, 0.2f, 0.12f], 0.012f, 60);
}

/// <summary>A stretch of sound in the making. Everything that is played on it adds up.</summary>
sealed class Track(double seconds, int rate = 44100, int channels = 1, bool loops = false)
{
    const double Inaudible = 1e-8;

    readonly float[] samples = new float[(int)(seconds * rate) * channels];

    /// <summary>Frequency of a key of the piano; 69 is the A of 440 Hz.</summary>
    public static float Pitch(float key) => 440 * MathF.Pow(2, (key - 69) / 12);

    /// <param name="at">Seconds from the start.</param>
    /// <param name="instrument">Its sound.</param>
    /// <param name="pitch">Hertz.</param>
    /// <param name="length">Seconds until it is let go; then it ends softly.</param>
    /// <param name="volume">1 is as loud as it gets.</param>
    /// <param name="bend">Octaves that it rises on its way, about.</param>
    /// <param name="side">-1 is left, 1 is right.</param>
    public Track Play(double at, Instrument instrument, float pitch, float length, float volume, float bend = 0, float side = 0)
    {
        const float release = 0.05f;
        var count = (int)((length + release) * rate);
        for (var partial = 0; partial < instrument.Partials.Length; partial++)
        {
            var strength = instrument.Partials[partial] * volume;
            var frequency = pitch * (partial + 1) * (1 + instrument.Stretch * partial * partial);
            if (strength == 0 || frequency > rate * 0.45f) continue;
            var fade = MathF.Pow(0.5f, 1 / (instrument.Fade / (1 + partial * 0.35f) * rate));
            // A pointer that turns and shrinks: its height is the wave.
            var turn = Complex.FromPolarCoordinates(fade, Math.Tau * frequency / rate);
            var bending = Complex.FromPolarCoordinates(1, Math.Tau * frequency * bend * Math.Log(2) / length / rate / rate);
            Complex pointer = strength;
            for (var i = 0; i < count && pointer.Real * pointer.Real + pointer.Imaginary * pointer.Imaginary > Inaudible; i++)
            {
                var time = (float)i / rate;
                var shape = MathF.Min(1, time / instrument.Attack) * Math.Clamp((length + release - time) / release, 0, 1);
                Add(at, i, (float)pointer.Imaginary * shape, side);
                pointer *= turn;
                if (bend != 0) turn *= bending;
            }
        }
        return this;
    }

    /// <summary>A breath of air: noise that opens and closes, dull at 0 and sharp at 1.</summary>
    public Track Breathe(double at, float length, float volume, float from, float to, int seed = 1)
    {
        var random = new Random(seed);
        float low = 0, lower = 0;
        var count = (int)(length * rate);
        for (var i = 0; i < count; i++)
        {
            var part = (float)i / count;
            var open = 0.02f + 0.6f * (from + (to - from) * part);
            low += (random.NextSingle() * 2 - 1 - low) * open;
            lower += (low - lower) * open * 0.3f;
            Add(at, i, (low - lower) * volume * MathF.Sin(MathF.PI * MathF.Sqrt(part)), 0);
        }
        return this;
    }

    /// <summary>As a sound file: 16 bits a sample, never clipped harshly.</summary>
    public byte[] ToWave()
    {
        const int header = 44;
        var file = new byte[header + samples.Length * 2];
        using var writer = new BinaryWriter(new MemoryStream(file));
        writer.Write("RIFF"u8);
        writer.Write(file.Length - 8);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        writer.Write((short)1);
        writer.Write((short)channels);
        writer.Write(rate);
        writer.Write(rate * channels * 2);
        writer.Write((short)(channels * 2));
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(samples.Length * 2);
        foreach (var sample in samples) writer.Write((short)(MathF.Tanh(sample) * 32000));
        return file;
    }

    void Add(double at, int sample, float value, float side)
    {
        var place = ((int)(at * rate) + sample) * channels;
        if (loops) place %= samples.Length; // what rings over the end is heard at the beginning
        if (place + channels > samples.Length) return;
        if (channels == 1)
        {
            samples[place] += value;
            return;
        }
        samples[place] += value * MathF.Sqrt(0.5f - side / 2);
        samples[place + 1] += value * MathF.Sqrt(0.5f + side / 2);
    }
}
