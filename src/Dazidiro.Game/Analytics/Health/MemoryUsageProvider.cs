namespace Dazidiro.Analytics;

/// <summary>In whole millions of bytes.</summary>
public static class MemoryUsageProvider
{
    const int Megabyte = 1_000_000;

    public static long GetRamUsageMb() => GC.GetTotalMemory(forceFullCollection: false) / Megabyte;

    /// <summary>What the program itself has taken from the system for its objects.</summary>
    public static long GetTotalAllocatedMemoryMb() => GC.GetGCMemoryInfo().TotalCommittedBytes / Megabyte;

    /// <summary>The whole process, drawing included.</summary>
    public static long GetTotalReservedMemoryMb() => Environment.WorkingSet / Megabyte;
}
