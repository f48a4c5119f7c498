/*
 * Keeps the crew cards, the sum of their power and the button for the best crew in step with the
 * crew model. ShowCrew redraws every slot when the crew or the bonus archetypes change, while the
 * power texts follow their own values in between. The subscriptions of the cards live in
 * slotLifecycle, which each redraw resets; everything else lasts until the disposer ends.
 */
using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Simulation;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>Who goes. A tap on a classic makes it stronger.</summary>
sealed class CityCleanupAssignComponentController
{
    const double BestCrewPause = 1; // seconds

    readonly CityCleanupPatrolAssignComponentView view;
    readonly ICityCleanupTruckCollectionModel crew;
    readonly ICityCleanupStageModel stage;
    readonly IGameBalanceProvider gameBalanceProvider;
    readonly ICustomLifecycle slotLifecycle;

    public CityCleanupAssignComponentController(
        CityCleanupPatrolAssignComponentView view, ICityCleanupTruckCollectionModel crew, ICityCleanupStageModel stage,
        IGameBalanceProvider gameBalanceProvider, ISuperTruckCollectionModel superTrucks, ISuperTruckUpgradePanelModel upgrades,
        INotificationBadgesHubModel badges, IDisposer disposer)
    {
        (this.view, this.crew, this.stage, this.gameBalanceProvider) = (view, crew, stage, gameBalanceProvider);
        slotLifecycle = CustomLifecycle.Create(disposer);
        // Changes that come close together, as when several trucks are assigned at once, are
        // gathered into one redraw.
        crew.Models.ObserveContentChangeAsUnit(emitOnSubscribe: false).MergeAsUnit(stage.BonusArchetypes).ThrottleFrame(1).SubscribeBlind(ShowCrew).AddTo(disposer);
        crew.AssignedTruckPowerSum.Subscribe(power => view.AssignedPowerSumText.Text = NumberFormatter.MinifyValue(Math.Floor(power))).AddTo(disposer);
        view.AssignButton.Add(new NotificationBadgeView(badges, NotificationBadgeType.AssignCityCleanupTrucks));
        // The pause is part of the awaited work, so with Drop further clicks are ignored until it
        // is over.
        view.AssignButton.OnClickAsObservable().SubscribeAwait((_, token) =>
        {
            crew.AutoAssignTrucks();
            return Wait.UnscaledSeconds(BestCrewPause, token);
        }, AwaitOperation.Drop).AddTo(disposer);
        for (var i = 0; i < view.TruckAssignSlots.Count; i++)
        {
            // Each handler needs its own copy. Sharing i, all of them would see its value after
            // the loop, 4 for four slots, and take every card for an empty one.
            var slot = i;
            view.TruckAssignSlots[i].OnClickAsObservable().Subscribe(() =>
            {
                // Slots fill from the left: with two trucks, slots 0 and 1 open their upgrades,
                // while 2 and 3 call for the best crew. A classic that the collection does not
                // know opens nothing.
                if (slot >= crew.Models.Count) crew.AutoAssignTrucks();
                else if (superTrucks[crew.Models[slot].Id.SuperTruckId] is { } classic) upgrades.OpenFor(classic);
            }).AddTo(disposer);
        }
    }

    void ShowCrew()
    {
        // Ends the power subscriptions of the last drawing; otherwise a truck that has left would
        // go on writing to the card of its successor.
        slotLifecycle.Reset();
        var hasBonus = false;
        for (var i = 0; i < view.TruckAssignSlots.Count; i++)
        {
            var card = view.TruckAssignSlots[i];
            if (i >= crew.Models.Count)
            {
                card.ShowNobody();
                continue;
            }
            var truck = crew.Models[i];
            var (archetype, rarity) = gameBalanceProvider.CurrentBalance.Value.SuperTruckDataProvider.GetSuperTruckType(truck.Id.SuperTruckId);
            var isAtHome = stage.BonusArchetypes.Value.Contains(archetype);
            // One truck with a matching archetype is enough to colour the sum below.
            hasBonus |= isAtHome;
            card.Show(truck.Id.SuperTruckId, rarity, TruckArchetypeIconConfig.GetIcon(archetype), isAtHome);
            // Rounded down, so 99.9 shows as 99 and never promises more than there is.
            truck.Power.Subscribe(power => card.PowerText.Text = Numbers.Minified(Math.Floor(power))).AddTo(slotLifecycle);
        }
        view.AssignedPowerSumText.Style = view.AssignedPowerSumText.Style with { Color = hasBonus ? UiStyle.Mint : Rgba.White };
    }
}
