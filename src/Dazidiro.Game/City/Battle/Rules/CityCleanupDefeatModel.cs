/*
 * Gives a beaten crew its strength back, for a video or for marbles, or takes it home to the
 * patrol. Both ways of going on end in RestoreDurability, which clears the turn at the heap before
 * it mends the trucks. From the start of the fight the constructor also notes the order in which
 * trucks break down, so that ReturnToPatrol can tell the lose panel which one was weakest.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Frame;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>How a tired crew goes on, or goes home.</summary>
public interface ICityCleanupDefeatModel
{
    /// <param name="percentage">Of its strength that each truck has again.</param>
    Task RestoreDurabilityAdWatch(float percentage);
    void RestoreDurabilityPurchase();
    void ReturnToPatrol();
    IReadOnlyReactiveProperty<bool> CanPurchaseDurability { get; }
}

public sealed class CityCleanupDefeatModel : ICityCleanupDefeatModel
{
    readonly ICityCleanupConfigProvider config;
    readonly ICityCleanupPersistence persistence;
    readonly ICityCleanupTruckCollectionModel crew;
    readonly ICrossContextMessageScheduler messages;
    readonly ILevelManagementService levels;
    readonly IPanelManagementService panels;
    readonly IRewardedVideoModel rewardedVideos;
    readonly IRewardedVideoContextFactory rewardedVideoContextFactory;
    readonly IInteractionPointCollectionModel points;
    readonly ICityCleanupTrashpileArchetypeRegistry heaps;
    readonly PaidFight paidFight;
    readonly ICurrencyModel marbles;
    /// <summary>
    /// Truck ids in the order of their first breakdown. A restore does not clear it, so the first
    /// entry stands for the whole battle.
    /// </summary>
    readonly List<int> tired = [];

    public CityCleanupDefeatModel(
        ICityCleanupConfigProvider config, ICityCleanupPersistence persistence, ICityCleanupTruckCollectionModel crew, IStageCurrencyProvider currencies,
        ICrossContextMessageScheduler messages, ILevelManagementService levels, IPanelManagementService panels, IRewardedVideoModel rewardedVideos,
        IRewardedVideoContextFactory rewardedVideoContextFactory, IInteractionPointCollectionModel points, ICityCleanupTrashpileArchetypeRegistry heaps,
        PaidFight paidFight, IDisposer disposer)
    {
        this.config = config;
        this.persistence = persistence;
        this.crew = crew;
        this.messages = messages;
        this.levels = levels;
        this.panels = panels;
        this.rewardedVideos = rewardedVideos;
        this.rewardedVideoContextFactory = rewardedVideoContextFactory;
        this.points = points;
        this.heaps = heaps;
        this.paidFight = paidFight;
        marbles = currencies[CurrencyType.Premium];
        // Follows both the purse and the price. At a cost of 50, 50 marbles are enough and 49 are
        // not.
        CanPurchaseDurability = marbles.Amount.CombineLatest(config.Config, (has, prices) => has >= prices.FullRestoreCost)
            .ToReactiveProperty().AddTo(disposer);
        // Trucks already there are included. Each is noted once, however often it breaks down
        // again.
        crew.Models.ObserveAdd(true).Subscribe(added => added.Value.RemainingDurability.Where(left => left <= 0)
            .SubscribeBlindOnce(() => tired.Add(added.Value.Id.SuperTruckId)).AddTo(disposer)).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<bool> CanPurchaseDurability { get; }

    public async Task RestoreDurabilityAdWatch(float percentage)
    {
        var context = rewardedVideoContextFactory.CreateCityCleanupContext(persistence.CurrentStageId.Value);
        // Only a video watched to its end restores anything; after other results the continue
        // panel is left as it was.
        if ((await rewardedVideos.ShowAd(AdLocation.CityCleanupExtraLives, context)).Result == RewardedVideoResult.Finished) RestoreDurability(percentage);
    }

    public void RestoreDurabilityPurchase()
    {
        if (!CanPurchaseDurability.Value) return;
        // Has to come before the deduction: it saves the game with the marbles still there and
        // then suspends saving.
        paidFight.Begin();
        if (marbles.TryDeduct(config.Config.Value.FullRestoreCost, EconomyTransactionSource.BuyCityCleanupBattleFullRestore)) RestoreDurability(1);
    }

    public void ReturnToPatrol()
    {
        // Checked before the message is scheduled, so a second press during loading does not leave
        // a second lose panel waiting.
        if (levels.IsLevelLoading) return;
        if (!persistence.HasWonBattle.Value) // whoever leaves an empty corner has not lost
        {
            // Looked up now and not inside the message, which runs in the patrol, after this
            // crew's battle.
            var weakest = FindWeakest();
            messages.Schedule(MessageContext.CityCleanupPatrol,
                CrossContextMessage.Create<CityCleanupLosePanelController>(panel => panel.OpenFor(weakest)));
        }
        levels.TryLoadLevel(LevelId.CityCleanupPatrol, LoadingScreenType.WexelPeek).Forget();
    }

    void RestoreDurability(float percentage)
    {
        if (heaps.Entities.Count > 0)
        {
            // Trucks with durability again set the battle going, so the old turn and the visits in
            // the bays have to be gone first.
            var turn = heaps.Entities[0].Get<CityCleanupTurnComponent>();
            (turn.PendingCompletion, turn.CurrentTruck) = (false, null);
            foreach (var bay in turn.TruckIdlePoints) points[bay].RemoveInteraction();
        }
        foreach (var truck in crew.Models) truck.RestoreDurability(percentage);
        panels.ClosePanel<CityCleanupContinuePanelView>();
    }

    /// <summary>Who broke down first, or has the least left.</summary>
    int? FindWeakest() => tired.Count > 0 ? tired[0]
        : crew.Models.MinBy(truck => truck.RemainingDurability.Value / Math.Max(1, truck.Durability.Value))?.Id.SuperTruckId;
}
