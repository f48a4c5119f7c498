using System.Reactive.Disposables;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Storage;
using Dazidiro.Engine.Time;

namespace Dazidiro.Engine.Hosting;

/// <summary>
/// One game from start to end, with or without a window: the frame loop, and the project context with the engine's
/// services and the game's. There is one at a time in a process.
/// </summary>
public sealed class GameHost : IDisposable
{
    readonly IDisposable failures;

    /// <param name="profile">What the player has so far.</param>
    /// <param name="time">The real clock, or one that a test turns.</param>
    /// <param name="install">Binds the game into the project context; a later binding wins over an earlier one.</param>
    public GameHost(ProfileFolder profile, TimeProvider time, Action<Binder> install)
    {
        var clock = new GameClock(time);
        Loop = new(clock);
        // Before anything of the game asks for a phase, so that contexts come first in each.
        Loop.On(FramePhase.Ticks, () => Project!.Tick());
        Loop.On(FramePhase.FixedStep, () => Project!.FixedTick());
        Loop.On(FramePhase.LateUpdate, () => Project!.LateTick());
        Context? project = null;
        Loop.Do(() => project = Context.Start(null, "Project", binder =>
        {
            binder.Instance(time).Only<TimeProvider>();
            binder.Install(new EngineInstaller(profile, clock, Loop));
            install(binder);
        }));
        Project = project!;
        var logger = GameLog.Logger = Project.ResolveOptional<ILogger>();
        IUnhandledExceptionReport? ofPromise = null;
        var promises = PromiseFramework.OnUnhandledException.Subscribe(report => ofPromise = report);
        Action<Exception>? log = logger is null ? null : e => logger.Error("Unexpected failure" + OriginOf(e), e);
        MainThread.Failed += log;
        failures = StableCompositeDisposable.Create(promises, Disposable.Create(() => MainThread.Failed -= log));

        // The stack says where it happened, but not who may wait for it in vain.
        string OriginOf(Exception e) => ofPromise is { } report && report.Exception == e
            ? $" in a promise of {report.ValueType.Name} or {report.ReasonType.Name}" : "";
    }

    public FrameLoop Loop { get; }
    public Context Project { get; }

    /// <summary>Quits if the game has not done so itself, and ends all services.</summary>
    public void Dispose()
    {
        Loop.Quit();
        Loop.Do(Project.Dispose);
        GameLog.Logger = null;
        failures.Dispose();
    }
}
