/*
 * Tells the state and the picture of a station, fills a row with live cards, and opens the upgrade
 * panel at the station that needs it most. StatOf picks the one stat by which a station is
 * measured, for the text on its card as well as for the ranking in OpenWeakest. The subscriptions
 * of a card end with the card, and the card ends with the lifecycle given to Show, so a caller
 * ends that before it fills the same row again.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Interface;
using Dazidiro.Simulation;
using Dazidiro.Stats;
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;

namespace Dazidiro.Ui;

/// <summary>Shows the stations of a link one by one, and leads to them.</summary>
public sealed class StatisticsStationComponentController(
    IAllStationsCollectionModel stations, IStationsBottleneckModel weakStations, IStatListenerRegistry statListenerRegistry,
    IStationUpgradePanelModel upgradePanel, IStationVisualsResolver visuals)
{
    /// <summary>
    /// The prepended value lets CombineLatest give its first text without waiting a second.
    /// </summary>
    static IObservable<long> EverySecond => Observable.Interval(TimeSpan.FromSeconds(1), MainThread.UnscaledScheduler).Prepend(0);

    /// <summary>
    /// Locked is tested first, so a locked station never counts as weak, even if it is among the
    /// bottleneck stations.
    /// </summary>
    public StationState StateOf(IStationModel station) =>
        !station.UnlockModel.IsUnlocked.Value ? StationState.Locked
        : weakStations.BottleneckStations.Contains(new(station.StationType, station.Id)) ? StationState.Weak : StationState.Open;

    public string PictureOf(IStationModel station) => station is GarageStationModel garage
        ? PictureKeys.Truck(garage.GarageArchetype, garage.Id) : visuals.GetIconSprite(station);

    /// <summary>Fills the row with cards, until the scope ends.</summary>
    public void Show(StationType type, Row row, IDisposer lifecycle)
    {
        foreach (var station in stations[type])
        {
            var card = row.Add(new StatisticsStationComponentView(station.Id + 1, UpgradeableStatSpritesConfig.GetIcon(type, isFriction: false)));
            card.AddTo(lifecycle);
            card.OnClickAsObservable().Subscribe(() => upgradePanel.OpenAt(type, station.Id)).AddTo(card.Lifetime);
            // The count of weak stations serves only as a trigger; StateOf looks the station up
            // itself.
            station.Level.CombineLatest(station.UnlockModel.IsUnlocked).CombineUsingA(weakStations.BottleneckStations.ObserveCountChanged(true))
                .Subscribe((level, _) =>
                {
                    card.LevelText.Text = LocalizationService.Localize("Label.LevelWithWildcard", level);
                    card.Show(StateOf(station), PictureOf(station));
                }).AddTo(card.Lifetime);
            var stat = statListenerRegistry.RegisterListener(StatOf(station)).ValueOrZero();
            // A sorter's Amount is a plain value, so its text is made anew each second. The others
            // change only with their stat.
            var said = station is DropOffStationModel sorter
                ? stat.CombineLatest(EverySecond, (capacity, _) => Stock(sorter, capacity)) : stat.Select(Numbers.MinifiedStat);
            said.Subscribe(text => card.StatText.Text = text).AddTo(card.Lifetime);
        }
    }

    /// <summary>The one that does least, of those that are too weak if there are any.</summary>
    public void OpenWeakest(StationType type)
    {
        var open = stations[type].Where(station => StateOf(station) != StationState.Locked).ToArray();
        // True sorts before false when descending, so weak stations come first, and then the
        // smallest stat. Of weak ones with 300 and 200 and a sound one with 100, the 200 wins. A
        // missing value counts as 0.
        var weakest = open.OrderByDescending(station => StateOf(station) == StationState.Weak)
            .ThenBy(station => statListenerRegistry.RegisterListener(StatOf(station)).Value.Value ?? 0).FirstOrDefault();
        // With all stations locked it opens at id 0.
        upgradePanel.OpenAt(type, weakest?.Id ?? 0);
    }

    static string Stock(DropOffStationModel sorter, double capacity) => $"{Numbers.Minified(sorter.Amount)}/{Numbers.Minified(capacity)}";

    /// <summary>
    /// A further kind of station needs a case here before it can be shown or ranked, as others
    /// throw.
    /// </summary>
    static StatId StatOf(IStationModel station) => station.StationType switch
    {
        StationType.PickUp => new(StatOwner.PickUpStation, station.Id, TransferRate, Total),
        StationType.DropOff => new(StatOwner.DropOffStation, station.Id, Capacity, Total),
        StationType.Recycle => new(StatOwner.RecyclingStation, station.Id, StatNames.Station.Recycle.JunkPerSecond, Average),
        StationType.Garage => new(StatOwner.GarageStation, station.Id, TransferRate, Current),
        StationType.Maintenance => new(StatOwner.MaintenanceStation, station.Id, Durability, Current),
        _ => throw new ArgumentOutOfRangeException(nameof(station), station.StationType, null),
    };
}
