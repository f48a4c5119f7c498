/*
 * Adds up a time of its own from the clock's scaled frames, multiplied by a second scale. Each
 * dispatcher frame runs Update, which sets DeltaTime and the time before it tells OnUpdate, so
 * followers read the values of this frame.
 */
using System.Reactive;
using System.Reactive.Subjects;
using Dazidiro.Engine.Time;

namespace Dazidiro.Common;

public sealed class VirtualGameTimeProvider : IVirtualGameTimeProvider, IVirtualGameTimeModifier
{
    readonly GameClock clock;
    readonly Subject<Unit> onUpdate = new();
    readonly ReactiveProperty<bool> isPaused = new(false);
    float timeScale = 1;
    double time;

    public VirtualGameTimeProvider(IDispatcher dispatcher, GameClock clock, IDisposer disposer)
    {
        this.clock = clock;
        dispatcher.EveryUpdate.SubscribeBlind(Update).AddTo(disposer);
    }

    public TimeBaseType TimeType => TimeBaseType.GameVirtualTime;
    public float Time => (float)time;
    /// <summary>
    /// Keeps the last counted frame's length during a pause instead of going to 0, so read it when
    /// OnUpdate fires.
    /// </summary>
    public float DeltaTime { get; private set; }
    public IObservable<Unit> OnUpdate => onUpdate;
    public IReadOnlyReactiveProperty<bool> IsPaused => isPaused;

    public void SetIsPaused(bool paused) => isPaused.Value = paused;

    public void SetTimeScale(float timeScale) => this.timeScale = timeScale;

    void Update()
    {
        if (isPaused.Value || timeScale == 0) return;
        DeltaTime = timeScale * clock.DeltaTime;
        time += DeltaTime;
        onUpdate.OnNext(Unit.Default);
    }
}
