using System.Text;

namespace Dazidiro.Savegames;

/// <summary>Writes on the spot. A kill at any moment leaves the old file or the new one, whole.</summary>
public sealed class LocalSavegameFileWriter(ISavegamePathProvider paths) : ISavegameFileWriter
{
    /// <exception cref="IOException">The old file stays.</exception>
    public void WriteSavegame(Func<string> text) => Write(paths.GetCompleteInternalPath(), text);

    /// <inheritdoc cref="WriteSavegame"/>
    public void WriteBackup(Func<string> text) => Write(paths.GetCompleteBackupPath(), text);

    void Write(string path, Func<string> text)
    {
        Directory.CreateDirectory(paths.GetDirectoryPath());
        SafeFile.Write(path, Encoding.UTF8.GetBytes(text()));
    }
}
