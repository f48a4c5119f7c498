namespace Dazidiro.Common;

public enum TimeBaseType
{
    /// <summary>Engine time as the time scale makes it.</summary>
    ScaledTime = 0,
    UnscaledTime = 1,

    /// <summary>Goes on while the game is paused.</summary>
    RealTime = 2,

    /// <summary>Scaled time that stands still with the junkyard and runs as fast.</summary>
    GameVirtualTime = 3,
}
