using Dazidiro.App;
using Dazidiro.Backend;
using Dazidiro.Cheats;
using Dazidiro.Common;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Hosting;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Storage;
using Dazidiro.Engine.Systems;
using Dazidiro.Engine.Time;
using Dazidiro.Frame;
using Dazidiro.LocalBackend;

namespace Dazidiro.Testing;

/// <summary>
/// The game as it is played, without a window and on a clock that only the test turns. A failure that the game reports
/// fails the run in which it happens, unless the test expects failures.
/// </summary>
public sealed class PlayedGame : IAsyncDisposable, IBrowser, ISystemLanguage, ISystemNotifications
{
    public static readonly DateTimeOffset FirstMorning = new(2030, 5, 1, 8, 0, 0, TimeSpan.Zero);

    readonly Action<Binder> install;
    readonly bool isWhole;
    readonly string? serviceFolder, contentFolder;
    readonly bool hasPlayer;
    readonly TemporaryProfile? ownProfile;
    GameHost host = null!;

    PlayedGame(Action<Binder> install, string? profile, bool isWhole, string? serviceFolder, bool hasPlayer, string? contentFolder)
    {
        this.contentFolder = contentFolder;
        this.hasPlayer = hasPlayer;
        this.install = install;
        this.isWhole = isWhole;
        this.serviceFolder = serviceFolder;
        Profile = profile ?? (ownProfile = new()).Path;
    }

    public string Profile { get; }

    /// <summary>The wall clock. It goes along with the frames; move it for time that passes while the game is closed or paused.</summary>
    public HandTurnedTime Time { get; } = new(FirstMorning);

    /// <summary>What the game reported so far and no run has thrown.</summary>
    public List<Exception> Failures { get; } = [];
    public bool ExpectsFailures { get; set; }

    /// <summary>What goes wrong between the game and the service behind it.</summary>
    public Faults ServiceFaults { get; } = new();

    /// <summary>Whether the computer can remind the player. Nobody is reminded of a test.</summary>
    public bool HasReminders { get; set; } = true;

    /// <summary>Pages and mails that the game wanted to show.</summary>
    public List<Uri> OpenedAddresses { get; } = [];

    /// <summary>The whole game, up to the moment at which the player sees his junkyard.</summary>
    /// <param name="profile">Folder to play on; a fresh one if not given.</param>
    /// <param name="serviceFolder">Where the service behind the game keeps its players, for games that share one.</param>
    /// <param name="account">Whose game it is, if not that of the profile.</param>
    /// <param name="formerAccount">In whose place it comes.</param>
    /// <param name="hasPlayer">Somebody sits before it: he is asked and told what a new player is.</param>
    /// <param name="contentFolder">What the service offers, if not what the game is shipped with.</param>
    /// <param name="installMore">Binds what the test has to add.</param>
    public static PlayedGame Start(
        string? profile = null, string? serviceFolder = null, string? account = null, bool hasPlayer = false, string? contentFolder = null,
        string? formerAccount = null, Action<Binder>? installMore = null) => Start(binder =>
    {
        installMore?.Invoke(binder);
        if (account is not null) binder.Instance(new ChosenAccount(account, formerAccount));
        binder.Install<ProjectInstaller>();
    }, profile, isWhole: true, serviceFolder, hasPlayer, contentFolder);

    /// <param name="install">Root installer of the game, or of the part that is tested.</param>
    /// <param name="profile">Folder to play on; a fresh one if not given.</param>
    public static PlayedGame Start(Action<Binder> install, string? profile = null) =>
        Start(install, profile, isWhole: false, serviceFolder: null, hasPlayer: false);

    static PlayedGame Start(Action<Binder> install, string? profile, bool isWhole, string? serviceFolder, bool hasPlayer, string? contentFolder = null)
    {
        var game = new PlayedGame(install, profile, isWhole, serviceFolder, hasPlayer, contentFolder);
        game.Begin();
        return game;
    }

    /// <summary>Any service of the level that is being played, or of what stands above it.</summary>
    public T Resolve<T>(object? id = null) where T : notnull => (host.Project.ResolveOptional<SceneManager>()?.Innermost ?? host.Project).Resolve<T>(id);

    /// <summary>Presses a button of the debug console or sets a value: <c>Cheat("Idle Cash/Idle Minutes", "90")</c>.</summary>
    public void Cheat(string path, string value = "") => Do(() => Resolve<IDebugConsole>().Run(path, value));

    /// <summary>What the debug console shows for one of its options.</summary>
    public string ReadCheat(string path) => Resolve<IDebugConsole>().Options.Single(option => option.Path == path).Read();

