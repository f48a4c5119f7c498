/*
 * Fills the truck row of an upgrade panel for the station that is shown. UpdateComponent hides the
 * row and, for a garage, ties it to the unlock state; when that is first true, OnUnlock sets up
 * the count, the next unlock level, the tooltip and, where the view has a place for it, the
 * classic. These subscriptions belong to the station's disposer, which has to be disposed before
 * another station is shown, or two garages would write to one view. The tooltip controller is
 * created once and shared by all of them.
 */
using Dazidiro.Balance;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Shows how many trucks a garage has, when the next one comes, and what they can do.</summary>
public sealed class GarageUpgradeComponentController(
    GarageUpgradeComponentView view, IGameBalanceProvider gameBalanceProvider, ICurrentStage currentStage, TruckStatsTooltipController truckStats,
    TooltipComponentController.IFactory tooltips, IFeatureUnlockCollectionModel features, ISuperTruckCollectionModel superTrucks,
    ITruckAssignmentPanelModel assignment, IDisposer disposer)
{
    readonly TooltipComponentController tooltip = tooltips.Create(view.TruckStatsTooltipView.TooltipComponentView, disposer);

    public void UpdateComponent(IStationModel station, IDisposer stationLifecycle)
    {
        // Hidden first, because the row may still show the previous station; one that is no garage
        // leaves it so.
        view.Active = false;
        if (station is not GarageStationModel garage) return;
        garage.UnlockModel.IsUnlocked.Subscribe(value => view.Active = value).AddTo(stationLifecycle);
        // Once only, so that OnUnlock cannot subscribe a second time for the same garage.
        garage.UnlockModel.IsUnlocked.IfTrue().SubscribeBlindOnce(() => OnUnlock(garage, stationLifecycle)).AddTo(stationLifecycle);
    }

    void OnUnlock(GarageStationModel garage, IDisposer lifecycle)
    {
        var (stage, unlocks) = ((int)currentStage.CurrentId.Value, gameBalanceProvider.CurrentBalance.Value.TruckStationUnlocksProvider);
        view.TruckIconImage.Key = PictureKeys.Truck(garage.GarageArchetype, garage.Id);
        garage.SpawnedTrucksCount.Subscribe(count =>
        {
            // The answer depends on the trucks already there, and -1 means that no more will come:
            // the Max label then takes the place of the level text. With 3 trucks and an answer of
            // 25, the row shows the count 3 and names level 25.
            var next = unlocks.GetTruckUnlockLevel(stage, garage.Id, count);
            view.TrucksCountText.Text = LocalizationService.AmountTimesX(count);
            view.NextUnlockText.Text = LocalizationService.Localize("Panel.Upgrade.Trucks.NextUnlock", next);
            (view.MaxReachedContainer.Active, view.NextUnlockText.Active) = (next == -1, next != -1);
        }).AddTo(lifecycle);
        truckStats.Show(view.TruckStatsTooltipView, garage, lifecycle);
        if (view.HasPlaceForClassic) ShowClassic(garage, lifecycle);
        view.TruckTooltipButton.OnClickAsObservable().Subscribe(() => tooltip.Show().Forget()).AddTo(lifecycle);
        // A tooltip left open would go on showing the garage that is being left.
        lifecycle.OnDisposal(() => tooltip.HideWithAnimation().Forget());
    }

    void ShowClassic(GarageStationModel garage, IDisposer lifecycle)
    {
        features[FeatureId.TruckCollection].IsUnlocked.Subscribe(value => view.AssignSuperTruckButton.Active = value).AddTo(lifecycle);
        view.AssignSuperTruckButton.OnClickAsObservable().Subscribe(() => assignment.OpenFor(garage)).AddTo(lifecycle);
        garage.AssignedSuperTruckModel.Subscribe(classic => view.SuperTruck = classic is null ? null : PictureKeys.Classic(classic.Id)).AddTo(lifecycle);
        garage.WantsClassic(superTrucks).Subscribe(value => view.HasNotification = value).AddTo(lifecycle);
    }
}
