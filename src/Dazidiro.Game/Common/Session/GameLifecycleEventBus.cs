/*
 * Passes the news that a level is ready from whoever calls PublishGameStarted to the subscribers
 * of OnGameStarted, who may depend on the narrower IGameStartEventSource alone.
 */
using System.Reactive;
using System.Reactive.Subjects;

namespace Dazidiro.Common;

public interface IGameStartEventSource
{
    /// <summary>Each time a level is ready to be played.</summary>
    IObservable<Unit> OnGameStarted { get; }
}

public interface IGameLifecycleEventBus : IGameStartEventSource
{
    void PublishGameStarted();
}

public sealed class GameLifecycleEventBus : IGameLifecycleEventBus
{
    /// <summary>
    /// Keeps no past events: whoever subscribes after a start hears only of the next.
    /// </summary>
    readonly Subject<Unit> onGameStarted = new();

    public IObservable<Unit> OnGameStarted => onGameStarted;

    public void PublishGameStarted() => onGameStarted.OnNext(Unit.Default);
}
