using System.ComponentModel;
using System.ComponentModel.DataAnnotations;
using Dazidiro.Engine.Time;

namespace Dazidiro.Cheats;

[Category("Time Scale")]
public sealed class GameTimeScaleCheatsContainer(
    GameClock clock, IRealTimeTimeProvider realTime, IScaledTimeProvider scaledTime, IVirtualGameTimeProvider junkyardTime) : ICheatContainer
{
    /// <summary>Takes effect with <see cref="SetScale"/>.</summary>
    [Sort(5), Range(0, 1000)] public float TimeScale { get; set; } = 1;

    [Sort(0)] public void x1() => clock.TimeScale = 1;
    [Sort(1)] public void x2() => clock.TimeScale = 2;
    [Sort(2)] public void x3() => clock.TimeScale = 3;
    [Sort(3)] public void x5() => clock.TimeScale = 5;
    [Sort(4)] public void x10() => clock.TimeScale = 10;
    [Sort(6)] public void SetScale() => clock.TimeScale = TimeScale;

    /// <summary>How much time it was for the game, and for the junkyards, which stand still now and then.</summary>
    [Sort(7)]
    public string SinceStart => $"{realTime.Time:0} s; game {scaledTime.Time:0} s, junkyards {junkyardTime.Time:0} s"
        + (junkyardTime.IsPaused.Value ? ", standing still" : "");
}
