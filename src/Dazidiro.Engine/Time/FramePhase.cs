namespace Dazidiro.Engine.Time;

/// <summary>What happens in a frame, in this order.</summary>
public enum FramePhase
{
    /// <summary>What the user did since the last frame is read.</summary>
    Input,

    /// <summary>Contexts tick, so taps are judged before the click that opens a panel.</summary>
    Ticks,

    /// <summary>Clicks, drags and scrolls reach the interface.</summary>
    Pointer,

    /// <summary>Movement and the camera; zero or more times in a frame.</summary>
    FixedStep,

    /// <summary>Stat engine and entity systems; timers, posted work and awaited continuations follow.</summary>
    Update,

    Tweens,

    /// <summary>Event buses and queued changes of entities.</summary>
    LateUpdate,

    /// <summary>All is in its place for drawing.</summary>
    EndOfFrame,
}
