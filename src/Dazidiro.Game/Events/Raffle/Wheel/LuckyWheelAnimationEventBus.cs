namespace Dazidiro.Events;

public enum LuckyWheelAnimationEvent
{
    Calm = 0,
    Spinning = 1,
    Celebrate = 2,
    SpinEarlyStopTriggered = 3,
    SpinStopped = 4,
}

/// <summary>What board, bulbs and panel of the raffle wheel tell each other.</summary>
public sealed class LuckyWheelAnimationEventBus : GenericEventBus<LuckyWheelAnimationEvent>;
