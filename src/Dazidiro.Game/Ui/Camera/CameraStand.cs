using System.Drawing;
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;

namespace Dazidiro.Ui;

/// <summary>
/// What the camera looks at and from how far. Others change both whenever they like; the world's camera follows in the
/// fixed steps, together with everything else that moves.
/// </summary>
public sealed class CameraStand(WorldCamera camera, IGameCameraConfig config, GameClock clock)
{
    const float ZoomSharpness = 14; // how fast the eye takes up a new distance

    const float WideWindowShare = 0.8f; // of the level's distance: the whole junkyard fits from nearer

    float levelFieldOfView, levelYaw, levelPitch, shownDistance;

    /// <summary>Point of the ground in the middle of the screen.</summary>
    public Vector3 CameraTargetPosition { get; set; }
    public float CameraDistance { get; set; }

    /// <summary>The level's own distance, which is also the largest.</summary>
    public float DefaultDistance { get; private set; }

    /// <summary>Shows the whole junkyard. The player may go farther away in a wide window.</summary>
    public float OverviewDistance => camera.PictureSize.X > camera.PictureSize.Y ? DefaultDistance * WideWindowShare : DefaultDistance;

    public float MinDistance => MathF.Min(config.FocusZoom, DefaultDistance);

    /// <summary>Along the ground, away from the eye.</summary>
    public Vector3 Forward => Vector3.Normalize(camera.Forward.WithY(0));

    public void Enter(CameraBoundaries boundaries)
    {
        levelFieldOfView = config.GetLevelFOV(boundaries.Level);
        (levelYaw, levelPitch) = (config.GetLevelYaw(boundaries.Level), config.GetLevelPitch(boundaries.Level));
        DefaultDistance = config.GetLevelZoom(boundaries.Level);
        JumpTo(boundaries.InitialFocusPoint, boundaries.BoundsRect.IsEmpty ? DefaultDistance : OverviewDistance); // a place without room is one picture
    }

    /// <summary>Without a way between.</summary>
    public void JumpTo(Vector3 target, float distance)
    {
        CameraTargetPosition = target;
        CameraDistance = shownDistance = distance;
        UpdateCameraPosition();
    }

    public void Zoom(float distance) => CameraDistance = Math.Clamp(distance, MinDistance, DefaultDistance);

    /// <summary>The nearest target from which the ground in sight stays within the bounds; their middle where they are too narrow.</summary>
    public Vector3 ConfineTargetToBoundaries(Vector3 target, float distance, CameraBoundaries boundaries)
    {
        var bounds = boundaries.BoundsRect;
        var height = MathF.Tan(camera.FieldOfView * MathF.PI / 360) * distance;
        // What a wider window than the reference screen shows beside the yard doesn't count, or the camera could only move along one line.
        var width = height * MathF.Min(camera.PictureSize.X / camera.PictureSize.Y, UiTree.ReferenceSize.X / UiTree.ReferenceSize.Y);
        var depth = height * MathF.Cos(levelPitch * MathF.PI / 180);
        var targets = RectangleF.Inflate(bounds, -MathF.Min(width, bounds.Width / 2), -MathF.Min(depth, bounds.Height / 2));
        return target + targets.GetDistance(target);
    }

    /// <param name="boundaries">Not given while something else holds the camera.</param>
    public void FixedStep(CameraBoundaries? boundaries)
    {
        shownDistance += (CameraDistance - shownDistance) * (1 - MathF.Exp(-ZoomSharpness * clock.FixedDeltaTime));
        if (boundaries is not null) CameraTargetPosition = ConfineTargetToBoundaries(CameraTargetPosition, shownDistance, boundaries);
        UpdateCameraPosition();
    }

    void UpdateCameraPosition()
    {
        // A window narrower than the reference screen shows more above and below, so that no station lies outside.
        var narrowness = MathF.Max(1, UiTree.ReferenceSize.X / UiTree.ReferenceSize.Y * camera.PictureSize.Y / camera.PictureSize.X);
        camera.FieldOfView = MathF.Atan(MathF.Tan(levelFieldOfView * MathF.PI / 360) * narrowness) * 360 / MathF.PI;
        camera.LookAt(CameraTargetPosition, shownDistance, levelYaw, levelPitch);
    }
}
