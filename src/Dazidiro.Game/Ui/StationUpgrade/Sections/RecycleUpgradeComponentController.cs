/*
 * Shows how much junk a batch takes, how long it lasts and what it yields, from three stats that
 * can change while the panel is open. UpdateComponent leaves the view hidden for other station
 * types, and otherwise listens until the station's disposer ends it. UpdateItems turns each set of
 * values into texts.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.Ui;

/// <summary>What a workshop, or its workers, make of a batch.</summary>
public sealed class RecycleUpgradeComponentController(RecycleUpgradeComponentView view, IStatListenerRegistry listeners, IStageCurrencyProvider currencies)
{
    public void UpdateComponent(IStationModel station, IDisposer stationLifecycle)
    {
        view.Active = false;
        if (station.StationType != StationType.Recycle) return;
        view.OutputIcon.Key = currencies.GetPicture(CurrencyType.Cash);
        station.UnlockModel.IsUnlocked.Subscribe(value => view.Active = value).AddTo(stationLifecycle);
        // A change of any one stat recalculates all three texts, and several changes within a
        // frame make one update.
        Listen(StatNames.Station.Recycle.Burn)
            .CombineLatest(Listen(StatNames.Shared.Capacity), Listen(StatNames.Station.Recycle.Output), (burn, capacity, output) => (burn, capacity, output))
            .OncePerFrame().Subscribe(UpdateItems).AddTo(stationLifecycle);

        // The view decides whose stats these are: the Total of the workers or the Current of the
        // station, both under the station's id.
        IObservable<double> Listen(StatName name) => listeners.RegisterListener(view.ShowWorkerStats
            ? new(StatOwner.RecycleWorker, station.Id, name, StatCategories.Shared.Total)
            : new(StatOwner.RecyclingStation, station.Id, name, StatCategories.Shared.Current)).ValueOrZero();
    }

    void UpdateItems(double burn, double capacity, double output)
    {
        // A capacity of 120 and a burn of 40 give 3 seconds; without burn it shows 0 instead of
        // dividing by zero.
        var seconds = burn > 0 ? capacity / burn : 0;
        view.TrashText.Text = Numbers.MinifiedStat(capacity);
        // Math.Round takes halves to the even number, so 2.5 seconds show as 2.
        view.TimeText.Text = LocalizationService.Seconds((int)Math.Round(seconds));
        view.OutputText.Text = Numbers.MinifiedStat(output);
    }
}
