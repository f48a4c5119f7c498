/*
 * Sets the wear of the registered trucks back to nothing once a second while it is enabled. The
 * level decides how it starts, and SetIsEnabled can change that later.
 */
using System.Reactive.Linq;

namespace Dazidiro.Simulation;

/// <summary>Keeps trucks from wearing out in the first junkyard, which has no pit stop.</summary>
public sealed class TruckDurabilityResetFeature : ITogglableFeature
{
    const LevelId LockDazidiro = LevelId.Dazidiro_0;

    readonly ITruckArchetypeRegistry trucks;
    readonly ReactiveProperty<bool> enabled;

    public TruckDurabilityResetFeature(ITruckArchetypeRegistry trucks, ILevelIdProvider levelIdProvider, IDisposer disposer)
    {
        this.trucks = trucks;
        enabled = new ReactiveProperty<bool>(levelIdProvider.Id == LockDazidiro).AddTo(disposer);
        // Switch drops the old timer whenever the flag changes, so two never run side by side.
        // Interval waits before it fires: the first reset comes a second after enabling.
        enabled.Select(isEnabled => isEnabled ? Observable.Interval(TimeSpan.FromSeconds(1), MainThread.Scheduler) : Observable.Never<long>()).Switch()
            .SubscribeBlind(Reset).AddTo(disposer);
    }

    public TogglableFeatureId FeatureId => TogglableFeatureId.TruckDurabilityReset;
    public IReadOnlyReactiveProperty<bool> Enabled => enabled;
    public void SetIsEnabled(bool value) => enabled.Value = value;

    void Reset()
    {
        foreach (var truck in trucks.Entities)
        {
            var durability = truck.Get<DurabilityComponent>();
            durability.AccumulatedDamage = 0;
            durability.IsBroken = false;
        }
    }
}
