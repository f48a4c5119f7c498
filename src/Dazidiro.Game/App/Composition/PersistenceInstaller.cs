/*
 * Divides one savegame into its sections and gives each, through With, to the persistence class
 * that keeps it. Where the records of a list have a persistence of their own, a PersistenceFactory
 * line pairs the record type with that class. The savegame comes in through the constructor, so
 * another savegame needs another installer and a new set of bindings. A new section needs its line
 * here, or the feature has no persistence to resolve.
 */
using Dazidiro.Ads;
using Dazidiro.Analytics;
using Dazidiro.City;
using Dazidiro.Economy;
using Dazidiro.Engine.Composition;
using Dazidiro.Events;
using Dazidiro.Frame;
using Dazidiro.Help;
using Dazidiro.Inventory;
using Dazidiro.Post;
using Dazidiro.Progression;
using Dazidiro.Savegames;
using Dazidiro.Seasons;
using Dazidiro.Shop;
using Dazidiro.Simulation;
using Dazidiro.Tutorial;

namespace Dazidiro.App;

/// <summary>Who keeps which section of the savegame. Each feature joins with its line, and one more for the records of its lists.</summary>
public sealed class PersistenceInstaller(Savegame savegame) : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // Sections are taken from here during installation. Putting a different section object
        // into the data afterwards would not reach a persistence that was already given the old
        // one.
        var data = savegame.Data;
        // The metadata hangs on the savegame itself, beside Data and not within it.
        binder.Bind<MetadataPersistence>().With(savegame.MetaDataSavegame);
        // Gets no section, so whatever its constructor needs must come from the container.
        binder.Bind<ApplicationTimePersistence>();
        binder.Bind<SessionPersistence>().With(data.SessionSavegame);
        binder.Bind<TutorialCollectionPersistence>().With(data.TutorialCollectionSavegame);
        binder.Bind<FeatureUnlockCollectionPersistence>().With(data.FeatureUnlockCollectionSavegame);
        // Makes the persistence for a single record, as a list can hold any number of them and one
        // binding could not serve them all.
        binder.Bind<PersistenceFactory<FeatureUnlockSavegame, FeatureUnlockPersistence>>();
        binder.Bind<NotificationBadgesPersistence>().With(data.NotificationBadgesSavegame);
        binder.Bind<StageStateCollectionPersistence>().With(data.StageStateCollectionSavegame);
        binder.Bind<PersistenceFactory<StageStateSavegame, StageStatePersistence>>();
        binder.Bind<GameItemCollectionPersistence>().With(data.GameItemCollectionSavegame);
        binder.Bind<PersistenceFactory<GameItemSavegame, GameItemPersistence>>();
        binder.Bind<CurrencyTrackingCollectionPersistence>().With(data.CurrencyTrackingCollectionSavegame);
        binder.Bind<PersistenceFactory<StageCurrencyTrackingSavegame, StageCurrencyTrackingPersistence>>();
        // Not each collection has a factory line: this one is bound with its section alone, as are
        // those for tutorials, rewarded videos, shop transactions, server-timed durations and
        // chain packages.
        binder.Bind<TimedBoostCollectionPersistence>().With(data.TimedBoostCollectionSavegame);
        binder.Bind<ManagerCollectionPersistence>().With(data.ManagerCollectionSavegame);
        binder.Bind<PersistenceFactory<ManagerSavegame, ManagerPersistence>>();
        binder.Bind<StageMissionCollectionPersistence>().With(data.StageMissionCollectionSavegame);
        // Missions need two factories, because the progress collection is itself a record with its
        // own persistence, and the single mission's progress is another.
        binder.Bind<PersistenceFactory<MissionProgressCollectionSavegame, MissionProgressCollectionPersistence>>();
        binder.Bind<PersistenceFactory<MissionProgressSavegame, MissionProgressPersistence>>();
        binder.Bind<MilestoneCollectionPersistence>().With(data.MilestoneCollectionSavegame);
        binder.Bind<PersistenceFactory<StageMilestoneSavegame, StageMilestonePersistence>>();
        binder.Bind<SuperTruckCollectionPersistence>().With(data.SuperTruckCollectionSavegame);
        binder.Bind<PersistenceFactory<SuperTruckSavegame, SuperTruckPersistence>>();
        binder.Bind<NoAdsPersistence>().With(data.NoAdsSavegame);
        binder.Bind<PlayerStatisticsPersistence>().With(data.PlayerStatisticsSavegame);
        binder.Bind<RewardedVideoStatisticsCollectionPersistence>().With(data.RewardedVideoStatisticsCollectionSavegame);
        binder.Bind<PersonalizedAdsPanelPersistence>().With(data.PersonalizedAdsPanelSavegame);
        // This section lies one step deeper than the others, inside RemoteShopSavegame, which must
        // therefore exist when this line runs.
        binder.Bind<ShopTransactionCollectionPersistence>().With(data.RemoteShopSavegame.ShopTransactionCollectionSavegame);
        binder.Bind<ServerTimedDurationCollectionPersistence>().With(data.ServerTimedDurationCollectionSavegame);
        // Stands before its collection, unlike the other factories, which follow theirs.
        binder.Bind<PersistenceFactory<ShopPackagePopupSavegame, ShopPackagePopupPersistence>>();
        binder.Bind<ShopPackagePopupCollectionPersistence>().With(data.ShopPackagePopupCollectionSavegame);
        binder.Bind<ChainShopPackageCollectionPersistence>().With(data.ChainShopPackageCollectionSavegame);
        binder.Bind<RateUsPersistence>().With(data.RateUsSavegame);
        binder.Bind<PlayerFeedbackPersistence>().With(data.PlayerFeedbackSavegame);
        binder.Bind<NewsPersistence>().With(data.NewsSavegame);
        // Season pass and events bind their persistence in installers of their own; the section is
        // passed as a constructor argument to the installer instead of through With.
        binder.Install<SeasonPassPersistenceInstaller>(data.SeasonPassFeatureSavegame);
        binder.Install<EventDazidiroPersistenceInstaller>(data.EventDazidiroCollectionSavegame);
        binder.Bind<IdleBoltCollectionPersistence>().With(data.IdleBoltCollectionSavegame);
        binder.Bind<PersistenceFactory<IdleBoltSavegame, IdleBoltPersistence>>();
        binder.Bind<CityCleanupPersistence>().With(data.CityCleanupSavegame);
        // JunkyardInstaller looks up the current level's state in this collection by level id.
        binder.Bind<LevelStateCollectionPersistence>().With(data.LevelStateCollectionSavegame);
        binder.Bind<PersistenceFactory<LevelStateSavegame, LevelStatePersistence>>();
    }
}
