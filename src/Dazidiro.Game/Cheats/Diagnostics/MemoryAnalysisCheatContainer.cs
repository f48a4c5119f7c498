using System.ComponentModel;
using System.Globalization;
using System.Runtime;
using Dazidiro.App;
using Dazidiro.Engine.Assets;

namespace Dazidiro.Cheats;

[Category("Memory Analysis")]
public sealed class MemoryAnalysisCheatContainer(
    DebugIO files, SceneManager scenes, ILogger logger, IQuorrelSpriteAtlasManager? atlases = null) : ICheatContainer
{
    public string InUse => $"{InMegabytes(GC.GetTotalMemory(forceFullCollection: false))} MB";

    /// <summary>How much ends with each part of the game. What is more after each visit to a level is never let go.</summary>
    public string Scopes => scenes.Innermost.Resolve<IReadOnlyList<Disposer>>().Select(scope => $"{scope.Type.ToColoredDisposerName()} {scope.Count}").Join();

    [DisplayName("Force GC")]
    public void ForceGC()
    {
        logger.Log(LogLevel.Information, $"Total memory to collect {InMegabytes(GC.GetTotalMemory(forceFullCollection: true))} MB.");
        GC.Collect();
    }

    /// <summary>Gives back what nobody holds any more, with the room between what stays, and pictures that nobody sees.</summary>
    [DisplayName("Unload Unused Resources")]
    public void UnloadUnusedResources()
    {
        atlases?.ReleaseAllAtlases();
        GCSettings.LargeObjectHeapCompactionMode = GCLargeObjectHeapCompactionMode.CompactOnce;
        GC.Collect();
        GC.WaitForPendingFinalizers();
        logger.Log(LogLevel.Information, "UnloadUnusedAssets operation finished!");
    }

    /// <summary>Turn it on, go to the same place a few times, and see in the report which lifecycles only grow in number.</summary>
    public bool TrackLifecycles { get => CustomLifecycleDebug.IsTracking; set => CustomLifecycleDebug.IsTracking = value; }

    /// <summary>Into the folder "Reports" of the profile, each below the one before, to be compared.</summary>
    public void ReportLifecycles()
    {
        var report = CustomLifecycleDebug.GetReport();
        files.AppendToFile(report + "\n\n", "Lifecycles.txt");
        logger.Log(LogLevel.Information, report.Split('\n')[0]);
    }

    static string InMegabytes(long bytes) => (bytes / 1048576f).ToString("0.0", CultureInfo.InvariantCulture);
}
