using System.Globalization;
using Dazidiro.Engine.Storage;
using Dazidiro.Engine.Time;

namespace Dazidiro.Analytics;

/// <summary>
/// One file for each time that the game failed, with what its log said last. They lie in the profile and stay there, the
/// ten youngest of them.
/// </summary>
public sealed class CrashRecords(ProfileFolder profile, Discretion discretion, GameClock clock)
{
    public const string FolderName = "crashes";
    public const int MostRecords = 10, LogLines = 200;

    readonly string folder = profile.File(FolderName);

    /// <summary>What the latest session has logged so far, an entry of several lines counting as several.</summary>
    public IReadOnlyList<string> ReadLog()
    {
        var lines = new Queue<string>();
        foreach (var name in new[] { "log.1.txt", "log.txt" })
        {
            if (!File.Exists(profile.File(name))) continue;
            foreach (var line in EventBatchCacheFile.ReadLines(profile.File(name)))
            {
                if (line == RollingLogFile.SessionMark) lines.Clear();
                else lines.Enqueue(line);
                if (lines.Count > LogLines) lines.Dequeue();
            }
        }
        return [.. lines];
    }

    /// <returns>Path of the new file.</returns>
    public string Write(string whatHappened, string facts, IReadOnlyList<string> log)
    {
        Directory.CreateDirectory(folder);
        var time = clock.UtcNow.ToString("yyyy-MM-dd HH.mm.ss", CultureInfo.InvariantCulture);
        var path = Path.Combine(folder, time + ".txt");
        for (var copy = 2; File.Exists(path); copy++) path = Path.Combine(folder, $"{time} ({copy}).txt");
        File.WriteAllText(path, discretion.Clean($"""
            {whatHappened}

            {facts}

            The last lines of the log:
            {log.ToMultiLineString()}

            """));
        foreach (var old in Directory.GetFiles(folder, "*.txt").OrderDescending(StringComparer.Ordinal).Skip(MostRecords)) File.Delete(old);
        return path;
    }
}
