namespace Dazidiro.Desktop.Sound;

/// <summary>A stretch of sound in the making, left and right. Everything that is played on it adds up and sounds in the same room.</summary>
/// <param name="seconds">How far ahead one can play.</param>
/// <param name="chance">Decides the small differences from tone to tone.</param>
sealed class Track(double seconds, Random chance)
{
    /// <summary>Samples a second. The band has nothing to say above 16 kHz.</summary>
    public const int Rate = 32000;

    readonly float[] left = new float[(int)(seconds * Rate)], right = new float[(int)(seconds * Rate)], echo = new float[(int)(seconds * Rate)];
    readonly float[] tone = new float[(int)(seconds * Rate)];
    readonly Room room = new();

    /// <param name="at">Seconds from the start.</param>
    /// <param name="instrument">Who plays.</param>
    /// <param name="key">Of the piano; 60 is middle C, and one may fall between two.</param>
    /// <param name="length">Seconds until it is let go.</param>
    /// <param name="volume">Against the others; how loud it all is in the end is another matter.</param>
    /// <param name="side">-1 is left, 1 is right.</param>
    public Track Play(double at, Instrument instrument, float key, double length, float volume = 1, float side = 0)
    {
        var start = (int)(at * Rate);
        var heard = tone.AsSpan(0, Math.Min((int)((length + instrument.Tail) * Rate), left.Length - start));
        heard.Clear();
        instrument.Sound(heard, 440 * MathF.Pow(2, (key - 69) / 12), (int)(length * Rate), chance);
        var (toLeft, toRight, toRoom) = (volume * MathF.Sqrt((1 - side) / 2), volume * MathF.Sqrt((1 + side) / 2), volume * instrument.Distance);
        for (var i = 0; i < heard.Length; i++)
        {
            left[start + i] += heard[i] * toLeft;
            right[start + i] += heard[i] * toRight;
            echo[start + i] += heard[i] * toRoom;
        }
        return this;
    }

    /// <summary>Takes off what is finished: left and right in turn. What comes after it moves to the front.</summary>
    public void Take(Span<float> finished)
    {
        var count = finished.Length / 2;
        for (var i = 0; i < count; i++)
        {
            var (fromLeft, fromRight) = room.Answer(echo[i]);
            finished[2 * i] = left[i] + fromLeft;
            finished[2 * i + 1] = right[i] + fromRight;
        }
        foreach (var samples in (float[][])[left, right, echo])
        {
            samples.AsSpan(count).CopyTo(samples);
            samples.AsSpan(samples.Length - count).Clear();
        }
    }
}
