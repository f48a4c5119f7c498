namespace Dazidiro.Ui;

/// <summary>How the junkyards are looked at. Distances are world units, angles degrees.</summary>
/// <param name="FOV">Vertical field of view.</param>
/// <param name="YawAngle">How far the camera stands to the side.</param>
/// <param name="PitchAngle">How far it looks down.</param>
/// <param name="DefaultZoom">Distance at first, and at most.</param>
/// <param name="FocusZoom">As near as anybody comes.</param>
/// <param name="MouseZoomSpeed">Distance that a notch of the wheel changes.</param>
/// <param name="MaxSpeed">Units a second, for drags and for gliding on after them.</param>
/// <param name="DecelerationFactor">What a glide keeps of its speed in a second; 0 for no gliding.</param>
/// <param name="FocusTweenDuration">Seconds until the camera has come to a place or left it.</param>
/// <param name="FollowingSpeed">What it makes up in a second of its way to a thing that it follows, as a rate.</param>
/// <param name="Levels">Those that need a picture of their own.</param>
public sealed record GameCameraConfig(
    float FOV, float YawAngle, float PitchAngle, float DefaultZoom, float FocusZoom, float MouseZoomSpeed, float MaxSpeed, float DecelerationFactor,
    float FocusTweenDuration, float FollowingSpeed, GameCameraConfig.LevelSettings[] Levels)
{
    public float GetLevelZoom(LevelId level) => Find(level)?.Zoom ?? DefaultZoom;
    public float GetLevelFOV(LevelId level) => Find(level) is { FOVOverride: > 0 and var own } ? own : FOV;

    public float GetLevelYaw(LevelId level) => Find(level)?.YawAngle ?? YawAngle;
    public float GetLevelPitch(LevelId level) => Find(level)?.PitchAngle ?? PitchAngle;

    LevelSettings? Find(LevelId level) => Array.Find(Levels, settings => settings.LevelId == level);

    /// <param name="FOVOverride">0 for the usual field of view; the angles are the usual ones, too, where a level has none.</param>
    public sealed record LevelSettings(LevelId LevelId, float Zoom, float FOVOverride = 0, float? YawAngle = null, float? PitchAngle = null);
}
