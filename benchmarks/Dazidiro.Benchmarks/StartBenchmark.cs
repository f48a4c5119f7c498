/*
 * Here the whole start is the measured work, so Prepare does nothing but return it. Each call
 * makes an empty profile folder, builds a host on it, runs frames until a level is active, and
 * cleans up.
 */
using Dazidiro.App;
using Dazidiro.Common;
using Dazidiro.Engine.Hosting;
using Dazidiro.Engine.Storage;
using Dazidiro.Engine.Time;
using Dazidiro.Frame;
using Dazidiro.Testing;

namespace Dazidiro.Benchmarks;

/// <summary>From nothing to the first junkyard, all contexts and the level built, without a window and its loading screen.</summary>
sealed class StartBenchmark : Benchmark
{
    public override string Name => "Start: a new player's junkyard";

    public override Action Prepare() => () =>
    {
        var profile = Directory.CreateTempSubdirectory("dazidiro-");
        using (var host = new GameHost(new ProfileFolder(profile.FullName), new HandTurnedTime(PlayedGame.FirstMorning), binder =>
        {
            binder.Instance(new UnattendedSession());
            binder.Install(new TestService());
            binder.Install<ProjectInstaller>();
        }))
        {
            var scenes = host.Project.Resolve<ISceneManagementService>();
            while (scenes.ActiveLevel.Value == LevelId.None) host.Loop.Run(FrameLoop.LengthOf(1));
        }
        // Only after the host is disposed, as it may still use the folder until then.
        profile.Delete(recursive: true);
    };
}
