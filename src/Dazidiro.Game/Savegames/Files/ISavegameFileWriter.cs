namespace Dazidiro.Savegames;

public interface ISavegameFileWriter
{
    /// <param name="text">Finishes the text of the file.</param>
    void WriteSavegame(Func<string> text);

    /// <inheritdoc cref="WriteSavegame"/>
    void WriteBackup(Func<string> text);
}

/// <summary>Writes aside from the main thread, one file after the other.</summary>
public interface IAsyncSavegameFileWriter : ISavegameFileWriter
{
    /// <summary>The last attempt to write the savegame did not succeed; the next one comes with the next save.</summary>
    IReadOnlyReactiveProperty<bool> IsFailing { get; }

    /// <summary>Waits until everything handed over is on the disk.</summary>
    void Finish();
}
