using System.Globalization;
using System.Runtime.CompilerServices;
using Dazidiro.Engine.Storage;

namespace Dazidiro.Cheats;

/// <summary>Writes what the tools have found out into the folder "Reports" of the profile, and tells the log where it lies.</summary>
public sealed class DebugIO(ProfileFolder profile, ITimeService time, ILogger logger)
{
    /// <summary>A table by its name and the minute.</summary>
    public void WriteTable(string content, string title) =>
        WriteFile(content, string.Create(CultureInfo.InvariantCulture, $"{title} - {time.ClientNow:dd-MM-yyyy HH-mm}.csv"));

    /// <summary>In place of what the file had in it.</summary>
    public void WriteFile(string content, string fileName) => File.WriteAllText(PathOf(fileName), content);

    /// <summary>Below what the file has in it.</summary>
    public void AppendToFile(string content, string fileName) => File.AppendAllText(PathOf(fileName), content);

    string PathOf(string fileName, [CallerMemberName] string operation = "")
    {
        var path = Path.Combine(Directory.CreateDirectory(profile.File("Reports")).FullName, fileName);
        logger.Log(LogLevel.Information, $"[{operation}] {path}");
        return path;
    }
}
