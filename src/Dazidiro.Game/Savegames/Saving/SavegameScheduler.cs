using System.Reactive;
using System.Reactive.Linq;
using System.Reactive.Subjects;

namespace Dazidiro.Savegames;

/// <summary>Saves by itself: on timers, when the game leaves the screen and when it ends.</summary>
public interface ISavegameScheduler
{
    /// <summary>The last moment to write something into the savegame before it is saved.</summary>
    IObservable<Unit> OnBeforeSaving { get; }

    /// <summary>Also while saving is suspended.</summary>
    void SaveAll();

    /// <summary>Writes the file now, for what would be missed if the game ended before the next timer. Not while saving is suspended.</summary>
    void SaveFile();
    void Suspend();

    /// <summary>Saves at once.</summary>
    void Resume();
}

public interface ISavegameReplacerService<in T>
{
    /// <summary>Saves this one from now on. When this returns, it is on the disk.</summary>
    void ReplaceSavegame(ISavegame<T> savegame);
}

public sealed class SavegameScheduler<T> : ISavegameScheduler, ISavegameReplacerService<T>
{
    readonly IReadOnlyList<ISavegameSaver> savers;
    readonly AsyncLocalSavegameFileWriter writer;
    readonly ISavegameLogger logger;
    readonly Subject<Unit> onBeforeSaving = new();
    ISavegame<T> savegame;
    bool isEnabled = true;

    public SavegameScheduler(
        IReadOnlyList<ISavegameSaver> savers, ISavegame<T> savegame, AsyncLocalSavegameFileWriter writer, ISavegameLogger logger, IDispatcher dispatcher,
        IDisposer disposer)
    {
        this.savers = savers;
        this.savegame = savegame;
        this.writer = writer;
        this.logger = logger;

        dispatcher.OnAppPauseEnter().Where(_ => isEnabled).Subscribe(_ => SaveAll()).AddTo(disposer);
        dispatcher.OnAppQuit().Where(_ => isEnabled).Subscribe(_ => SaveAll()).AddTo(disposer);
        dispatcher.OnAppQuit().Subscribe(_ => writer.Finish()).AddTo(disposer);
        foreach (var saver in savers)
            Observable.Timer(saver.DueTime, saver.Interval, MainThread.UnscaledScheduler).Where(_ => isEnabled).Subscribe(_ => Save([saver])).AddTo(disposer);
    }

    public IObservable<Unit> OnBeforeSaving => onBeforeSaving;

    public void SaveAll() => Save(savers);

    public void SaveFile()
    {
        if (isEnabled) Save(savers.OfType<LocalSaver>());
    }

    public void Suspend() => isEnabled = false;

    public void Resume()
    {
        isEnabled = true;
        SaveAll();
    }

    public void ReplaceSavegame(ISavegame<T> savegame)
    {
        this.savegame = savegame;
        SaveAll();
        writer.Finish();
    }

    // One place that fails must not cost the player the others.
    void Save(IEnumerable<ISavegameSaver> savers)
    {
        Try(() => onBeforeSaving.OnNext(Unit.Default), "Could not bring the savegame up to date");
        foreach (var saver in savers) Try(() => saver.Save(savegame), $"{saver.GetType().Name} failed");
    }

    void Try(Action action, string failure)
    {
        try
        {
            action();
        }
        catch (Exception e)
        {
            logger.Error(failure, e);
        }
    }
}
