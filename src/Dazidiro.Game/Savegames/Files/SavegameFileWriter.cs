using System.Text;

namespace Dazidiro.Savegames;

/// <summary>Writes savegames aside from the main thread, one after the other.</summary>
public interface ISavegameFileWriter
{
    /// <summary>The last attempt to write the savegame did not succeed; the next one comes with the next save.</summary>
    IReadOnlyReactiveProperty<bool> IsFailing { get; }

    /// <param name="text">Finishes the text of the file, on another thread.</param>
    void WriteSavegame(Func<string> text);

    /// <inheritdoc cref="WriteSavegame"/>
    void WriteBackup(Func<string> text);

    /// <summary>Waits until everything handed over is on the disk.</summary>
    void Finish();
}

/// <summary>Held by whoever reads or writes the savegame files.</summary>
public sealed class SavegameAccessLock;

/// <summary>A kill at any moment leaves the old file or the new one, whole. Of writes that wait only the latest is done.</summary>
public sealed class AsyncLocalSavegameFileWriter(ISavegameLogger logger, ISavegamePathProvider paths, SavegameAccessLock accessLock)
    : ISavegameFileWriter, IDisposable
{
    readonly ReactiveProperty<bool> isFailing = new(false);
    readonly Target primary = new(paths.GetCompleteInternalPath()), backup = new(paths.GetCompleteBackupPath());

    public IReadOnlyReactiveProperty<bool> IsFailing => isFailing;

    public void WriteSavegame(Func<string> text) => Write(primary, text);
    public void WriteBackup(Func<string> text) => Write(backup, text);

    public void Finish() => Task.WaitAll(primary.Writing, backup.Writing);

    /// <summary>What ends with the game may have saved once more.</summary>
    public void Dispose() => Finish();

    void Write(Target target, Func<string> text)
    {
        target.Next = text;
        if (target.Writing.IsCompleted) target.Writing = Task.Run(() => WriteWaiting(target));
        else target.Writing = target.Writing.ContinueWith(_ => WriteWaiting(target), TaskScheduler.Default);
    }

    void WriteWaiting(Target target)
    {
        lock (accessLock)
        {
            if (Interlocked.Exchange(ref target.Next, null) is not { } text) return;
            try
            {
                Directory.CreateDirectory(paths.GetDirectoryPath());
                SafeFile.Write(target.Path, Encoding.UTF8.GetBytes(text()));
                Report(target, hasFailed: false);
            }
            catch (Exception e)
            {
                logger.Error("Could not write {0}", e, Path.GetFileName(target.Path));
                Report(target, hasFailed: true);
            }
        }
    }

    /// <summary>Of the savegame itself: without a new backup nothing is lost.</summary>
    void Report(Target target, bool hasFailed)
    {
        if (target == primary) MainThread.Post(_ => isFailing.Value = hasFailed);
    }

    sealed class Target(string path)
    {
        public string Path => path;
        public Func<string>? Next;
        public Task Writing = Task.CompletedTask;
    }
}
