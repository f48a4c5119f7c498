/*
 * Puts live properties over the savegame of one season, so that a change to a property is written
 * back to the savegame object it came from. SeasonPassPersistence composes the parts for meta
 * data, flags, tasks and progress; its Update passes a remote season to SeasonPassMetaPersistence,
 * where dates and offers are taken over. Id, Version, IsLocal, Theme and SeasonPassId are read
 * once and stay fixed as long as the object lives.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Remote;
using Dazidiro.Savegames;

namespace Dazidiro.Seasons;

/// <summary>What is saved of a season.</summary>
public interface ISeasonPassPersistence
{
    ISeasonPassMetaPersistence MetaPersistence { get; }
    IEventFlagPersistence FlagPersistence { get; }
    ISeasonPassTaskCollectionPersistence TaskCollectionPersistence { get; }
    ISeasonPassProgressPersistence ProgressPersistence { get; }

    /// <summary>Until the player has looked at it once.</summary>
    IReactiveProperty<bool> IsFirstEnterEvent { get; }

    /// <summary>Takes over what may still change about it.</summary>
    void Update(IRemoteEvent<SeasonPassAppearance> remoteSeason);
}

public sealed class SeasonPassPersistence : AbstractPersistence, ISeasonPassPersistence
{
    public SeasonPassPersistence(SeasonPassSavegame savegame, CustomFactory factory, IDisposer disposer) : base(disposer)
    {
        // Tasks and progress are both built with this number, so a later change to it would not
        // reach them.
        var seasonPassId = savegame.MetaSavegame.SeasonPassId;
        MetaPersistence = factory.Create<SeasonPassMetaPersistence>(savegame.MetaSavegame);
        FlagPersistence = new EventFlagPersistence(savegame.FlagsSavegame, Disposer);
        TaskCollectionPersistence = factory.Create<SeasonPassTaskCollectionPersistence>(seasonPassId, savegame.TaskCollectionSavegame);
        ProgressPersistence = factory.Create<SeasonPassProgressPersistence>(seasonPassId, savegame.ProgressSavegame);
        // Starts from the saved value, and the callback writes a new one back.
        IsFirstEnterEvent = CreateSyncedProperty(savegame.FirstTimeEnterEvent, value => savegame.FirstTimeEnterEvent = value);
    }

    public ISeasonPassMetaPersistence MetaPersistence { get; }
    public IEventFlagPersistence FlagPersistence { get; }
    public ISeasonPassTaskCollectionPersistence TaskCollectionPersistence { get; }
    public ISeasonPassProgressPersistence ProgressPersistence { get; }
    public IReactiveProperty<bool> IsFirstEnterEvent { get; }

    /// <summary>
    /// Works in place: this object and the models over it stay, whereas SetSeason publishes a new
    /// persistence.
    /// </summary>
    public void Update(IRemoteEvent<SeasonPassAppearance> remoteSeason) =>
        MetaPersistence.UpdateFromRemoteEvent(remoteSeason, FlagPersistence.HasParticipatedInEvent.Value);
}

public interface ISeasonPassMetaPersistence : IRemoteEventMetaPersistence
{
    SeasonPassTheme Theme { get; }
    int SeasonPassId { get; }
    IReadOnlyReactiveProperty<string> PremiumOfferStoreId { get; }
    IReadOnlyReactiveProperty<string> UltimateOfferStoreId { get; }
}

public sealed class SeasonPassMetaPersistence : AbstractPersistence, ISeasonPassMetaPersistence
{
    readonly ILogger logger;
    /// <summary>
    /// Writable only in here; outside, the dates are plain values and the offers read-only
    /// properties. Whoever shows the dates has to read them again, as SeasonPassModel does with
    /// each tick, while the offers notify their subscribers.
    /// </summary>
    readonly IReactiveProperty<DateTime> announceAtUtc, startAtUtc, endAtUtc;
    readonly IReactiveProperty<string> premiumOfferStoreId, ultimateOfferStoreId;

    public SeasonPassMetaPersistence(SeasonPassMetaSavegame savegame, ILogger logger, IDisposer disposer) : base(disposer)
    {
        this.logger = logger;
        (Id, Version, IsLocal, Theme, SeasonPassId) = (savegame.Id, savegame.Version, savegame.IsLocal, savegame.Theme, savegame.SeasonPassId);
        announceAtUtc = CreateSyncedProperty(savegame.AnnounceAtUtc, value => savegame.AnnounceAtUtc = value);
        startAtUtc = CreateSyncedProperty(savegame.StartAtUtc, value => savegame.StartAtUtc = value);
        endAtUtc = CreateSyncedProperty(savegame.EndAtUtc, value => savegame.EndAtUtc = value);
        premiumOfferStoreId = CreateSyncedProperty(savegame.PremiumOfferStoreId, value => savegame.PremiumOfferStoreId = value);
        ultimateOfferStoreId = CreateSyncedProperty(savegame.UltimateOfferStoreId, value => savegame.UltimateOfferStoreId = value);
    }

    public string Id { get; }
    public int Version { get; }
    public bool IsLocal { get; }
    public SeasonPassTheme Theme { get; }
    public int SeasonPassId { get; }
    public DateTime AnnounceAtUtc => announceAtUtc.Value;
    public DateTime StartAtUtc => startAtUtc.Value;
    public DateTime EndAtUtc => endAtUtc.Value;
    public IReadOnlyReactiveProperty<string> PremiumOfferStoreId => premiumOfferStoreId;
    public IReadOnlyReactiveProperty<string> UltimateOfferStoreId => ultimateOfferStoreId;

    /// <summary>
    /// The dates come with any kind of appearance and are set first, so they count even if the
    /// appearance is null or of another type and the method stops there.
    /// </summary>
    public void UpdateFromRemoteEvent<TAppearance>(IRemoteEvent<TAppearance> remoteEvent, bool hasParticipated)
    {
        announceAtUtc.Value = remoteEvent.AnnouncedAt;
        startAtUtc.Value = remoteEvent.StartAt;
        endAtUtc.Value = remoteEvent.EndAt;
        if (remoteEvent.Appearance is not SeasonPassAppearance appearance) return;
        premiumOfferStoreId.Value = appearance.PremiumOfferStoreId;
        ultimateOfferStoreId.Value = appearance.UltimateOfferStoreId;
        // A different Theme or SeasonPassId is logged and the saved one kept, after dates and
        // offers have been taken over. An update with a later end and another theme thus moves the
        // end and leaves the theme.
        if (appearance.Theme != Theme) logger.Error("Trying to update SeasonPass[{0}] Theme which is not supported!", remoteEvent.ServerId);
        if (appearance.SeasonPassId != SeasonPassId)
            logger.Error("Trying to update SeasonPass[{0}] RewardRotationId which is not supported!", remoteEvent.ServerId);
    }
}
