/*
 * Three measurements of the same stat system: settling from scratch, one upgrade, and a run with
 * nothing to do. They share a way to open the junkyard, which raises every station to level 20,
 * registers the listeners and settles, so that each starts with no changes pending.
 */
using Dazidiro.Balance;
using Dazidiro.Common;
using Dazidiro.Foundation;
using Dazidiro.Stats;

namespace Dazidiro.Benchmarks;

/// <summary>The stat engine in the largest junkyard, with a listener on every current value.</summary>
abstract class StatEngineBenchmark : Benchmark
{
    protected static JunkyardEconomy OpenLargestJunkyard()
    {
        var economy = new JunkyardEconomy(StageId.Stage_4, 340, new SilentLogger());
        foreach (var (type, id) in economy.Stations) economy.SetLevel(type, id, 20);
        _ = economy.CashPerSecond;
        var listeners = economy.Resolve<IStatListenerRegistry>();
        // Copied to an array first, so that registering a listener can't disturb the enumeration.
        foreach (var statId in economy.Resolve<IStatRegistry>().AllStats.Keys.Where(id => id.StatCategory == StatCategories.Shared.Current).ToArray())
            listeners.RegisterListener(statId);
        economy.Resolve<StatSystem>().RunUntilSettled();
        return economy;
    }

    sealed class SilentLogger : ILogger
    {
        public void Log(LogLevel level, string message, Exception? e, object?[]? values, string? stackTrace) { }
    }
}

sealed class SettlingBenchmark : StatEngineBenchmark
{
    public override string Name => "Stats: a junkyard settles after loading";

    public override Action Prepare()
    {
        var economy = OpenLargestJunkyard();
        var (system, stats) = (economy.Resolve<StatSystem>(), economy.Resolve<IStatRegistry>());
        // Taken once before the first reset; the loop below writes to the same registry and so
        // can't enumerate it directly.
        var all = stats.AllStats.Values.ToArray();
        var reset = economy.Resolve<IOrlicketResetModel>();
        return () =>
        {
            reset.Reset();
            foreach (var stat in all) stats.UpdateOrRegisterStat(stat.Id, stat.Value);
            system.RunUntilSettled();
        };
    }
}

sealed class UpgradeBenchmark : StatEngineBenchmark
{
    public override string Name => "Stats: one upgrade";

    public override Action Prepare()
    {
        var economy = OpenLargestJunkyard();
        var system = economy.Resolve<StatSystem>();
        var level = 20;
        return () =>
        {
            // Switches between 21 and 20, so that every call is a real change and the level
            // doesn't climb from sample to sample.
            economy.SetLevel(StationType.Recycle, 3, level = level == 20 ? 21 : 20);
            system.Run();
        };
    }
}

sealed class SteadyStatsBenchmark : StatEngineBenchmark
{
    public override string Name => "Stats: a frame without changes";

    /// <summary>
    /// The junkyard is opened once, when Prepare runs; the returned delegate is only Run on that
    /// system.
    /// </summary>
    public override Action Prepare() => OpenLargestJunkyard().Resolve<StatSystem>().Run;
}
