/*
 * Passes on the clock's unscaled time and frame length, read at each call, with the dispatcher's
 * frames as updates.
 */
using System.Reactive;
using Dazidiro.Engine.Time;

namespace Dazidiro.Common;

public sealed class UnscaledEngineTimeProvider(IDispatcher dispatcher, GameClock clock) : IUnscaledTimeProvider
{
    public TimeBaseType TimeType => TimeBaseType.UnscaledTime;
    public float Time => (float)clock.UnscaledTime;
    public float DeltaTime => clock.UnscaledDeltaTime;
    public IObservable<Unit> OnUpdate => dispatcher.EveryUpdate;
}
