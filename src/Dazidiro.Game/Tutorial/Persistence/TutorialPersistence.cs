using System.Reactive.Linq;
using Dazidiro.Savegames;

namespace Dazidiro.Tutorial;

/// <summary>What is kept of one tutorial.</summary>
public interface ITutorialPersistence
{
    TutorialId TutorialId { get; }
    IReactiveProperty<TutorialExecutionState> State { get; }

    /// <summary>Its place in the sequence: 0 is the start step.</summary>
    IReactiveProperty<int> CurrentStepIndex { get; }

    IReadOnlyReactiveProperty<bool> IsCompleted { get; }
}

public sealed class TutorialPersistence : AbstractPersistence, ITutorialPersistence
{
    public TutorialPersistence(TutorialSavegame savegame, IDisposer disposer) : base(disposer)
    {
        TutorialId = savegame.TutorialId;
        State = CreateSyncedProperty(savegame.State, value => savegame.State = value);
        CurrentStepIndex = CreateSyncedProperty(savegame.CurrentStepIndex, value => savegame.CurrentStepIndex = value);
        IsCompleted = State.Select(state => state.IsCompletedOrSkipped()).ToReactiveProperty().AddTo(disposer);
    }

    public TutorialId TutorialId { get; }
    public IReactiveProperty<TutorialExecutionState> State { get; }
    public IReactiveProperty<int> CurrentStepIndex { get; }
    public IReadOnlyReactiveProperty<bool> IsCompleted { get; }
}

public interface ITutorialCollectionPersistence
{
    /// <summary>Every tutorial has one.</summary>
    ITutorialPersistence this[TutorialId id] { get; }

    /// <summary>Some tutorial was broken off, so the player may have done by himself what one that is still to come is about.</summary>
    bool HasLetGo { get; set; }
}

public sealed class TutorialCollectionPersistence : ITutorialCollectionPersistence
{
    readonly TutorialCollectionSavegame savegame;
    readonly Dictionary<TutorialId, ITutorialPersistence> persistences = [];

    public TutorialCollectionPersistence(TutorialCollectionSavegame savegame, IDisposer disposer, ILogger logger)
    {
        this.savegame = savegame;
        var known = savegame.Savegames.GroupBy(record => record.TutorialId).ToArray();
        if (known.Length < savegame.Savegames.Count)
        {
            logger.Error("Tutorials are stored twice; the one that got farther counts");
            // A completed one before a skipped one, as both count alike, and either before one that has only begun.
            savegame.Savegames = [.. known.Select(records => records.MaxObj(record => (record.State.IsCompletedOrSkipped(), record.CurrentStepIndex)))];
        }
        foreach (var id in Enum.GetValues<TutorialId>())
            if (!savegame.Savegames.Exists(record => record.TutorialId == id)) savegame.Savegames.Add(new() { TutorialId = id });
        foreach (var record in savegame.Savegames) persistences.Add(record.TutorialId, new TutorialPersistence(record, disposer));
        persistences.Values.Select(tutorial => tutorial.IsCompleted).CombineUsingAnd().IfTrue().Subscribe(_ => HasLetGo = false).AddTo(disposer);
    }

    public ITutorialPersistence this[TutorialId id] => persistences[id];
    public bool HasLetGo { get => savegame.HasLetGo; set => savegame.HasLetGo = value; }
}
