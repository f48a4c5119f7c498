/*
 * Builds a bare host without the game's own services, fills it with tickable services and moving
 * nodes, and measures one pass of its loop per call. The ticks are empty, so what remains is
 * mostly the cost of calling them.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Hosting;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Storage;
using Dazidiro.Engine.Time;
using Dazidiro.Foundation;

namespace Dazidiro.Benchmarks;

/// <summary>What the frame loop itself costs, with as many things on it as a late game has.</summary>
sealed class FrameBenchmark : Benchmark
{
    public override string Name => "Frame: 100 ticking services, 300 moving nodes";

    public override Action Prepare()
    {
        var profile = Directory.CreateTempSubdirectory("dazidiro-");
        var host = new GameHost(new ProfileFolder(profile.FullName), new HandTurnedTime(DateTimeOffset.UnixEpoch), binder =>
        {
            for (var i = 0; i < 100; i++) binder.Bind<Service>();
        });
        // The host needs a profile folder to be built with; the measured frames run after it is
        // gone.
        profile.Delete(recursive: true);
        var root = host.Project.Resolve<Scene>().Root;
        for (var i = 0; i < 300; i++) root.Add(new SceneNode("Truck")).Add(new Moving());
        MainThread.EveryUpdate.Subscribe(_ => { });
        var frame = FrameLoop.LengthOf(1);
        return () => host.Loop.Run(frame);
    }

    sealed class Service : ITickable, ILateTickable
    {
        public void Tick() { }
        public void LateTick() { }
    }

    sealed class Moving : Component
    {
        /// <summary>
        /// Changes the position at every fixed update, so that no node stands still and its
        /// transform has to be brought up to date.
        /// </summary>
        protected override void OnFixedUpdate() => Node.LocalPosition += System.Numerics.Vector3.UnitX;
    }
}
