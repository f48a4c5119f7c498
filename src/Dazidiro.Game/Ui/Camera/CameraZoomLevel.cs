namespace Dazidiro.Ui;

public enum CameraZoomLevel
{
    /// <summary>As far away as the level allows.</summary>
    Default = 0,

    /// <summary>As near as the player can come.</summary>
    Focus = 1,
}
