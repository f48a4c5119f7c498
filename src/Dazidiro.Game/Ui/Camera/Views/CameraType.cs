namespace Dazidiro.Ui;

/// <summary>What a camera is for.</summary>
public enum CameraType
{
    Game = 0,
}
