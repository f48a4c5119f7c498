using System.ComponentModel;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Analytics;

/// <summary>Lets the game fail in every way, to see what is left of it: a record in the folder "crashes" of the profile.</summary>
[Category("CrashReporting")]
public sealed class CrashReportingCheatContainer(ITelemetryKit kit, ILogger logger) : ICheatContainer
{
    [Sort(10)] public void ThrowException() => throw Failure(nameof(ThrowException));
    [Sort(11)] public void LogError() => logger.Error("CHEAT Error", Failure(nameof(LogError)));
    [Sort(11)] public void LogErrorAlternative() => logger.Log(LogLevel.Error, "CHEAT Error", Failure(nameof(LogErrorAlternative)));
    [Sort(12)] public void CrashReportingLogException() => kit.Record(Failure(nameof(CrashReportingLogException)));

    /// <summary>By way of the log, as everything that stands in a record.</summary>
    [Sort(13)] public void CrashReportingLog() => logger.Log(LogLevel.Warning, "TEST CrashReportingLog via CHEAT");

    [Sort(20)] public void InfiniteLoop() => throw new InvalidOperationException("Test exception - Infinite Loop");

    /// <summary>Asks for more memory than there is; none of it is touched.</summary>
    [Sort(21)]
    public void StackOverflowWhileTrueAllocation()
    {
        for (var held = new List<byte[]>(); ;) held.Add(GC.AllocateUninitializedArray<byte>(Array.MaxLength));
    }

    /// <summary>Ends the game, as do the next two.</summary>
    [Sort(22)] public void StackOverflowRecursive() => GoDeeper(0);

    [Sort(23)] public void StackOverflowWhileTrue() => Environment.FailFast($"TEST crash via CHEAT: {nameof(StackOverflowWhileTrue)}");
    [Sort(24)] public void ForeCrash() => Environment.FailFast($"TEST crash via CHEAT: {nameof(ForeCrash)}");

    [Sort(24)]
    public void TweenUpdateError()
    {
        var hasFailed = false;
        Change.Run(0d, 100, 1, value =>
        {
            if (value < 99 || hasFailed) return;
            hasFailed = true;
            throw new ArgumentException("This is a cheat exception raised inside the tweening library");
        });
    }

    static InvalidOperationException Failure(string cheat) => new("TEST Exception via CHEAT: " + cheat);

    static int GoDeeper(int depth) => GoDeeper(depth + 1) + depth;
}
