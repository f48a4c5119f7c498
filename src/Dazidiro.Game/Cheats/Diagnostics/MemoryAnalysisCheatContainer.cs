using System.ComponentModel;
using System.Globalization;
using System.Runtime;
using Dazidiro.Engine.Assets;
using Dazidiro.Engine.Storage;

namespace Dazidiro.Cheats;

[Category("Memory Analysis")]
public sealed class MemoryAnalysisCheatContainer(ProfileFolder profile, ILogger logger, IQuorrelSpriteAtlasManager? atlases = null) : ICheatContainer
{
    public string InUse => $"{InMegabytes(GC.GetTotalMemory(forceFullCollection: false))} MB";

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

    /// <summary>Into the folder "Reports" of the profile.</summary>
    public void ReportLifecycles()
    {
        var path = Path.Combine(Directory.CreateDirectory(profile.File("Reports")).FullName, "Lifecycles.txt");
        var report = CustomLifecycleDebug.GetReport();
        File.WriteAllText(path, report);
        logger.Log(LogLevel.Information, $"{path}\n{report.Split('\n')[0]}");
    }

    static string InMegabytes(long bytes) => (bytes / 1048576f).ToString("0.0", CultureInfo.InvariantCulture);
}
