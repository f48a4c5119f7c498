namespace Dazidiro.Progression;

/// <summary>The steps in which a junkyard is finished.</summary>
public interface IMilestoneModel
{
    /// <summary>No milestone is left here.</summary>
    IReadOnlyReactiveProperty<bool> IsDazidiroCompleted { get; }

    /// <summary>Pays what has been reached and not been paid yet.</summary>
    void GrantAllPendingRewards();
}
