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
        var view = new StatisticsPanelView { TitleText = { Text = "What holds us up?" }, CashPerSecondText = { Text = "250.31M/s" },
            DialogText = { Text = isNarrow ? $"The {"sorters".Colorize(UiStyle.Bad)} can't keep up." : "Everything fits. Tea?" } };
        if (!isNarrow) view.Speaker.Key = PictureKeys.Speaker("Marga", "Happy");
        string[] junk = ["Piece.Paper", "Piece.Plastic", "Piece.Metal", "Piece.Glass"];
        var crane = new StatisticsSectionView(PictureKeys.Station(StationType.PickUp, 0, 2), "Cranes", PictureKeys.Load, "4.1K/s");
        var truck = new StatisticsSectionView("Picture.Truck.Endurance.Blue", "Trucks", PictureKeys.Unload, "3.6K/s");
        var sorter = new StatisticsSectionView(PictureKeys.Station(StationType.DropOff, 1, 1), "Sorters", PictureKeys.Tray,
            isNarrow ? "1.2M/1.2M" : "640K/2.4M", isNarrowest: isNarrow);
        var workshop = new StatisticsSectionView(PictureKeys.Station(StationType.Recycle, 0, 2), "Workshops", PictureKeys.Cycle, "3.2K/s");
        var pitStop = new StatisticsSectionView(PictureKeys.Station(StationType.Maintenance, 0, 1), "Pit Stop", PictureKeys.Wrench, "Nobody waits");
        for (var i = 1; i <= 5; i++) crane.AddStation(i, isLocked: i > 4);
        for (var i = 1; i <= 2; i++) truck.AddStation(i);
        for (var i = 1; i <= 3; i++) sorter.AddStation(i, isWeak: isNarrow && i == 2, isLocked: i == 3);
        for (var i = 1; i <= 5; i++) workshop.AddStation(i, isLocked: i > 4);
        pitStop.AddStation(1);
        view.Show([
            (crane, new(1, 1, junk)),
            (truck, new(0.86f, 1, ["Picture.Truck.Speedy.Red", "Picture.Truck.Endurance.Blue"], 128, HasLanes: true)),
            (sorter, isNarrow ? new(0.34f, 1, junk, 40, IsNarrowest: true, HasLanes: true) : new(0.9f, 1, junk, 62, HasLanes: true)),
            (workshop, new(isNarrow ? 0.78f : 0.84f, isNarrow ? 0.3f : 0.85f, ["Product.Newspaper", "Currency.Cash", "Product.Can", "Currency.Cash"], 54)),
            (pitStop, new(0.84f, 0.62f, ["Picture.Truck.Empty", "Picture.Truck.Empty"], 132, HasLanes: true)),
        ]);
        return view;
    }
}
