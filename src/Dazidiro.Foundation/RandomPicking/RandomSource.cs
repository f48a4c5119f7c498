namespace Dazidiro.Foundation;

/// <summary>Where all chance of the game comes from. With a seed, a run can be played again exactly.</summary>
public static class RandomSource
{
    public static Random Current { get; private set; } = Random.Shared;

    /// <param name="seed">Null goes back to true chance.</param>
    public static void Seed(int? seed) => Current = seed is { } number ? new Random(number) : Random.Shared;
}