    /// <summary>The latest line of the log, as the debug console has it.</summary>
    public string LastLog => Resolve<DebugLog>().Last(1).Single().Text;

    /// <summary>Calls the game's code as its own frames do, for what starts asynchronous work.</summary>
    public void Do(Action action)
    {
        host.Loop.Do(action);
        ThrowFailures();
    }

    public void Run(TimeSpan time)
    {
        host.Loop.Run(time);
        ThrowFailures();
    }

    /// <summary>Plays until something is so, and gives work on other threads the real time that it needs.</summary>
    public void RunUntil(Func<bool> condition, TimeSpan? atMost = null)
    {
        var end = Time.GetUtcNow() + (atMost ?? TimeSpan.FromMinutes(1));
        while (!condition())
        {
            if (Time.GetUtcNow() > end) throw new TimeoutException($"It had not happened by {end:T}");
            Run(FrameLoop.LengthOf(1));
            Task.Delay(1).Wait();
        }
    }

    /// <summary>Taps what has this name, in the interface ("StationUpgrade/Upgrade") or in the world ("Station.Recycle.0").</summary>
    public void Tap(string name)
    {
        Resolve<Finger>().Tap(name);
        Run(FrameLoop.LengthOf(2));
    }

    /// <summary>Names of what a tap on the interface would reach now.</summary>
    public IReadOnlyList<string> Tappable => Resolve<Finger>().Tappable;

    /// <summary>What can be read in an interface node and all below it.</summary>
    public string TextOf(string name) =>
        string.Join(' ', (Resolve<UiTree>().Find(name) ?? throw new ArgumentException($"There is no {name} on the screen")).GetAll<Label>()
            .Select(label => label.PlainText.Replace('\u00A0', ' ')));

    /// <summary>Minimises the game for a while.</summary>
    /// <param name="away">By its clock.</param>
    /// <param name="meanwhile">What can be seen from outside.</param>
    public void Pause(TimeSpan away, Action? meanwhile = null)
    {
        host.Loop.Pause(true);
        meanwhile?.Invoke();
        Time.Advance(away);
        host.Loop.Pause(false);
        ThrowFailures();
    }

    /// <summary>Quits and starts again on the same profile after a while.</summary>
    public void Restart(TimeSpan away = default)
    {
        host.Dispose();
        ThrowFailures();
        StartAfter(away);
    }

    /// <summary>As when the process is killed: nothing is saved, nobody is told.</summary>
    public void KillAndRestart(TimeSpan away = default) => StartAfter(away);

    public ValueTask DisposeAsync()
    {
        host.Dispose();
        ownProfile?.Dispose();
        ThrowFailures();
        return default;
    }

    string ISystemLanguage.Tag => "en";

    Task IBrowser.Show(Uri address)
    {
        OpenedAddresses.Add(address);
        return Task.CompletedTask;
    }

    bool ISystemNotifications.IsAvailable => HasReminders;
    void ISystemNotifications.Schedule(SystemNotification notification) { }
    void ISystemNotifications.Cancel(string id) { }
    void ISystemNotifications.ClearShown() { }

    void StartAfter(TimeSpan away)
    {
        Time.Advance(away);
        Begin();
    }

    void Begin()
    {
        host = new(new ProfileFolder(Profile), Time, binder =>
        {
            MainThread.Failed += Failures.Add;
            binder.Instance(this).Only<IBrowser>().Replace();
            binder.Instance(this).Only<ISystemLanguage>().Replace();
            binder.Instance(this).Only<ISystemNotifications>().Replace();
            if (!hasPlayer) binder.Instance(new UnattendedSession());
            binder.Instance(new DebugSession([])); // a build for players has cheats only in one
            binder.Install(new TestService(serviceFolder, ServiceFaults, contentFolder));
            install(binder);
        });
        ThrowFailures();
        if (isWhole) Launch();
    }

    /// <summary>Nothing in it waits for other threads, so it can go as fast as it likes.</summary>
    void Launch()
    {
        var loadingScreen = Resolve<ILoadingScreenModel>();
        for (var frame = 0; loadingScreen.IsOffloading; frame++)
        {
            if (frame > 60 * FrameLoop.FramesPerSecond) throw new TimeoutException("The game has not started after a minute");
            if (hasPlayer && frame % FrameLoop.FramesPerSecond == 0 && Tappable.Contains("No")) Tap("Consent/No");
            Run(FrameLoop.LengthOf(1));
        }
    }

    void ThrowFailures()
    {
        if (Failures.Count == 0 || ExpectsFailures) return;
        var failures = Failures.ToArray();
        Failures.Clear();
        throw new AggregateException("The game reported failures", failures);
    }
}
