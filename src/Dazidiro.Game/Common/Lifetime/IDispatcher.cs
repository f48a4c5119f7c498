using System.Collections;
using System.Reactive;

namespace Dazidiro.Common;

/// <summary>The frame loop and the application's comings and goings, as streams. Nothing is replayed; all of it comes on the main thread.</summary>
public interface IDispatcher
{
    /// <summary>
    /// Runs a routine step by step, whatever becomes of the scene: the first step at once, the next one in the next
    /// update, or when the <see cref="Task"/> is done that the step gave. The handle stops it.
    /// </summary>
    IDisposable StartRoutine(IEnumerator routine);

    /// <summary>True when the game leaves the screen, false when it is back.</summary>
    IObservable<bool> OnAppPause();
    IObservable<Unit> OnAppPauseEnter();
    IObservable<Unit> OnAppPauseLeave();
    IObservable<Unit> OnAppQuit();

    IObservable<Unit> EveryUpdate { get; }
    IObservable<Unit> EveryLateUpdate { get; }
    IObservable<Unit> EveryFixedUpdate { get; }
}
