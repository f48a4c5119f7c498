using Dazidiro.Savegames;

namespace Dazidiro.Progression;

/// <summary>One step on the way through a junkyard.</summary>
/// <param name="Id">From 0 on.</param>
/// <param name="RequirementRange">From where to where it goes: positions in the row of missions, or what was earned in all during an event.</param>
/// <param name="CompletedAmount">What is reached of it.</param>
public readonly record struct Milestone(int Id, (double Start, double End) RequirementRange, double CompletedAmount)
{
    /// <summary>Nothing is left to reach.</summary>
    public static readonly Milestone None = new(MilestoneSavegame.NoneMilestoneId, (0, 0), 0);

    public double Length => RequirementRange.End - RequirementRange.Start;
    public bool Done => CompletedAmount >= Length;

    /// <summary>A change of the amount that nobody could see is none.</summary>
    public bool Equals(Milestone other) =>
        Id == other.Id && RequirementRange == other.RequirementRange && CompletedAmount.AlmostEqual(other.CompletedAmount);

    public override int GetHashCode() => HashCode.Combine(Id, RequirementRange);
}
