using System.Diagnostics;
using Dazidiro.Ads;
using Dazidiro.App;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Hosting;
using Dazidiro.Engine.Storage;
using Dazidiro.Engine.Time;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <param name="Minutes">Of game time.</param>
/// <param name="Stage">The junkyard, from its first minute on.</param>
/// <param name="Profile">The folder whose savegame is played on and kept. Without one it is a new game that leaves nothing behind.</param>
/// <param name="IsSensible">Played by <see cref="SensiblePlayer"/>, who finishes junkyards and moves on; else by <see cref="BalanceSimulationAgent"/>.</param>
public sealed record AutoplayOptions(double Minutes, StageId Stage = StageId.Stage_0, string? Profile = null, bool IsSensible = false);

/// <summary>The whole game without a window, played by the computer as fast as it can.</summary>
public static class Autoplay
{
    /// <summary>Frames for a second of game time. The trucks still drive in their own fixed steps.</summary>
    const int FramesPerSecond = 10;

    const float TimeScale = FrameLoop.FramesPerSecond / FramesPerSecond;

    /// <summary>Frames take the wall clock along by their own length; this is missing to a second of the game.</summary>
    static readonly TimeSpan RestOfSecond = TimeSpan.FromSeconds(1) - FrameLoop.LengthOf(FramesPerSecond);

    internal static readonly DateTimeOffset FirstMorning = new(2030, 5, 1, 8, 0, 0, TimeSpan.Zero);

    /// <summary>Prints a line for each minute and a summary.</summary>
    /// <param name="service">Binds what stands behind the game.</param>
    public static AutoplayTable Run(AutoplayOptions options, Installer service, TextWriter output)
    {
        // What is kept was played until now, so that its owner can go on at once.
        if (options.Profile is { } kept)
        {
            var away = IsVisited(options) ? EventVisits.AwayDuring(options.Minutes) : TimeSpan.Zero;
            var begin = TimeProvider.System.GetUtcNow() - away - TimeSpan.FromMinutes(options.Minutes);
            return Play(options, new(kept), new(begin), service, output);
        }
        var folder = Directory.CreateTempSubdirectory("dazidiro-autoplay-");
        try
        {
            return Play(options, new(folder.FullName), new(FirstMorning), service, output);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    static AutoplayTable Play(AutoplayOptions options, ProfileFolder profile, HandTurnedTime time, Installer service, TextWriter output)
    {
        using var claim = profile.Claim();
        var isEvent = options.Stage.IsEventDazidiro();
        if (options.Stage != StageId.Stage_0 && !isEvent) StartIn(options.Stage, profile, time, service);
        using var host = Open(profile, time, service);
        if (isEvent) EventVisits.Enter(host);
        return Play(host, time, options, output, IsVisited(options) ? new(host, time) : null);
    }

    static bool IsVisited(AutoplayOptions options) => options.IsSensible && options.Stage.IsEventDazidiro();

    static AutoplayTable Play(GameHost host, HandTurnedTime time, AutoplayOptions options, TextWriter output, EventVisits? visits)
    {
        var stopwatch = Stopwatch.StartNew();
        var cleaner = options.IsSensible && visits is null ? new SensibleCleaner(host) : null;
        SensiblePlayer? before = null;
        for (var minute = 0; ;)
        {
            var level = host.Project.Resolve<SceneManager>().Innermost;
            AutoplayTable table = null!;
            SensiblePlayer? player = null;
            host.Loop.Do(() =>
            {
                var factory = level.Resolve<CustomFactory>();
                if (options.IsSensible) player = factory.Create<SensiblePlayer>();
                else factory.Create<BalanceSimulationAgent>();
                if (before is not null) player?.GoOnAs(before);
                table = factory.Create<AutoplayTable>(output);
            });
            level.Resolve<GameClock>().TimeScale = TimeScale;
            level.Resolve<IInterstitialAdServiceCheat>().Cheat_DisableInterstitialAd = true; // whoever plays so fast has no time for them
            table.WriteHeader();
            for (; minute < options.Minutes && player is not { HasFinished: true } && cleaner?.IsDue(minute) != true; minute++)
            {
                visits?.Follow(minute, output);
                for (var second = 0; second < 60 * Math.Min(1, options.Minutes - minute); second++)
                {
                    host.Loop.Run(FrameLoop.LengthOf(FramesPerSecond));
                    time.Advance(RestOfSecond);
                }
                table.WriteMinute(minute + 1);
            }
            if (minute < options.Minutes && player is { HasFinished: false })
            {
                minute += cleaner!.Visit(minute, output);
                before = player;
                continue;
            }
            before = null;
            table.WriteSummary(Math.Min(minute, options.Minutes) * 60 / stopwatch.Elapsed.TotalSeconds);
            player?.WriteSummary(output);
            if (player is not { HasFinished: true } || minute >= options.Minutes || !MoveOn(host, level)) return table;
        }
    }

    /// <summary>To the next junkyard; false after the last one.</summary>
    static bool MoveOn(GameHost host, Context level)
    {
        var next = level.Resolve<NextStageLoader>();
        if (next.Next is null) return false;
        level.Resolve<GameClock>().TimeScale = 1;
        Task? loading = null;
        host.Loop.Do(() => loading = next.LoadNextStage());
        while (!loading!.IsCompleted) host.Loop.Run(FrameLoop.LengthOf(1));
        loading.GetAwaiter().GetResult();
        return true;
    }

    /// <summary>Leaves a savegame in which the player has just come to this junkyard.</summary>
    static void StartIn(StageId stage, ProfileFolder profile, HandTurnedTime time, Installer service)
    {
        using var host = Open(profile, time, service);
        var game = host.Project.Resolve<SceneManager>().Innermost;
        game.Resolve<IStageStateCollectionPersistence>().LastStageId.Value = stage;
        var stages = game.Resolve<IStageCollectionModel>();
        foreach (var finished in stages.AllStageIds.TakeWhile(id => id != stage).Select(id => stages[id]))
        {
            finished.Unlock();
            finished.SetFirstVisitPassed();
            finished.Complete();
        }
    }

    /// <summary>A game without a window, up to the moment at which the player sees his junkyard.</summary>
    /// <exception cref="LaunchFailedException">That moment will never come.</exception>
    internal static GameHost Open(ProfileFolder profile, HandTurnedTime time, Installer service)
    {
        LaunchFailedException? failure = null;
        var host = new GameHost(profile, time, binder =>
        {
            MainThread.Failed += e => failure ??= e as LaunchFailedException;
            binder.Install(service);
            binder.Instance(new UnattendedSession());
            binder.Install<ProjectInstaller>();
        });
        var loadingScreen = host.Project.Resolve<ILoadingScreenModel>();
        while (loadingScreen.IsOffloading && failure is null) host.Loop.Run(FrameLoop.LengthOf(1));
        if (failure is null) return host;
        host.Dispose();
        throw failure;
    }
}
