namespace Dazidiro.Savegames;

/// <summary>Has savegames written aside from the main thread, one after the other. Of those that wait only the latest is written.</summary>
public sealed class AsyncLocalSavegameFileWriter(LocalSavegameFileWriter files, RivuletDispatcher dispatcher, ISavegameLogger logger)
    : ISavegameFileWriter, IDisposable
{
    readonly ReactiveProperty<bool> isFailing = new(false);
    readonly Target primary = new("the savegame", files.WriteSavegame), backup = new("its backup", files.WriteBackup);

    /// <summary>The last attempt to write the savegame did not succeed; the next one comes with the next save.</summary>
    public IReadOnlyReactiveProperty<bool> IsFailing => isFailing;

    public void WriteSavegame(Func<string> text) => Write(primary, text);
    public void WriteBackup(Func<string> text) => Write(backup, text);

    /// <summary>Waits until everything handed over is on the disk.</summary>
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
        if (Interlocked.Exchange(ref target.Next, null) is not { } text) return;
        try
        {
            target.Write(text);
            Report(target, hasFailed: false);
        }
        catch (Exception e)
        {
            logger.Error("Could not write {0}", e, target.Name);
            Report(target, hasFailed: true);
        }
    }

    /// <summary>Of the savegame itself: without a new backup nothing is lost.</summary>
    void Report(Target target, bool hasFailed)
    {
        if (target == primary) dispatcher.Post(() => isFailing.Value = hasFailed);
    }

    sealed class Target(string name, Action<Func<string>> write)
    {
        public string Name => name;
        public Action<Func<string>> Write => write;
        public Func<string>? Next;
        public Task Writing = Task.CompletedTask;
    }
}
