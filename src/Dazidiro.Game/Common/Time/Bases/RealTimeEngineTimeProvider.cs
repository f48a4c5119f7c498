using System.Reactive;
using Dazidiro.Engine.Time;

namespace Dazidiro.Common;

/// <summary>
/// Real time, measured so that a change of the computer's date neither stops nor turns it back. The first frame after a
/// pause holds all of the pause.
/// </summary>
public sealed class RealTimeEngineTimeProvider : IRealTimeTimeProvider
{
    readonly IDispatcher dispatcher;
    readonly GameClock clock;
    TimeSpan timeLastFrame;

    public RealTimeEngineTimeProvider(IDispatcher dispatcher, GameClock clock, IDisposer disposer)
    {
        this.dispatcher = dispatcher;
        this.clock = clock;
        timeLastFrame = clock.Monotonic;
        // Made before anybody can follow OnUpdate, so this frame's length is known to all of them.
        dispatcher.EveryUpdate.SubscribeBlind(Measure).AddTo(disposer);
    }

    public TimeBaseType TimeType => TimeBaseType.RealTime;
    public float Time => (float)clock.Monotonic.TotalSeconds;
    public float DeltaTime { get; private set; }
    public IObservable<Unit> OnUpdate => dispatcher.EveryUpdate;

    void Measure()
    {
        var now = clock.Monotonic;
        DeltaTime = (float)(now - timeLastFrame).TotalSeconds;
        timeLastFrame = now;
    }
}
