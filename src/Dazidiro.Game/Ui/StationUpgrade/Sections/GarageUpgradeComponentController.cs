using Dazidiro.Balance;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.Ui;

/// <summary>Shows how many trucks a garage has, when the next one comes, and what they can do.</summary>
public sealed class GarageUpgradeComponentController(
    GarageUpgradeComponentView view, IGameBalanceProvider gameBalanceProvider, ICurrentStage currentStage, IStatListenerRegistry listeners,
    TooltipComponentController.IFactory tooltips, IFeatureUnlockCollectionModel features, ISuperTruckCollectionModel superTrucks,
    ITruckAssignmentPanelModel assignment, IDisposer disposer)
{
    readonly TooltipComponentController tooltip = tooltips.Create(view.TruckStatsTooltipView, disposer);

    public void UpdateComponent(IStationModel station, IDisposer stationLifecycle)
    {
        view.Active = false;
        if (station is not GarageStationModel garage) return;
        garage.UnlockModel.IsUnlocked.Subscribe(value => view.Active = value).AddTo(stationLifecycle);
        garage.UnlockModel.IsUnlocked.IfTrue().SubscribeBlindOnce(() => OnUnlock(garage, stationLifecycle)).AddTo(stationLifecycle);
    }

    void OnUnlock(GarageStationModel garage, IDisposer lifecycle)
    {
        var (stage, unlocks) = ((int)currentStage.CurrentId.Value, gameBalanceProvider.CurrentBalance.Value.TruckStationUnlocksProvider);
        view.TruckIconImage.Key = PictureKeys.Truck(garage.GarageArchetype, garage.Id);
        garage.SpawnedTrucksCount.Subscribe(count =>
        {
            var next = unlocks.GetTruckUnlockLevel(stage, garage.Id, count);
            view.TrucksCountText.Text = LocalizationService.AmountTimesX(count);
            view.NextUnlockText.Text = LocalizationService.Localize("Panel.Upgrade.Trucks.NextUnlock", next);
            (view.MaxReachedContainer.Active, view.NextUnlockText.Active) = (next == -1, next != -1);
        }).AddTo(lifecycle);
        FillTooltip(garage, lifecycle);
        if (view.HasPlaceForClassic) ShowClassic(garage, lifecycle);
        view.TruckTooltipButton.OnClickAsObservable().Subscribe(() => tooltip.Show().Forget()).AddTo(lifecycle);
        lifecycle.OnDisposal(() => tooltip.HideWithAnimation().Forget());
    }

    void ShowClassic(GarageStationModel garage, IDisposer lifecycle)
    {
        features[FeatureId.TruckCollection].IsUnlocked.Subscribe(value => view.AssignSuperTruckButton.Active = value).AddTo(lifecycle);
        view.AssignSuperTruckButton.OnClickAsObservable().Subscribe(() => assignment.OpenFor(garage)).AddTo(lifecycle);
        garage.AssignedSuperTruckModel.Subscribe(classic => view.SuperTruck = classic is null ? null : PictureKeys.Classic(classic.Id)).AddTo(lifecycle);
        garage.WantsClassic(superTrucks).Subscribe(value => view.HasNotification = value).AddTo(lifecycle);
    }

    void FillTooltip(GarageStationModel garage, IDisposer lifecycle)
    {
        view.TruckStatsTitle.Text = garage.GarageArchetype.Localize();
        foreach (var (archetype, row) in view.TruckStats)
        {
            var (stat, type) = (archetype.ToStatName(), archetype.ToUpgradeableStatType());
            row.Icon.Key = Factions.GetArchetypeSprite(archetype);
            row.Label.Text = LocalizationService.GetStatName(stat);
            garage.AssignedSuperTruckModel.Subscribe(classic => row.Gradient = classic?.TruckArchetype == archetype ? UiStyle.Amber : UiStyle.Row)
                .AddTo(lifecycle);
            listeners.RegisterListener(new(StatOwner.GarageStation, garage.Id, stat, StatCategories.Shared.Current)).ValueOrZero()
                .Subscribe(value => row.Value = LocalizationService.StatAmount(value, type, isAdded: false)).AddTo(lifecycle);
        }
    }
}
