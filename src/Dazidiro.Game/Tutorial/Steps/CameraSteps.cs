/*
 * Moves the camera for a tutorial: to a place, over the yard, after a truck and back again. The
 * steps do their work inside Run of the base step, which completes them when the task ends and
 * reports an exception as their failure; CameraUnfollowStep has nothing to wait for and completes
 * directly. Following outlasts its step, because the release of the camera is tied to the disposer
 * of the tutorial and not to that of the step.
 */
using Dazidiro.Frame;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.Tutorial;

public sealed class FocusWorldLocationTutorialStepData : BaseTutorialStepData
{
    public WorldLocation WorldLocation { get; set; }
    public CameraZoomLevel CameraZoomLevel { get; set; } = CameraZoomLevel.Focus;
}

public sealed class FocusWorldLocationTutorialStep(
    FocusWorldLocationTutorialStepData data, IUserInputModel userInput, IWorldLocationResolver places, IGameCameraController camera)
    : AbstractTutorialStep(data)
{
    public override void Start() => Run(async _ =>
    {
        // Checked before the input is disabled, so a level without this place fails the step and
        // leaves the input as it was.
        if (!places.TryGetUnused(data.WorldLocation, out var place)) throw new KeyNotFoundException($"This level has no {data.WorldLocation}");
        // Remembered so that input which was already off before the step stays off after it.
        var wasEnabled = userInput.IsEnabled.Value;
        userInput.Disable();
        try
        {
            await camera.FocusOn(place.Position, offset: 1, data.CameraZoomLevel, storeZoomBeforeFocus: false);
        }
        finally
        {
            if (wasEnabled) userInput.Enable();
        }
    });
}

public sealed class CameraUnfocusTutorialStep(NoStepData data, IGameCameraController camera) : AbstractTutorialStep(data)
{
    /// <summary>
    /// No zoom is restored, in keeping with the focus step, which stores none.
    /// </summary>
    public override void Start() => Run(_ => camera.Unfocus(restoreZoomBeforeFocus: false));
}

public sealed class CameraOverviewDazidiroTutorialStepData : BaseTutorialStepData
{
    /// <summary>Seconds.</summary>
    public float OverviewDuration { get; set; } = 6;
}

/// <summary>Flies over the whole yard.</summary>
public sealed class CameraOverviewDazidiroTutorialStep(
    CameraOverviewDazidiroTutorialStepData data, ICameraBoundariesProvider boundaries, IGameCameraController camera, IUserInputModel userInput)
    : AbstractTutorialStep(data)
{
    public override void Start() => Run(async _ =>
    {
        userInput.Disable();
        // The finally block gives the input back even if the flight throws, so a failed step does
        // not leave the player without controls.
        try
        {
            await camera.FlyOverDazidiro(boundaries.Boundaries.Value.InitialFlyOverPath, data.OverviewDuration);
        }
        finally
        {
            userInput.Enable();
        }
    });
}

public sealed class FollowTruckTutorialStepData : BaseTutorialStepData
{
    public int TruckId { get; set; }
}

public sealed class FollowTruckStep(FollowTruckTutorialStepData data, IGameCameraController camera, ITruckCollectionModel trucks) : AbstractTutorialStep(data)
{
    public override void Start() => Run(async token =>
    {
        // Registered before the wait, so the release is in place however the wait ends. The step
        // itself completes right after the target is set, and the camera goes on following until
        // the tutorial ends or another step releases it.
        data.Context.TutorialDisposer.OnDisposal(camera.ReleaseTarget);
        // Waits for the truck and for its transform, as it can be listed without one. The indexer
        // and the null-forgiving mark below rely on both.
        await Wait.Until(() => trucks.All.TryGetValue(data.TruckId, out var truck) && truck.TruckTransform is not null, token);
        camera.SetTargetToFollow(trucks.All[data.TruckId].TruckTransform!, CameraZoomLevel.Focus);
    });
}

public sealed class FollowSuperTruckTutorialStepData : BaseTutorialStepData
{
    public int SuperTruckId { get; set; }
}

public sealed class FollowSuperTruckStep(
    FollowSuperTruckTutorialStepData data, ISuperTruckCollectionModel superTrucks, ITruckCollectionModel trucks, IGameCameraController camera)
    : AbstractTutorialStep(data)
{
    public override void Start() => Run(async token =>
    {
        // An unknown id fails the step here, because without a classic there is no EntityId to
        // wait for.
        var classic = superTrucks[data.SuperTruckId] ?? throw new KeyNotFoundException($"There is no classic {data.SuperTruckId}");
        data.Context.TutorialDisposer.OnDisposal(camera.ReleaseTarget);
        // The list of trucks is keyed by the EntityId of the classic, not by the SuperTruckId from
        // the data.
        await Wait.Until(() => trucks.All.TryGetValue(classic.EntityId, out var truck) && truck.TruckTransform is not null, token);
        camera.SetTargetToFollow(trucks.All[classic.EntityId].TruckTransform!, CameraZoomLevel.Focus);
    });
}

public sealed class CameraUnfollowStep(NoStepData data, IGameCameraController camera) : AbstractTutorialStep(data)
{
    /// <summary>
    /// The release that a follow step has registered still runs when the tutorial ends, so
    /// ReleaseTarget has to bear being called again.
    /// </summary>
    public override void Start()
    {
        camera.ReleaseTarget();
        Complete();
    }
}
