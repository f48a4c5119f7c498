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

    /// <summary>What would come of that; nobody is told.</summary>
    IPromise<Savegame, ILoadError> Read(string savegameText);

    /// <summary>Whether that is a savegame.</summary>
    bool CanLoad(string savegameText);
}

public sealed class SavegameLoaderService(
    ISavegameLoader loader, [Id(LoadingContext.Local)] ISavegameFetcher localFetcher, [Id(LoadingContext.Backup)] ISavegameFetcher backupFetcher,
    ITextSavegameFetcher textFetcher, ISavegameFactory factory, ISavegameHardResetService hardResets, ISavegamePathProvider paths, ISavegameArchive archive,
    ISavegameLoadingErrorPanelTrigger errorPanel, IPlayerPrefs playerPrefs, ISavegameLogger logger,
    ICloudSaveService? cloudSave = null) : ISavegameLoaderService
{
    readonly Subject<Unit> onLoaded = new();

    public IObservable<Unit> OnLoaded => onLoaded;

    bool HasSavegameEverExisted => !string.IsNullOrWhiteSpace(playerPrefs.SavegameId);

    public Savegame CreateNew()
    {
        cloudSave?.ResetStateOnNewSavegameCreated();
        return factory.CreateNew();
    }

    public IPromise<Savegame, ILoadError> LoadLocal() => LoadFile(localFetcher, paths.GetCompleteInternalPath(), "Primary-Savegame")
        .TryToCatch(LoadBackup)
        .Then(_ => onLoaded.OnNext(Unit.Default), errorPanel.OpenErrorPanel);

    public IPromise<Savegame, ILoadError> LoadFromText(string savegameText) => Read(savegameText)
        .TryToCatch(hardResets.TryCatchHardResetError)
        .Handle(error =>
        {
            Log(error, "Text-Savegame");
            errorPanel.OpenErrorPanel(error);
        });

    public IPromise<Savegame, ILoadError> Read(string savegameText) => Create(loader.LoadSavegame(textFetcher, savegameText));

    public bool CanLoad(string savegameText)
    {
        var canLoad = false;
        Read(savegameText).Then(_ => canLoad = true, Do.Nothing);
        return canLoad;
    }

    IPromise<Savegame, ILoadError> LoadBackup(ILoadError primaryError)
    {
        // A file from a newer game waits for that game: the backup would soon be written over it.
        if (primaryError.Reason == LoadErrorReason.SavegameVersionTooHigh) return Promise.Reject<Savegame, ILoadError>(primaryError);

        return LoadFile(backupFetcher, paths.GetCompleteBackupPath(), "Backup-Savegame")
            .TryToCatch(backupError => !IsNoFile(backupError) ? Promise.Reject<Savegame, ILoadError>(backupError)
                : !IsNoFile(primaryError) ? Promise.Reject<Savegame, ILoadError>(primaryError) // the player decides whether he begins anew
                : Promise.Resolve<Savegame, ILoadError>(CreateNew()))
            .TryToCatch(hardResets.TryCatchHardResetError);
    }

    IPromise<Savegame, ILoadError> LoadFile(ISavegameFetcher fetcher, string path, string name) =>
        Create(loader.LoadSavegame(fetcher).Then(KeepOld(path))).Handle(error =>
    {
        Log(error, name);
        if (error.Reason is not (LoadErrorReason.NoFile or LoadErrorReason.EmptyJsonString
            or LoadErrorReason.SavegameVersionTooHigh or LoadErrorReason.Unknown)) archive.KeepCopy(path, "broken", error.Text);
    });

    /// <summary>A migration may turn out to be wrong, or to have been the wrong one.</summary>
    Action<SavegameJsonObject> KeepOld(string path) => savegame =>
    {
        if (savegame.StoredVersion < savegame.Version) archive.KeepCopy(path, $"version{savegame.StoredVersion}");
    };

    IPromise<Savegame, ILoadError> Create(IPromise<SavegameJsonObject, ILoadError> loaded) => loaded.ThenContinueWith(factory.Create);

    /// <summary>An empty file is a spoiled one: the game never writes such.</summary>
    static bool IsNoFile(ILoadError error) => error.Reason == LoadErrorReason.NoFile;

    // The savegame is the player's own, and the log may travel.
    void Log(ILoadError error, string name)
    {
        if (error.Reason == LoadErrorReason.NoFile && !HasSavegameEverExisted) return;
        logger.Error("{0} cannot be used: {1}, {2} characters", name, error.Reason, error.Data.Length);
    }
}
