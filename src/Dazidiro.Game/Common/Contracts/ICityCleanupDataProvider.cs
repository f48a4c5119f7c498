namespace Dazidiro.Common;

/// <summary>What the balance says of a corner and of the treasure that comes next. A reward list that cannot be read is null.</summary>
public sealed record CityCleanupData
{
    public int StageId { get; init; }
    public int TreasureId { get; init; }

    /// <summary>Of cleaning, for the treasure.</summary>
    public double RequiredCleanup { get; init; }

    /// <summary>For each press on the patrol.</summary>
    public IRewardItem[] CleanupRewards { get; init; } = [];
    public IRewardItem[]? TreasureRewards { get; init; }

    /// <summary>The junkyard, and the milestone in it, that the player must have behind him; -1 and -1 never happen.</summary>
    public (int Dazidiro, int Milestone) TreasureRequirements { get; init; }

    /// <summary>The last one is never given: the player has found all the others.</summary>
    public bool IsTreasureGiven => TreasureRequirements != (-1, -1);

    /// <summary>That the clean corners bring in a second.</summary>
    public double IdleBolts { get; init; }

    /// <summary>Fuel for a round.</summary>
    public double CleanupCost { get; init; } = 1;

    /// <summary>Who is stronger here.</summary>
    public IReadOnlyList<TruckArchetype> TruckArchetypes { get; init; } = [];

    /// <summary>For the heap: one of the two.</summary>
    public IRewardItem[]? FreeRewardItems { get; init; }
    public IRewardItem[]? AdRewardItems { get; init; }

    public double TrashAmount { get; init; }
    public double DangerBarDamage { get; init; }
    public double RecommendedPower { get; init; }

    /// <summary>How fast the heap loses its temper while it is loaded, on top of <see cref="DangerBarConstantSpeed"/>.</summary>
    public double DangerBarAttackSpeed { get; init; }
    public double DangerBarConstantSpeed { get; init; }
}

public interface ICityCleanupDataProvider
{
    /// <summary>How many corners there are.</summary>
    int StagesCount { get; }

    /// <summary>Of the corner that comes next.</summary>
    IReadOnlyReactiveProperty<CityCleanupData> Data { get; }

    /// <summary>Whether the sheets know the corner and something lies there.</summary>
    bool IsPlayable { get; }
}
