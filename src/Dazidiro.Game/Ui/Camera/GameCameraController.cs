/*
 * Arbitrates between what may move the camera: the player's hand, a focus, a flight along a path
 * or a node to follow. They write target and distance into the shared CameraStand, and FixedTick
 * has the stand carry these over to the world's camera. FocusOn takes the view from the player and
 * Unfocus gives it back, both through Move, which replaces the movement before it. New boundaries
 * reset this state through Enter.
 */
using System.Numerics;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;
using Dazidiro.Engine.Tweens;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

public sealed class GameCameraController(
    IGameCameraModel model, CameraStand stand, CameraHand hand, IGameCameraConfig config, ICameraBoundariesProvider boundaries,
    IPanelManagementService panelManagementService, IUserInputModel userInput, GameClock clock, IDisposer disposer)
    : IGameCameraController, IInitializable, ITickable, IFixedTickable
{
    const float FlightLag = 0.1f; // part of its way to the flying point that the camera makes up in a frame
    const float FollowingDistance = 1;

    readonly CancellationTokenSource end = disposer.CreateCancellationTokenSource();
    Tween? movement;
    bool isFocused;
    (Vector3 Target, float Distance)? beforeFocus, wayBack;
    float focusOffset;
    SceneNode? targetToFollow;

    public void Initialize()
    {
        boundaries.Boundaries.Subscribe(Enter).AddTo(disposer);
        panelManagementService.IsAnyFullScreenPanelOpen.Subscribe(isOpen => model.HasFullscreenUI = isOpen).AddTo(disposer);
    }

    public void Tick()
    {
        if (!panelManagementService.IsAnyPanelOpen.Value && userInput.IsEnabled.Value) hand.Run(canDrag: !isFocused);
        else hand.LetGo();
    }

    public void FixedTick()
    {
        if (!targetToFollow.IsNullOrDestroyed())
        {
            // Aims one unit to the near side of the node and closes a share of the gap per step:
            // at a rate of 2 and a step of 0.02 s, a gap of 10 shrinks by 0.4.
            var gap = targetToFollow.Position - stand.Forward * FollowingDistance - stand.CameraTargetPosition;
            stand.CameraTargetPosition += gap * config.FollowingSpeed * clock.FixedDeltaTime;
        }
        // A focus may lie where the bounds would push the target away, so they are left out until
        // the camera is free.
        stand.FixedStep(isFocused ? null : boundaries.Boundaries.Value);
    }

    public Task FocusOn(Vector3 worldPosition, CameraZoomLevel zoomLevel, bool storeZoomBeforeFocus) =>
        FocusOn(worldPosition, 0, zoomLevel, storeZoomBeforeFocus);

    /// <summary>
    /// The view is stored before Move changes it. Without storeZoomBeforeFocus, a view kept by an
    /// earlier focus stays the one to return to.
    /// </summary>
    public Task FocusOn(Vector3 worldPosition, float offset, CameraZoomLevel zoomLevel, bool storeZoomBeforeFocus)
    {
        // On its way back from an earlier focus it has still the same view to return to.
        if (wayBack is not null) beforeFocus = wayBack;
        else if (storeZoomBeforeFocus) beforeFocus = (stand.CameraTargetPosition, stand.CameraDistance);
        hand.StopGliding();
        isFocused = true;
        focusOffset = offset;
        return Move(worldPosition - stand.Forward * offset, GetCameraDistanceByZoomLevel(zoomLevel));
    }

    public async Task Unfocus(bool restoreZoomBeforeFocus)
    {
        // A second call during the way back completes at once, not on arrival.
        if (!isFocused || wayBack is not null) return;
        // The player gets back what he saw. Where nothing was kept, what was looked at belongs in the middle, now that no panel stands before it.
        var (target, distance) = restoreZoomBeforeFocus && beforeFocus is { } before
            ? before : (stand.CameraTargetPosition + stand.Forward * focusOffset, stand.CameraDistance);
        // Confined before setting out, because FixedTick applies the bounds again on release and
        // the view would otherwise jump at the end.
        target = stand.ConfineTargetToBoundaries(target, distance, boundaries.Boundaries.Value);
        (beforeFocus, focusOffset) = (null, 0);
        if (distance.AlmostEqual(stand.CameraDistance) && Vector3.Distance(target, stand.CameraTargetPosition) < 0.1f)
        {
            movement?.Kill(); // it may have set out only now
            isFocused = false;
            return;
        }
        var way = Move(target, distance);
        // Must follow the call to Move, which clears wayBack before it first awaits.
        wayBack = (target, distance);
        // Hangs on this tween and not after the await, which also ends when another movement takes
        // over; a new focus would then lose its hold.
        movement!.Completed += () => isFocused = false;
        await way;
    }

    /// <summary>
    /// The path needs at least one point; with just one, the camera only jumps there.
    /// </summary>
    public async Task FlyOverDazidiro(IReadOnlyList<Vector3> path, float duration)
    {
        const float arrived = 0.1f;
        var (place, progress) = (path[0], 0f);
        stand.JumpTo(place, stand.MinDistance);
        foreach (var (from, to) in path.Pairwise())
        {
            // Legs get equal time, so longer ones are flown faster: 6 seconds over 4 points give 2
            // seconds a leg, and one of 10 units goes at 5 units a second.
            var speed = Vector3.Distance(from, to) / (duration / (path.Count - 1));
            while (Vector3.Distance(place, to) is > arrived and var left)
            {
                // The step as a fraction of what is left, capped at 1 so that a long frame can't
                // overshoot the point.
                place = Vector3.Lerp(place, to, MathF.Min(1, speed * clock.DeltaTime / left));
                stand.CameraTargetPosition += (place - stand.CameraTargetPosition) * FlightLag;
                progress += clock.DeltaTime / duration;
                // Squaring keeps the camera near at first: halfway through, it has made a quarter
                // of the change in distance.
                stand.CameraDistance = float.Lerp(stand.MinDistance, stand.OverviewDistance, MathF.Min(progress * progress, 1));
                await Wait.Frames(1, end.Token);
            }
        }
    }

    public void SetTargetToFollow(SceneNode target, CameraZoomLevel cameraZoomLevel)
    {
        targetToFollow = target;
        stand.CameraDistance = GetCameraDistanceByZoomLevel(cameraZoomLevel);
    }

    public void ReleaseTarget() => targetToFollow = null;

    /// <summary>What was on its way in the last level must not go on in this one.</summary>
    void Enter(CameraBoundaries level)
    {
        // Killed before the stand enters the level, or the old tween would go on writing its
        // target over the new one.
        movement?.Kill();
        (isFocused, beforeFocus, wayBack, focusOffset, targetToFollow) = (false, null, null, 0, null);
        hand.LetGo();
        hand.StopGliding();
        stand.Enter(level);
    }

    /// <summary>From wherever an earlier movement has come to, which ends with that.</summary>
    async Task Move(Vector3 target, float distance)
    {
        // Two tweens must not write the same target and distance.
        movement?.Kill();
        wayBack = null;
        var mine = movement = new Sequence()
            .Append(Change.To(() => stand.CameraTargetPosition, value => stand.CameraTargetPosition = value, target, config.FocusTweenDuration))
            .Join(Change.To(() => stand.CameraDistance, value => stand.CameraDistance = value, distance, config.FocusTweenDuration))
            .Unscaled()
            .AddTo(disposer, completeTweenOnDispose: false)
            .OnCompleted(() => wayBack = null);
        await mine;
    }

    float GetCameraDistanceByZoomLevel(CameraZoomLevel zoomLevel) => zoomLevel switch
    {
        CameraZoomLevel.Default => stand.OverviewDistance,
        CameraZoomLevel.Focus => stand.MinDistance,
        _ => throw new ArgumentOutOfRangeException(nameof(zoomLevel), zoomLevel, null),
    };
}
