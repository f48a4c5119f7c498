using System.Globalization;

namespace Dazidiro.Savegames;

/// <summary>Savegame files that the game is about to write over, but that somebody may mend or want one day.</summary>
public interface ISavegameArchive
{
    /// <param name="path">Of the file. It stays.</param>
    /// <param name="why">A word for the copy's name.</param>
    /// <param name="note">Lies beside it, for whoever mends it.</param>
    void KeepCopy(string path, string why, string? note = null);

    /// <summary>Takes the savegame and its backup out of the way, for a new game.</summary>
    void SetAside();
}

public sealed class SavegameArchive(ISavegamePathProvider paths, SavegameAccessLock accessLock, Discretion discretion, ISavegameLogger logger)
    : ISavegameArchive
{
    const string Spoiled = "broken";

    public void KeepCopy(string path, string why, string? note = null) => Try(path, () =>
    {
        var copy = NameFor(path, why);
        if (File.Exists(copy)) return;
        File.Copy(path, copy);
        if (note is not null) File.WriteAllText(Path.ChangeExtension(copy, ".txt"), discretion.Clean(note));
    });

    public void SetAside()
    {
        foreach (var path in new[] { paths.GetCompleteInternalPath(), paths.GetCompleteBackupPath() })
            Try(path, () => File.Move(path, NameFor(path, Spoiled), overwrite: true)); // at most its own copy
    }

    void Try(string path, Action action)
    {
        try
        {
            lock (accessLock)
                if (File.Exists(path)) action();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            logger.Error("Could not keep a copy of {0}", e, Path.GetFileName(path));
        }
    }

    /// <summary>The date is that of the file, so each is kept once.</summary>
    static string NameFor(string path, string why) => Path.ChangeExtension(
        path, $".{why}-{File.GetLastWriteTimeUtc(path).ToString("yyyyMMdd-HHmmss", CultureInfo.InvariantCulture)}.json");
}
