/*
 * Fills the small row that tells what a station's next milestone brings. UpdateComponent picks one
 * of three ways: a garage goes to ShowTrucks, an event stage or a station without an
 * InvestmentModel hides the row, and other stations show a picture and amount of investment
 * currency. Its subscriptions end with the station lifecycle passed in, so the caller must end
 * that scope before it shows another station in the same view.
 */
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Shows what the next milestone of a station gives: an idea, or trucks.</summary>
public sealed class StationMilestoneRewardComponentController
{
    readonly StationMilestoneRewardComponentView view;
    readonly IGameBalanceProvider gameBalanceProvider;
    readonly ICurrentStage currentStage;
    readonly IStageCurrencyProvider currencies;

    public StationMilestoneRewardComponentController(
        StationMilestoneRewardComponentView view, IGameBalanceProvider gameBalanceProvider, ICurrentStage currentStage, IStageCurrencyProvider currencies,
        IFloatersParticleLocationRegistrar locations)
    {
        this.view = view;
        this.gameBalanceProvider = gameBalanceProvider;
        this.currentStage = currentStage;
        this.currencies = currencies;
        view.IconImage.Add(new FloatersParticleRegistrationView(locations, FloatersParticleLocation.StationMilestoneReward)); // from where the ideas fly
    }

    public void UpdateComponent(IStationModel station, IDisposer stationLifecycle)
    {
        // Garages are tested first, so they show trucks in an event stage too.
        if (station is GarageStationModel garage) ShowTrucks(garage, stationLifecycle);
        else if (currentStage.CurrentId.Value.IsEventDazidiro() || station.InvestmentModel is not { } ideas) view.Active = false;
        else
        {
            // Only the visibility follows the station here; picture and amount are read once per
            // call.
            station.UpgradeModel.HasReachedMaxLevel.Subscribe(value => view.Active = !value).AddTo(stationLifecycle);
            (view.IconImage.Key, view.AmountText.Text) = (currencies.GetPicture(CurrencyType.InvestmentCurrency), $"+{ideas.AmountPerMilestone}");
        }
    }

    void ShowTrucks(GarageStationModel garage, IDisposer stationLifecycle)
    {
        var (stage, unlocks) = ((int)currentStage.CurrentId.Value, gameBalanceProvider.CurrentBalance.Value.TruckStationUnlocksProvider);
        view.IconImage.Key = PictureKeys.Truck(garage.GarageArchetype, garage.Id);
        garage.Level.Subscribe(level =>
        {
            // The count of trucks unlocked so far is also the index of the next one: with 2
            // unlocked, the unlock level of index 2 is asked for. An answer of -1 means there is
            // none, and the row hides.
            view.Active = unlocks.GetTruckUnlockLevel(stage, garage.Id, unlocks.GetUnlockedTrucksCount(stage, garage.Id, level)) != -1;
            view.AmountText.Text = $"+{unlocks.GetNumberOfTrucksOnNextUnlock(stage, garage.Id, level)}";
        }).AddTo(stationLifecycle);
    }
}
