namespace Dazidiro.Events;

/// <summary>How an <see cref="EventDazidiroMilestoneRewardView"/> hangs together with its neighbours. Each kind has a pool of its own.</summary>
public enum EventDazidiroMilestoneRewardViewType
{
    /// <summary>A string leads from one to the next.</summary>
    Simple = 1,

    /// <summary>All numbers stand on one bar.</summary>
    WithBottomNumber = 2,
}
