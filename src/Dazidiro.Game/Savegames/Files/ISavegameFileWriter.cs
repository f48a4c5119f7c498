namespace Dazidiro.Savegames;

public interface ISavegameFileWriter
{
    /// <param name="text">Finishes the text of the file.</param>
    void WriteSavegame(Func<string> text);

    /// <inheritdoc cref="WriteSavegame"/>
    void WriteBackup(Func<string> text);
}
