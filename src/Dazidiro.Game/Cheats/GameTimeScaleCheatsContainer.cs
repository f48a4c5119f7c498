using System.ComponentModel;
using System.ComponentModel.DataAnnotations;
using Dazidiro.Engine.Time;

namespace Dazidiro.Cheats;

[Category("Time Scale")]
public sealed class GameTimeScaleCheatsContainer : ICheatContainer
{
    const float Hurry = 10;

    readonly GameClock clock;
    readonly IRealTimeTimeProvider realTime;
    readonly IUnscaledTimeProvider wakingTime;
    readonly IScaledTimeProvider scaledTime;
    readonly IVirtualGameTimeProvider junkyardTime;
    readonly ISyncedCountdownTimer ahead;

    public GameTimeScaleCheatsContainer(
        GameClock clock, IRealTimeTimeProvider realTime, IUnscaledTimeProvider wakingTime, IScaledTimeProvider scaledTime,
        IVirtualGameTimeProvider junkyardTime, IDispatcher dispatcher, IDisposer disposer)
    {
        (this.clock, this.realTime, this.wakingTime, this.scaledTime, this.junkyardTime) = (clock, realTime, wakingTime, scaledTime, junkyardTime);
        ahead = new SyncedCountdownTimer(MainThread.Scheduler, dispatcher, disposer, new EngineScaledVirtualTimeProvider(dispatcher, clock));
        ahead.IsRunning.IfSwitchedToFalse().SubscribeBlind(() => clock.TimeScale = 1).AddTo(disposer);
        disposer.OnDisposal(() =>
        {
            if (ahead.IsRunning.Value) clock.TimeScale = 1; // else the next game would hurry for ever
        });
    }

    /// <summary>Takes effect with <see cref="SetScale"/>.</summary>
    [Sort(5), Range(0, 1000)] public float TimeScale { get; set; } = 1;

    [Sort(0)] public void x1() => Run(1);
    [Sort(1)] public void x2() => Run(2);
    [Sort(2)] public void x3() => Run(3);
    [Sort(3)] public void x5() => Run(5);
    [Sort(4)] public void x10() => Run(10);
    [Sort(6)] public void SetScale() => Run(TimeScale);

    [Sort(7), Range(1, 240)] public int MinutesAhead { get; set; } = 10;

    /// <summary>The game hurries until so much of its time has passed, and then goes on as usual.</summary>
    [Sort(8)]
    public void RunAhead()
    {
        clock.TimeScale = Math.Max(Hurry, clock.TimeScale);
        ahead.StartFromNow(TimeUtils.MinutesToSeconds(MinutesAhead));
    }

    [Sort(9)]
    public string StillAhead => ahead.IsRunning.Value ? $"{ahead.SecondsLeft.Value:0} of {ahead.TotalDurationSeconds:0} s" : "nothing";

    /// <summary>How much time it was with the window open, for the game, and for the junkyards, which stand still now and then.</summary>
    [Sort(10)]
    public string SinceStart => $"{realTime.Time:0} s; awake {wakingTime.Time:0} s, game {scaledTime.Time:0} s, junkyards {junkyardTime.Time:0} s"
        + (junkyardTime.IsPaused.Value ? ", standing still" : "");

    void Run(float scale)
    {
        ahead.Cancel();
        clock.TimeScale = scale;
    }
}
