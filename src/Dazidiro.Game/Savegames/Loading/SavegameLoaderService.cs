using System.Globalization;
using System.Reactive;
using System.Reactive.Subjects;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Savegames;

/// <summary>Finds the savegame to play with. Its promises are settled when it returns.</summary>
public interface ISavegameLoaderService
{
    IObservable<Unit> OnLoaded { get; }
    Savegame CreateNew();

    /// <summary>The savegame file, else its backup, else a new game. If there is none after all, the player has been told why.</summary>
    IPromise<Savegame, ILoadError> LoadLocal();

    /// <summary>A savegame from elsewhere. If the text is none, the player has been told.</summary>
    IPromise<Savegame, ILoadError> LoadFromText(string savegameText);

    /// <summary>Whether that would succeed; nobody is told.</summary>
    bool CanLoad(string savegameText);
}

public sealed class SavegameLoaderService(
    ISavegameLoader loader, [Id(LoadingContext.Local)] ISavegameFetcher localFetcher, [Id(LoadingContext.Backup)] ISavegameFetcher backupFetcher,
    ITextSavegameFetcher textFetcher, ISavegameFactory factory, ISavegameHardResetService hardResets, ISavegamePathProvider paths,
    ISavegameLoadingErrorPanelTrigger errorPanel, IPlayerPrefs playerPrefs, ISavegameLogger logger,
    IReadOnlyList<INewSavegameListener> listeners) : ISavegameLoaderService
{
    readonly Subject<Unit> onLoaded = new();

    public IObservable<Unit> OnLoaded => onLoaded;

    bool HasSavegameEverExisted => !string.IsNullOrWhiteSpace(playerPrefs.SavegameId);

    public Savegame CreateNew()
    {
        foreach (var listener in listeners) listener.OnNewSavegame();
        return factory.CreateNew();
    }

    public IPromise<Savegame, ILoadError> LoadLocal() => LoadFile(localFetcher, paths.GetCompleteInternalPath(), "Primary-Savegame")
        .TryToCatch(LoadBackup)
        .Then(_ => onLoaded.OnNext(Unit.Default), errorPanel.OpenErrorPanel);

    public IPromise<Savegame, ILoadError> LoadFromText(string savegameText) => Create(loader.LoadSavegame(textFetcher, savegameText))
        .TryToCatch(hardResets.TryCatchHardResetError)
        .Handle(error =>
        {
            Log(error, "Text-Savegame");
            errorPanel.OpenErrorPanel(error);
        });

    public bool CanLoad(string savegameText)
    {
        var canLoad = false;
        Create(loader.LoadSavegame(textFetcher, savegameText)).Then(_ => canLoad = true, Do.Nothing);
        return canLoad;
    }

    IPromise<Savegame, ILoadError> LoadBackup(ILoadError primaryError)
    {
        // A file from a newer game waits for that game: the backup would soon be written over it.
        if (primaryError.Reason == LoadErrorReason.SavegameVersionTooHigh) return Promise.Reject<Savegame, ILoadError>(primaryError);

        return LoadFile(backupFetcher, paths.GetCompleteBackupPath(), "Backup-Savegame")
            .TryToCatch(hardResets.TryCatchHardResetError)
            .TryToCatch(backupError => primaryError.Reason == LoadErrorReason.Unknown || !IsNoSavegame(backupError)
                ? Promise.Reject<Savegame, ILoadError>(backupError)
                : Promise.Resolve<Savegame, ILoadError>(CreateNew()));
    }

    IPromise<Savegame, ILoadError> LoadFile(ISavegameFetcher fetcher, string path, string name) => Create(loader.LoadSavegame(fetcher)).Handle(error =>
    {
        Log(error, name);
        if (error.Reason is not (LoadErrorReason.NoFile
            or LoadErrorReason.EmptyJsonString or LoadErrorReason.SavegameVersionTooHigh or LoadErrorReason.Unknown)) KeepCopy(path);
    });

    IPromise<Savegame, ILoadError> Create(IPromise<SavegameJsonObject, ILoadError> loaded) => loaded.ThenContinueWith(factory.Create);

    static bool IsNoSavegame(ILoadError error) =>
        error.Reason is LoadErrorReason.NoFile or LoadErrorReason.NoVersion or LoadErrorReason.EmptyJsonString;

    // The savegame is the player's own, and the log may travel.
    void Log(ILoadError error, string name)
    {
        if (error.Reason == LoadErrorReason.NoFile && !HasSavegameEverExisted) return;
        logger.Error("{0} cannot be used: {1}, {2} characters", name, error.Reason, error.Data.Length);
    }

    /// <summary>The next save replaces the file, but somebody may mend it one day. The date is that of the file, so each is kept once.</summary>
    void KeepCopy(string path)
    {
        try
        {
            var date = File.GetLastWriteTimeUtc(path).ToString("yyyyMMdd-HHmmss", CultureInfo.InvariantCulture);
            var copy = Path.ChangeExtension(path, $".broken-{date}.json");
            if (!File.Exists(copy)) File.Copy(path, copy);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            logger.Error("Could not keep a copy of {0}", e, Path.GetFileName(path));
        }
    }
}
