/*
 * Passes on the clock's scaled time and frame length, read at each call, and keeps no state
 * itself.
 */
using System.Reactive;
using Dazidiro.Engine.Time;

namespace Dazidiro.Common;

public sealed class ScaledEngineTimeProvider(IDispatcher dispatcher, GameClock clock) : IScaledTimeProvider
{
    public TimeBaseType TimeType => TimeBaseType.ScaledTime;
    public float Time => (float)clock.Time;
    public float DeltaTime => clock.DeltaTime;
    public IObservable<Unit> OnUpdate => dispatcher.EveryUpdate;
}
