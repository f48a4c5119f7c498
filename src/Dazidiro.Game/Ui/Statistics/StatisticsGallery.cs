/*
 * Builds the statistics panel from fixed sample values, without its controller or the models, once
 * with the sorter as the narrow link and once with none. The entries hold functions, so a view is
 * built when its function is called. Sections and Links have to name the same links in the same
 * order, because the panel spreads both evenly over one height.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The chain of the yard, with a narrow place and without.</summary>
sealed class StatisticsGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Statistics", () => Statistics(isNarrow: true)),
        new("Statistics.NothingNarrow", () => Statistics(isNarrow: false)),
    ];

    static StatisticsPanelView Statistics(bool isNarrow)
    {
        var view = new StatisticsPanelView { CashPerSecondText = { Text = "250.31M/s" },
            DialogText = { Text = isNarrow ? $"Slowest link: {"Sorter".Colorize(UiStyle.Bad)}" : "Everybody keeps up. Upgrade what you like." } };
        // The view starts with the explaining face, so only the other case has to set one.
        if (!isNarrow) view.Speaker.Key = PictureKeys.Speaker("Marga", "Happy");
        string[] junk = [.. new[] { RecycleType.Paper, RecycleType.Plastic, RecycleType.Metal, RecycleType.Glass }.Select(ModelKeys.Piece)];
        view.Sections =
        [
            Section(StationType.PickUp, PictureKeys.Station(StationType.PickUp, 0, 2), "4.1K/s", 5, locked: 1),
            Section(StationType.Garage, PictureKeys.Truck(TruckArchetype.Endurance, 1), "3.6K/s", 2),
            Section(StationType.DropOff, PictureKeys.Station(StationType.DropOff, 1, 1), isNarrow ? "1.2M/1.2M" : "640K/2.4M", 3, locked: 1, isNarrow),
            Section(StationType.Recycle, PictureKeys.Station(StationType.Recycle, 0, 2), "3.2K/s", 5, locked: 1),
            Section(StationType.Maintenance, PictureKeys.Station(StationType.Maintenance, 0, 1), "Nobody waits", 1),
        ];
        // In the narrow sample the links are full down to the sorter and the one behind it drops
        // to 0.3, as ChainFlow.Draw would have it.
        view.Links =
        [
            new(1, 1, junk),
            new(0.86f, 1, [PictureKeys.Truck(TruckArchetype.Speedy, 0), PictureKeys.Truck(TruckArchetype.Endurance, 1)], 128, HasLanes: true),
            isNarrow ? new(0.34f, 1, junk, 40, IsNarrowest: true, HasLanes: true) : new(0.9f, 1, junk, 62, HasLanes: true),
            new(isNarrow ? 0.78f : 0.84f, isNarrow ? 0.3f : 0.85f, [PictureKeys.Product("Newspaper"), PictureKeys.Currency(CurrencyType.Cash)]),
            new(0.84f, 0.62f, ["Picture.Truck.Empty", "Picture.Truck.Empty"], 132, HasLanes: true),
        ];
        return view;
    }

    /// <summary>
    /// Locked stations are counted from the end: three stations with one locked and isNarrow set
    /// give Open, Weak, Locked.
    /// </summary>
    static StatisticsSectionView Section(StationType type, string picture, string value, int count, int locked = 0, bool isNarrow = false)
    {
        var section = new StatisticsSectionView(type, UpgradeableStatSpritesConfig.GetIcon(type, isFriction: false)) { Picture = { Key = picture },
            ValueText = { Text = value }, IsBottleneck = isNarrow };
        section.ShowStations([.. Enumerable.Range(0, count).Select(i =>
            i >= count - locked ? StationState.Locked : isNarrow && i == 1 ? StationState.Weak : StationState.Open)]);
        return section;
    }
}
