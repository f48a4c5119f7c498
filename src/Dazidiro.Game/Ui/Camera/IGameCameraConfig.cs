namespace Dazidiro.Ui;

/// <summary>How the junkyards are looked at. Distances are world units, angles degrees.</summary>
public interface IGameCameraConfig
{
    /// <summary>How far the camera stands to the side.</summary>
    float YawAngle { get; }

    /// <summary>How far it looks down.</summary>
    float PitchAngle { get; }

    /// <summary>What a glide keeps of its speed in a second; 0 for no gliding.</summary>
    float DecelerationFactor { get; }

    /// <summary>Units a second, for drags and for gliding on after them.</summary>
    float MaxSpeed { get; }

    /// <summary>Seconds until the camera has come to a place or left it.</summary>
    float FocusTweenDuration { get; }

    /// <summary>Vertical field of view.</summary>
    float FOV { get; }

    /// <summary>Distance that a notch of the wheel changes.</summary>
    float MouseZoomSpeed { get; }

    /// <summary>What it makes up in a second of its way to a thing that it follows, as a rate.</summary>
    float FollowingSpeed { get; }

    /// <summary>As near as anybody comes.</summary>
    float FocusZoom { get; }

    /// <summary>Distance at first, and at most.</summary>
    float GetLevelZoom(LevelId level);
    float GetLevelFOV(LevelId level);
    float GetLevelYaw(LevelId level);
    float GetLevelPitch(LevelId level);
}
