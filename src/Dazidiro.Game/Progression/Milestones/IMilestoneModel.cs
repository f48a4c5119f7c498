namespace Dazidiro.Progression;

/// <summary>The steps in which a junkyard is finished. Reaching one and being paid for it are two things.</summary>
public interface IMilestoneModel
{
    IReadOnlyReactiveProperty<Milestone> CurrentMilestone { get; }

    /// <summary>No milestone is left here.</summary>
    IReadOnlyReactiveProperty<bool> IsDazidiroCompleted { get; }

    IReadOnlyReactiveProperty<bool> HasUnclaimedRewards { get; }

    /// <summary>-1 before the first one.</summary>
    int HighestCompletedMilestoneId { get; }

    /// <inheritdoc cref="HighestCompletedMilestoneId"/>
    int HighestClaimedMilestoneId { get; }

    void CompleteAndGrantRewards();

    /// <summary>Pays what has been reached and not been paid yet.</summary>
    void GrantAllPendingRewards();

    /// <summary>Moves on to the next milestone, if this one is done.</summary>
    void CompleteMilestone();
}

/// <summary>Knows which milestone the player is at.</summary>
public interface IMilestoneTrackingStrategy
{
    IReadOnlyReactiveProperty<Milestone> CurrentMilestone { get; }
}
