namespace Dazidiro.Simulation;

/// <summary>All systems of a junkyard. Within its phase of a frame each runs in this order, before the timers.</summary>
static class SystemOrder
{
    public static readonly (int Number, Type System)[] All =
    [
        // Fixed steps: the trucks drive, at the same pace whatever the frame rate is.
        (1, typeof(NavigationIntentSystem)),
        (2, typeof(NavigationPathfindingSystem)),
        (3, typeof(NavigationCollisionAvoidanceSystem)),
        (4, typeof(NavigationMovementSystem)),
        (5, typeof(NavigationDrivingSystem)),

        // Updates: junk flows from crane to cash.
        (6, typeof(DropOffSystem)),
        (7, typeof(PickUpSystem)),
        (8, typeof(DistributionSystem)),
        (9, typeof(RecycleSystem)),
        (10, typeof(MaintenanceSystem)),
        (11, typeof(CapacitanceVisualizationSystem)),
        (12, typeof(TruckSpeedCalculationSystem)),
        (13, typeof(TruckSpeedBoostTimerUpdateSystem)),
        (14, typeof(RecycleProgressUIVisualizationSystem)),
        (15, typeof(TruckUIVisualizationSystem)),
        (16, typeof(ReservationCleanupSystem)),
        (17, typeof(TruckEmotionSystem)),
        (18, typeof(CapacitanceLimitSystem)),
        (19, typeof(WorkerAgentNavigationSystem)),
        (20, typeof(WorkerInteractionSystem)),
        (21, typeof(WorkerCompletionSystem)),
        (22, typeof(WorkerBoxAnimationSystem)),

        // What only moves to be seen.
        (23, typeof(WorkerAnimatorSystem)),
        (24, typeof(TruckAnimatorSystem)),
        (25, typeof(CraneSystem)),
        (26, typeof(ManagerAnimationSystem)),
        (27, typeof(PitStopLiftSystem)),
        (28, typeof(CannonProjectileSystem)),
    ];
}
