using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Progression;

namespace Dazidiro.Events;

/// <summary>Writes down every milestone of an event as soon as it is reached.</summary>
public sealed class EventMilestoneRecorder(IMilestoneModel milestones, IDisposer disposer) : IInitializable
{
    public void Initialize() => milestones.CurrentMilestone.Scan((Before: default(Milestone), Now: default(Milestone)), (last, now) => (last.Now, now)).Skip(1)
        .Subscribe(step =>
        {
            if (step.Now.Id > step.Before.Id || !step.Before.Done && step.Now.Done) milestones.CompleteMilestone();
        }).AddTo(disposer);
}
