namespace Dazidiro.Ui;

/// <param name="DefaultZoom">Of levels that have no picture of their own.</param>
/// <param name="Levels">Those that need one.</param>
public sealed record GameCameraConfig(
    float FOV, float YawAngle, float PitchAngle, float DefaultZoom, float FocusZoom, float MouseZoomSpeed, float MaxSpeed, float DecelerationFactor,
    float FocusTweenDuration, float FollowingSpeed, GameCameraConfig.LevelSettings[] Levels) : IGameCameraConfig
{
    public float GetLevelZoom(LevelId level) => Find(level)?.Zoom ?? DefaultZoom;
    public float GetLevelFOV(LevelId level) => Find(level) is { FOVOverride: > 0 and var own } ? own : FOV;

    public float GetLevelYaw(LevelId level) => Find(level)?.YawAngle ?? YawAngle;
    public float GetLevelPitch(LevelId level) => Find(level)?.PitchAngle ?? PitchAngle;

    LevelSettings? Find(LevelId level) => Array.Find(Levels, settings => settings.LevelId == level);

    /// <param name="FOVOverride">0 for the usual field of view; the angles are the usual ones, too, where a level has none.</param>
    public sealed record LevelSettings(LevelId LevelId, float Zoom, float FOVOverride = 0, float? YawAngle = null, float? PitchAngle = null);
}
