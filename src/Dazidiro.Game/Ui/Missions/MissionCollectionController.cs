/*
 * Keeps one item view for each job in the model's collection. Every added job gets its own
 * lifecycle, on which its view, its controller and its click subscriptions hang, and removing the
 * job resets that lifecycle so that they end together. On Stage_0 an idle timer also runs from the
 * start and from each click on a job; when it ends, a random job that can be opened begins to
 * wiggle.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Progression;

namespace Dazidiro.Ui;

/// <summary>Keeps the row of jobs as the model has it.</summary>
public sealed class MissionCollectionController(
    MainHudView hud, MissionsCollectionView view, IViewPool<MissionItemView> missionItemViewPool, CustomFactory factory,
    IMissionCollectionModel missionCollectionModel, IMissionMilestonesController milestones, ICurrentStage currentStage, IDisposer disposer)
    : IInitializable
{
    readonly ICustomLifecycle interactionTime = CustomLifecycle.Create(disposer);
    readonly Dictionary<IMissionModel, ICustomLifecycle> assignedItemLifecycles = [];

    /// <summary>Later everybody knows where the jobs are.</summary>
    readonly bool isInteractionIdleTimeEnabled = currentStage.CurrentId.Value == StageId.Stage_0;

    IEnumerable<MissionItemView> Shown => view.Container.GetAll<MissionItemView>();

    public void Initialize()
    {
        hud.MissionsCollection.Add(view);
        hud.Jobs.AddRange([view.Container, view.CompleteMilestoneButton]);
        milestones.SetView(view);
        missionCollectionModel.Enabled.Subscribe(isEnabled => view.Active = isEnabled).AddTo(disposer);
        // Jobs that are already there are emitted on subscribing, so they take the same path as
        // later ones.
        missionCollectionModel.All.ObserveAdd(emitExistingOnSubscribe: true).Subscribe(added => OnMissionAdded(added.Value)).AddTo(disposer);
        missionCollectionModel.All.ObserveRemove().Subscribe(removed => OnMissionRemoved(removed.Value)).AddTo(disposer);
        SetInteractionTime();
    }

    void OnMissionAdded(IMissionModel mission)
    {
        var item = assignedItemLifecycles[mission] = CustomLifecycle.Create(disposer);
        var itemView = missionItemViewPool.Spawn(item, view.Container);
        factory.Create<MissionItemController>(itemView, mission, item);
        itemView.OpenButton.OnClickAsObservable().Merge(itemView.CompleteButton.OnClickAsObservable()).Subscribe(SetInteractionTime).AddTo(item);
    }

    void OnMissionRemoved(IMissionModel mission)
    {
        if (assignedItemLifecycles.Remove(mission, out var item)) item.Reset();
    }

    void SetInteractionTime()
    {
        if (!isInteractionIdleTimeEnabled) return;
        // Only the hint on unfinished jobs is taken back. Finished ones wiggle because of
        // IsComplete and go on doing so.
        foreach (var item in Shown.Where(item => !item.IsComplete)) item.IsWiggling = false;
        // Drops the timer that still runs, so that only the time since the latest click counts.
        interactionTime.Reset();
        Observable.Timer(TimeSpan.FromSeconds(MissionsConfig.MaxInteractionIdleSeconds), MainThread.UnscaledScheduler)
            .SubscribeBlind(OnMaxInteractionIdleSeconds).AddTo(interactionTime);
    }

    /// <summary>A job that is done draws attention itself.</summary>
    void OnMaxInteractionIdleSeconds()
    {
        // The timer fires once. After this return it starts again only with the next click on a
        // job.
        if (Shown.Any(item => item.IsComplete)) return;
        Shown.Where(item => item.OpenButton.IsInteractable.Value).RandomOrEmpty().IfPresent(item => item.IsWiggling = true);
    }
}
