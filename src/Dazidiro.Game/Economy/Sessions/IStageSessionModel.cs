namespace Dazidiro.Economy;

/// <summary>How long the player has been away from a stage: with the game closed, in the background, or in another junkyard.</summary>
public interface IStageSessionModel : ITogglableFeature
{
    /// <summary>Between the last session on the stage and the one that runs.</summary>
    IReadOnlyReactiveProperty<int> OfflineSeconds { get; }

    IReadOnlyReactiveProperty<DateTime> StartedAtUtc { get; }
    IReadOnlyReactiveProperty<DateTime> EndedAtUtc { get; }

    void StartSession();

    /// <summary>Stops listening; the session ended when it was last stamped.</summary>
    void ResetLifeCycle();

    /// <summary>For whoever has paid for them: time away counts from now on.</summary>
    void ResetOfflineSeconds();
}
