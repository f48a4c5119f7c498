using System.Text;

namespace Dazidiro.Savegames;

/// <summary>Held by whoever reads or writes the savegame files.</summary>
public sealed class SavegameAccessLock;

/// <summary>Writes on the spot. A kill at any moment leaves the old file or the new one, whole.</summary>
public sealed class LocalSavegameFileWriter(ISavegamePathProvider paths, SavegameAccessLock accessLock) : ISavegameFileWriter
{
    /// <exception cref="IOException">The old file stays.</exception>
    public void WriteSavegame(Func<string> text) => Write(paths.GetCompleteInternalPath(), text);

    /// <inheritdoc cref="WriteSavegame"/>
    public void WriteBackup(Func<string> text) => Write(paths.GetCompleteBackupPath(), text);

    void Write(string path, Func<string> text)
    {
        lock (accessLock)
        {
            Directory.CreateDirectory(paths.GetDirectoryPath());
            SafeFile.Write(path, Encoding.UTF8.GetBytes(text()));
        }
    }
}
