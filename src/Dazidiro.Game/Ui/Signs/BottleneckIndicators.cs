/*
 * Marks each unlocked station that belongs to the current weak link with a tappable alert at the
 * corner of its sign. Changes of the bottleneck, of the number of weak stations or of a station's
 * unlocking all lead to the same refresh, which decides anew for every station. A mark is made the
 * first time its station is too weak and afterwards only shown or hidden. A tap on it opens the
 * upgrade panel and shows a banner.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Levels;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Marks the stations that hold the junkyard up, so that the next upgrade is never a riddle.</summary>
public sealed class BottleneckIndicators
{
    /// <summary>
    /// Holds a mark for each station that was ever too weak; entries stay, so a hidden mark is used
    /// again.
    /// </summary>
    readonly Dictionary<IStationModel, BottleneckIndicatorView> shown = [];
    readonly LevelWorld level;
    readonly YardOverlay overlay;
    readonly IBottleneckModel bottleneck;
    readonly IStationsBottleneckModel weakStations;
    readonly IAllStationsCollectionModel stations;
    readonly StationSignsController signs;
    readonly IStationUpgradePanelModel panel;
    readonly IFeedbackBannerModel banner;

    public BottleneckIndicators(
        LevelWorld level, YardOverlay overlay, IBottleneckModel bottleneck, IStationsBottleneckModel weakStations, IAllStationsCollectionModel stations,
        StationSignsController signs, IStationUpgradePanelModel panel, IFeedbackBannerModel banner, IDisposer disposer)
    {
        this.level = level;
        this.overlay = overlay;
        this.bottleneck = bottleneck;
        this.weakStations = weakStations;
        this.stations = stations;
        this.signs = signs;
        this.panel = panel;
        this.banner = banner;
        bottleneck.CurrentBottleneck.SubscribeBlind(Refresh).AddTo(disposer);
        weakStations.BottleneckStations.ObserveCountChanged().SubscribeBlind(Refresh).AddTo(disposer);
        // A locked station is not marked, so unlocking can change the answer even when the
        // bottleneck stays the same.
        foreach (var station in stations.All) station.UnlockModel.IsUnlocked.IfSwitchedToTrue().SubscribeBlind(Refresh).AddTo(disposer);
    }

    void Refresh()
    {
        foreach (var station in stations.All)
        {
            var isTooWeak = IsTooWeak(station);
            if (isTooWeak && !shown.ContainsKey(station))
            {
                var place = level.Station(station.StationType, station.Id).Find(StationNodes.Sign, inactive: true)!;
                // The signs must already hold this station's sign, since the mark reads its size
                // on each update.
                var mark = overlay.Marks.Add(new BottleneckIndicatorView(place, signs[station]) { Name = $"Weak.{station.StationType}.{station.Id}" });
                mark.Button.OnClickAsObservable().Subscribe(() => Explain(station)).AddTo(mark.Lifetime);
                // The room is made for the visible disc, not for the transparent button that holds
                // it.
                overlay.Room.Add(place, mark, mark.Sign);
                shown.Add(station, mark);
            }
            if (shown.TryGetValue(station, out var view)) view.Active = isTooWeak;
        }
    }

    void Explain(IStationModel station)
    {
        panel.OpenAt(station.StationType, station.Id);
        banner.ShowBanner(LocalizationService.Localize("Feedback.Bottleneck"));
    }

    /// <summary>Where no station of a weak link is worse than the others, all of them are meant. Too few trucks: that is for the garages.</summary>
    bool IsTooWeak(IStationModel station)
    {
        var link = station.StationType == StationType.Garage ? Bottleneck.TruckTransferRate : station.StationType.ToBottleneck();
        // None is ruled out first, because HasFlag is true for a flag of value zero.
        if (link == Bottleneck.None || !bottleneck.CurrentBottleneck.Value.HasFlag(link) || !station.UnlockModel.IsUnlocked.Value) return false;
        var weak = weakStations.BottleneckStations;
        // All is true for a list without this type, even an empty one. With stations 1 and 2 of a
        // type and only 2 listed, 2 alone is marked; with neither listed, both are.
        return weak.Contains(new(station.StationType, station.Id)) || weak.All(other => other.StationType != station.StationType);
    }
}

/// <summary>A mark at the corner of a station's sign, to be tapped.</summary>
public sealed class BottleneckIndicatorView : WorldWidget
{
    const float Side = 50, FarthestCorner = 55; // from the middle: a face or an arrow makes the sign longer on the other side

    readonly StationSign stationSign;

    public BottleneckIndicatorView(SceneNode place, StationSign stationSign) : base(ScreenAnchor.Of(place))
    {
        this.stationSign = stationSign;
        (FullSizeAt, Growth) = (StationSign.EyeDistance, StationSign.NearGrowth); // stays at the corner of the sign
        Size = new(0);
        Button = Add(new ReactiveButton(Rgba.Clear) { Name = "Explain", Anchor = Anchor.Centre, Size = new(UiStyle.TouchTarget) });
        // Takes no touches itself, so that taps go to the button that holds it.
        Sign = Button.Add(new Box(UiStyle.Red, Side / 2)
        {
            Anchor = Anchor.Centre, Size = new(Side), Shadow = UiStyle.PillShadow, Outline = Rgba.White, OutlineWidth = 4, TakesTouches = false,
            Children = { new Picture(PictureKeys.Alert, 30) { Anchor = Anchor.Centre } },
        });
    }

    public ReactiveButton Button { get; }

    /// <summary>What can be seen of it.</summary>
    public UiNode Sign { get; }

    /// <summary>
    /// Follows the sign when its size changes. A sign 80 wide and 60 high puts the mark at (57,
    /// -64); from a width of 110 on, X stays at 72.
    /// </summary>
    protected override void OnUpdate() =>
        Button.Position = new(MathF.Min(stationSign.Button.Size.X / 2, FarthestCorner) + 17, -stationSign.Button.Size.Y - 4);
}
