/*
 * Offers the frame loop as streams and runs routines on it. Frames and posted actions come from
 * MainThread, pauses and quitting from the injected loop. StartRoutine takes the first step itself
 * and leaves the others to a subscription on EveryUpdate.
 */
using System.Collections;
using System.Reactive;
using System.Reactive.Disposables;
using System.Reactive.Linq;
using Dazidiro.Engine.Time;

namespace Dazidiro.Common;

public sealed class RivuletDispatcher(FrameLoop loop) : IDispatcher
{
    public IObservable<Unit> EveryUpdate => MainThread.EveryUpdate;
    public IObservable<Unit> EveryLateUpdate => MainThread.EveryLateUpdate;
    public IObservable<Unit> EveryFixedUpdate => MainThread.EveryFixedUpdate;

    public IObservable<bool> OnAppPause() => loop.Pauses;
    public IObservable<Unit> OnAppPauseEnter() => loop.Pauses.IfTrue().Select(Return.Unit);
    public IObservable<Unit> OnAppPauseLeave() => loop.Pauses.IfFalse().Select(Return.Unit);
    public IObservable<Unit> OnAppQuit() => loop.Quits;

    /// <summary>Runs the action later, in the order of posting. Any thread may post.</summary>
    public void Post(Action action) => MainThread.Post(_ => action());

    public IDisposable StartRoutine(IEnumerator routine)
    {
        // Created before the subscription, so that Advance can end it from inside.
        var running = new SingleAssignmentDisposable();
        object? step = null;
        // A routine that is over after its first step never subscribes, and its handle comes back
        // already disposed.
        if (Advance()) running.Disposable = EveryUpdate.Subscribe(() => Advance());
        return running;

        bool Advance()
        {
            // Keeps the subscription while the task runs. A step that is not a task just waits for
            // the next update.
            if (step is Task { IsCompleted: false }) return true;
            if (!routine.MoveNext())
            {
                running.Dispose();
                return false;
            }
            step = routine.Current;
            return true;
        }
    }
}
