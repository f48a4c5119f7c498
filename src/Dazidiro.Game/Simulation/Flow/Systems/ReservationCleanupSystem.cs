using Dazidiro.Engine.Time;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>Frees interaction points that are marked as taken although no truck holds them any more.</summary>
public sealed class ReservationCleanupSystem(IInteractionPointReservationModel reservations, GameClock clock) : PeriodicPerEntitySystem(clock)
{
    public override Type[] Filter { get; } = [typeof(InteractionPointComponent)];

    protected override TimeSpan UpdatePeriod => TimeSpan.FromSeconds(1);

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var point = entity.Get<InteractionPointComponent>();
        if (point.IsReserved) point.IsReserved = !reservations.TryReservation(point.InteractionPointId);
    }
}
