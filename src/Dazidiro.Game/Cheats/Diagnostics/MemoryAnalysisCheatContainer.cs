using System.ComponentModel;
using System.Globalization;
using System.Runtime;

namespace Dazidiro.Cheats;

[Category("Memory Analysis")]
public sealed class MemoryAnalysisCheatContainer(ILogger logger) : ICheatContainer
{
    public string InUse => $"{InMegabytes(GC.GetTotalMemory(forceFullCollection: false))} MB";

    [DisplayName("Force GC")]
    public void ForceGC()
    {
        logger.Log(LogLevel.Information, $"Total memory to collect {InMegabytes(GC.GetTotalMemory(forceFullCollection: true))} MB.");
        GC.Collect();
    }

    /// <summary>Gives back what nobody holds any more, with the room between what stays.</summary>
    [DisplayName("Unload Unused Resources")]
    public void UnloadUnusedResources()
    {
        GCSettings.LargeObjectHeapCompactionMode = GCLargeObjectHeapCompactionMode.CompactOnce;
        GC.Collect();
        GC.WaitForPendingFinalizers();
        logger.Log(LogLevel.Information, "UnloadUnusedAssets operation finished!");
    }

    static string InMegabytes(long bytes) => (bytes / 1048576f).ToString("0.0", CultureInfo.InvariantCulture);
}
