namespace Dazidiro.Economy;

/// <summary>How far one junkyard is.</summary>
public interface IStageModel
{
    StageId StageId { get; }
    IReadOnlyReactiveProperty<bool> IsUnlocked { get; }
    IReadOnlyReactiveProperty<bool> IsCompleted { get; }

    /// <summary>Until its level has been entered once.</summary>
    IReadOnlyReactiveProperty<bool> IsFirstVisit { get; }

    IStageSessionModel Session { get; }

    void Unlock();

    /// <summary>Starts the session and pays the start cash.</summary>
    void InitializeStage();

    void SetFirstVisitPassed();

    /// <summary>Takes the classics out of its garages.</summary>
    void Reset();

    /// <summary>Sets the currencies that the player takes along to what the other stage has of them.</summary>
    void MigrateGameItemsFromStage(IStageModel other);

    /// <summary>Ends the stage for good and clears away what belongs to it alone.</summary>
    void Complete();
}
