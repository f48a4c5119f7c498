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
    readonly IReadOnlyList<ISavegameSaver> _savers;
    readonly ISavegameFileWriter _writer;
    readonly ISavegameLogger _logger;
    readonly Subject<Unit> _onBeforeSaving = new();
    ISavegame<T> _savegame;
    bool _isEnabled = true;

    public SavegameScheduler(
        IReadOnlyList<ISavegameSaver> savers, ISavegame<T> savegame, ISavegameFileWriter writer, ISavegameLogger logger, IDispatcher dispatcher, IDisposer disposer)
    {
        _savers = savers;
        _savegame = savegame;
        _writer = writer;
        _logger = logger;

        dispatcher.OnAppPauseEnter().Where(_ => _isEnabled).Subscribe(_ => SaveAll()).AddTo(disposer);
        dispatcher.OnAppQuit().Where(_ => _isEnabled).Subscribe(_ => SaveAll()).AddTo(disposer);
        dispatcher.OnAppQuit().Subscribe(_ => _writer.Finish()).AddTo(disposer);
        foreach (var saver in savers)
            Observable.Timer(saver.DueTime, saver.Interval, MainThread.UnscaledScheduler).Where(_ => _isEnabled).Subscribe(_ => Save([saver])).AddTo(disposer);
    }

    public IObservable<Unit> OnBeforeSaving => _onBeforeSaving;

    public void SaveAll() => Save(_savers);

    public void Suspend() => _isEnabled = false;

    public void Resume()
    {
        _isEnabled = true;
        SaveAll();
    }

    public void ReplaceSavegame(ISavegame<T> savegame)
    {
        _savegame = savegame;
        SaveAll();
        _writer.Finish();
    }

    // One place that fails must not cost the player the others.
    void Save(IEnumerable<ISavegameSaver> savers)
    {
        Try(() => _onBeforeSaving.OnNext(Unit.Default), "Could not bring the savegame up to date");
        foreach (var saver in savers) Try(() => saver.Save(_savegame), $"{saver.GetType().Name} failed");
    }

    void Try(Action action, string failure)
    {
        try
        {
            action();
        }
        catch (Exception e)
        {
            _logger.Error(failure, e);
        }
    }
}
