namespace Dazidiro.Foundation;

/// <summary>The last values of something that is measured again and again. What is not above 0 doesn't count.</summary>
public sealed class ValueTracker(int bufferLength)
{
    readonly double[] buffer = new double[bufferLength];
    int bufferIndex;

    /// <summary>In no promised order.</summary>
    public IEnumerable<double> Values => buffer.Where(value => value > 0);

    public void AddValue(double value)
    {
        buffer[bufferIndex] = value;
        bufferIndex = (bufferIndex + 1) % buffer.Length;
    }

    /// <returns>-1 if there is none.</returns>
    public double GetAverage() => Values.DefaultIfEmpty(-1).Average();
}
