namespace Dazidiro.Foundation;

/// <summary>Whole numbers between two bounds, both included. It is empty when the upper one is the smaller.</summary>
public sealed record IntRange(int MinValue, int MaxValue)
{
    public bool IsInRange(int value) => InRange(value, MinValue, MaxValue);

    public static bool InRange(int value, int minValue, int maxValue) => minValue <= value && value <= maxValue;
}
