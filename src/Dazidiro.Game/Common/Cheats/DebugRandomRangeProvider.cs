/*
 * Lets the debug console swap the source of random numbers: Range passes each call to the provider
 * that the last setting of Draws has chosen.
 */
namespace Dazidiro.Common;

public enum Draws
{
    ByLot = 0,
    AlwaysFirst = 1,
    AlwaysLast = 2,
}

public interface IDebugRandomRangeProvider : IRandomRangeProvider
{
    Draws Draws { get; set; }
}

/// <summary>Chance, which the debug console can take out of the game.</summary>
public sealed class DebugRandomRangeProvider : IDebugRandomRangeProvider
{
    IRandomRangeProvider numbers = new RandomRangeProviderService();

    public Draws Draws
    {
        get;
        // Stores the value and replaces the provider in one step. Before the first setting, Draws
        // is ByLot, which matches the provider created above.
        set => numbers = (field = value) switch
        {
            Draws.AlwaysFirst => new MinValueRandomRangeProvider(),
            Draws.AlwaysLast => new MaxValueRandomRangeProvider(),
            _ => new RandomRangeProviderService(),
        };
    }

    public int Range(int inclusiveMinValue, int exclusiveMaxValue) => numbers.Range(inclusiveMinValue, exclusiveMaxValue);
}
