namespace Dazidiro.Foundation;

/// <summary>Where a generator gets its number from: chance, or always the lowest or the highest.</summary>
public interface IRandomRangeProvider
{
    int Range(int inclusiveMinValue, int exclusiveMaxValue);
}

public sealed class RandomRangeProviderService : IRandomRangeProvider
{
    public int Range(int inclusiveMinValue, int exclusiveMaxValue) => RandomSource.Current.Next(inclusiveMinValue, exclusiveMaxValue);
}

public sealed class MinValueRandomRangeProvider : IRandomRangeProvider
{
    public int Range(int inclusiveMinValue, int exclusiveMaxValue) => inclusiveMinValue;
}

public sealed class MaxValueRandomRangeProvider : IRandomRangeProvider
{
    public int Range(int inclusiveMinValue, int exclusiveMaxValue) => exclusiveMaxValue - 1;
}
