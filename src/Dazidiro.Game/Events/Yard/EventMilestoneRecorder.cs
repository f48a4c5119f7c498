using Dazidiro.Engine.Composition;
using Dazidiro.Progression;

namespace Dazidiro.Events;

/// <summary>Writes down every milestone of an event as soon as it is reached.</summary>
public sealed class EventMilestoneRecorder(IMilestoneModel milestones, IDisposer disposer) : IInitializable
{
    public void Initialize() => milestones.CurrentMilestone.Pairwise()
        .WhereTuple((before, now) => now.Id > before.Id || !before.Done && now.Done).SubscribeBlind(milestones.CompleteMilestone).AddTo(disposer);
}
