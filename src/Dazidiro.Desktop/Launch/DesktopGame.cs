using System.Diagnostics;
using System.Runtime;
using System.Runtime.InteropServices;
using Dazidiro.Desktop.Window;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Hosting;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Storage;
using Dazidiro.Frame;
using Dazidiro.Help;
using Raylib_cs;

namespace Dazidiro.Desktop.Launch;

/// <summary>The game in its window, from the first picture to the last.</summary>
sealed class DesktopGame : IDisposable
{
    static readonly Color Backdrop = new(150, 196, 120, 255);

    /// <summary>Between two pictures: while the user works with another window, and at most, as something may have covered this one.</summary>
    static readonly TimeSpan WithoutFocus = TimeSpan.FromSeconds(0.1), WithoutNews = TimeSpan.FromSeconds(1);

    readonly LaunchOptions options;
    readonly ReminderClick reminder;
    readonly IDisposable? claim;
    readonly GameWindow window;
    readonly GameHost host;
    readonly GameView view;
    readonly ManualResetEvent leaving = new(false);
    readonly FrameReport? report; // only when asked for: it keeps every frame
    readonly long begin = Stopwatch.GetTimestamp();
    LaunchException? end;
    long lastPicture;

    public DesktopGame(LaunchOptions options, Action<Binder> install)
    {
        this.options = options;
        if (options.Fps) report = new();
        var profile = new ProfileFolder(options.Profile ?? ProfileFolder.DefaultPath);
        reminder = new(profile);
        if (options.OpenedBy is { } opener) reminder.Leave(opener); // also for a game that is minimised
        if (!options.Gallery)
        {
            claim = profile.Claim();
            if (options.OpenedBy is null) reminder.Forget(); // left by a start that failed
        }
        CompileAhead(profile);
        window = new(profile, options.Size, options.HighQuality);
        window.Begin(Backdrop);
        window.Show(); // before anything else is loaded: the user sees that the game has started

        host = new(profile, new ComputerTime(), binder =>
        {
            MainThread.Failed += EndIfKnown;
            install(binder);
            binder.Install<DesktopInstaller>();
            binder.Instance(new ProgramStart(Stopwatch.GetElapsedTime(begin)));
        });
        view = new(host.Project, window.Quality);
        GameLog.Log("Drawn by " + RaylibLog.Renderer);
    }

    public void Run()
    {
        using var input = new InputReader(host.Project.Resolve<UserInput>());
        var taps = new TapScript(options, host.Project.Resolve<Finger>(), host.Project.ResolveOptional<ILoadingScreenModel>());
        var portrait = new SelfPortrait(options);
        // Ctrl+C, a shutdown and the end of its terminal close the game as the window's own button does, with a last save.
        using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Leave);
        using var shutdown = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Leave);
        using var closedTerminal = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Leave);
        while (!window.WantsToClose && !host.Loop.HasQuit && !portrait.IsDone && !leaving.WaitOne(0))
        {
            report?.Begin();
            input.Read();
            taps.Run();
            host.Loop.Pause(window.IsMinimised);
            host.Loop.RunRealTime(options.Speed);
            if (end is not null) throw end;
            input.ReadAgain();
            if (window.WantsToClose) break; // each look at the window forgets what the one before has seen
            if (!IsWorthDrawing())
            {
                if (window.IsMinimised)
                {
                    if (reminder.IsThere) GameWindow.ComeBack();
                    leaving.WaitOne(WithoutFocus);
                }
                GameWindow.Rest();
                continue;
            }
            lastPicture = Stopwatch.GetTimestamp();
            window.Begin(Backdrop);
            view.Draw(window);
            report?.Worked();
            if (taps.IsDone) portrait.Look();
            window.Show();
            report?.Shown();
        }
        if (report is not null) Console.WriteLine(report);
    }

    public void Dispose()
    {
        view.Dispose();
        host.Dispose();
        window.Dispose();
        claim?.Dispose();
        leaving.Dispose();
    }

    /// <summary>What the last start had to compile is compiled beside the frames of this one, before they ask for it.</summary>
    static void CompileAhead(ProfileFolder profile)
    {
        ProfileOptimization.SetProfileRoot(profile.Path);
        ProfileOptimization.StartProfile("compile-first");
    }

    bool IsWorthDrawing()
    {
        var shown = Stopwatch.GetElapsedTime(lastPicture);
        return !window.IsMinimised && (window.HasFocus || shown > WithoutFocus) && (view.Look(window) || shown > WithoutNews);
    }

    /// <summary>The user gets one sentence; where it came from stands in the log of the profile.</summary>
    void EndIfKnown(Exception failure)
    {
        end ??= LaunchException.For(failure);
        LogConsole.Standard.IsSilent = end is not null;
    }

    void Leave(PosixSignalContext signal)
    {
        signal.Cancel = true;
        leaving.Set();
    }
}
