/*
 * Watches the stage, the feature unlock, the fuel and the idle bolts, and turns them into a switch
 * for the city button and two notification badges. All of it is wired in the constructor and runs
 * until the disposer ends. The unlock also sets off two steps that happen once: starting the clock
 * for idle bolts and handing out a first truck card.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Inventory;
using Dazidiro.Simulation;

namespace Dazidiro.City;

/// <summary>Joins Ten Corners to the junkyard: when one can go there, what waits there, and a first classic for whoever has none.</summary>
public sealed class CityCleanupFeatureModel : ITogglableFeature
{
    const int StarterTruck = 4;

    readonly INotificationBadgesHubModel badges;
    readonly ReactiveProperty<bool> enabled;

    public CityCleanupFeatureModel(
        ICurrentStage currentStage, IFeatureUnlockCollectionModel features, ICityCleanupPersistence persistence, ITimeService timeService,
        IStageCurrencyProvider currencies, IIdleBoltTimeProvider idleBolts, ISuperTruckCollectionModel superTrucks, IGameItemCollectionModel gameItems,
        INotificationBadgesHubModel badges, IDisposer disposer)
    {
        this.badges = badges;
        enabled = new ReactiveProperty<bool>(false).AddTo(disposer);
        // Stage_0 and event stages keep the feature off; a later stage that is no event turns it
        // on.
        currentStage.CurrentId.Subscribe(stage => SetIsEnabled(stage > StageId.Stage_0 && !stage.IsEventDazidiro())).AddTo(disposer);

        var unlocked = features[Common.FeatureId.CityCleanup].IsUnlocked.IfTrue();
        // Only the NotStarted date is overwritten, so a collection time that is already running
        // survives a restart.
        unlocked.CombineLatest(persistence.LastIdleBoltCollectionTime, (_, time) => time.Date == IdleBoltCollectionPersistence.NotStarted).IfTrue()
            .SubscribeBlindOnce(() => persistence.LastIdleBoltCollectionTime.Value = timeService.UtcNow).AddTo(disposer);
        currencies[CurrencyType.CityCleanupCurrency].Amount.Select(fuel => fuel > 0).CombineUsingAnd(features[Common.FeatureId.CityCleanup].IsUnlocked)
            .Subscribe(canClean => Mark(NotificationBadgeType.CanCleanupCity, canClean)).AddTo(disposer);
        // Reaching the limit is enough: with a limit of 7200 seconds, 7200 lights the badge and
        // 7199 does not.
        idleBolts.UnclaimedSeconds.CombineLatest(idleBolts.MaxIdleSeconds, (seconds, most) => seconds >= most)
            .Subscribe(isFull => Mark(NotificationBadgeType.CollectIdleBolts, isFull)).AddTo(disposer);
        unlocked.SubscribeBlindOnce(() =>
        {
            // The count is read at the moment of the unlock, so whoever owns a classic by then
            // gets no card.
            if (superTrucks.UnlockedSuperTruckAmount.Value == 0) gameItems[GameItemType.TruckCard, StarterTruck].AddAmount(1);
        }).AddTo(disposer);
    }

    public TogglableFeatureId FeatureId => TogglableFeatureId.CityCleanup;
    public IReadOnlyReactiveProperty<bool> Enabled => enabled;
    public void SetIsEnabled(bool value) => enabled.Value = value;

    void Mark(NotificationBadgeType badge, bool isOn)
    {
        if (isOn) badges.Publish(badge);
        else badges.Consume(badge);
    }
}
