/*
 * Decides when the player is asked for a rating and remembers that he was asked. Initialize
 * watches the completed missions; when the right one arrives and ShouldShowPanel holds,
 * OnOpenReview fires. The listener opens the panel and reports back through SetHasSeenPanel, which
 * stops later requests from the missions.
 */
using System.ComponentModel;
using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Engine.Composition;
using Dazidiro.Progression;

namespace Dazidiro.Help;

public interface IRateUsModel
{
    /// <summary>Now is a good moment to ask.</summary>
    IObservable<Unit> OnOpenReview { get; }

    /// <summary>Nobody asks him again.</summary>
    void SetHasSeenPanel();
}

/// <summary>Asks once, when the first yard runs, and only if there is a page for an answer.</summary>
public sealed class RateUsModel(
    IStageMissionPersistenceProvider missions, ITutorialResolver tutorials, ICurrentStage stage, IRateUsPersistence persistence, IAppStoreHelper store,
    IDisposer disposer)
    : IRateUsModel, IInitializable
{
    const StageId UnlockStageId = StageId.Stage_0;
    const int UnlockMissionId = 22;

    readonly Subject<Unit> onOpenReview = new Subject<Unit>().AddTo(disposer);

    public IObservable<Unit> OnOpenReview => onOpenReview;

    /// <summary>
    /// Missions completed before the subscription are replayed too, so the question can also come
    /// up at start. The conditions are tested only as a mission arrives: one that comes during a
    /// tutorial is dropped, not kept for later.
    /// </summary>
    public void Initialize() => missions.Current.CompletedMissions.ObserveAdd(emitExistingOnSubscribe: true)
        .Where(added => added.Value == UnlockMissionId && stage.CurrentId.Value == UnlockStageId && ShouldShowPanel)
        .SubscribeBlind(ForceOpen).AddTo(disposer);

    /// <summary>
    /// Skips every condition, which lets the cheat show the panel again after it has been seen.
    /// </summary>
    public void ForceOpen() => onOpenReview.OnNext(Unit.Default);

    public void SetHasSeenPanel() => persistence.HasSeenRateUsPanel.Value = true;

    bool ShouldShowPanel => !persistence.HasSeenRateUsPanel.Value && !tutorials.IsAnyRunning.Value && store.HasStore;
}

[Category("Rate Us")]
public sealed class RateUsCheatContainer(RateUsModel model) : ICheatContainer
{
    public void ShowRateUsPanel() => model.ForceOpen();
}
