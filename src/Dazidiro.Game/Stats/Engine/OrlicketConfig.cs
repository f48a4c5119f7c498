namespace Dazidiro.Stats;

public interface IOrlicketConfig
{
    int MaxCalculatorsPerFrame { get; }
    int MaxListenersPerFrame { get; }
}

/// <summary>How much of a flood of changes the stat engine handles in one frame; the rest waits for the next ones.</summary>
public sealed record OrlicketConfig : IOrlicketConfig
{
    public int MaxCalculatorsPerFrame { get; init; } = 5;
    public int MaxListenersPerFrame { get; init; } = 15;
}
