namespace Dazidiro.Common;

/// <summary>Sub types of items that stand for more than one stage.</summary>
public static class StageConstants
{
    public const int SharedStageSubtype = 1000000;

    /// <summary>The junkyard that the main progression has reached.</summary>
    public const int MainProgressionStageSubtype = 2000000;

    public const int EventStageSubtype = 3000000;
}
