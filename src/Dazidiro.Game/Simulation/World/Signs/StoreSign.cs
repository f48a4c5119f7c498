/*
 * Shows the fill of sorters and the stock and batch of workshops as bars that hang under the
 * station's sign. The base class pins the widget to a scene node and offers the Bars column; each
 * subclass fills that column once in its constructor. After that, Show copies the values from the
 * entity's components, once at construction and again on each update. The signs only read these
 * components, which the display systems write.
 */
using Dazidiro.App;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Ui;

namespace Dazidiro.Simulation;

/// <summary>Under a station's sign: how full it is. It turns red before trucks have to wait.</summary>
public sealed class SorterSign : StoreSign
{
    readonly CapacitanceVisualComponent store;
    readonly ProgressBar bar = new(UiStyle.Blue, BarHeight);
    readonly Box full;

    public SorterSign(IEntity sorter, SceneNode place) : base(place)
    {
        store = sorter.Get<CapacitanceVisualComponent>();
        Bars.Children.Add(bar);
        // Covers the whole bar, so the warning replaces the blue instead of standing beside it.
        // Show switches it on and off.
        full = bar.Add(new Box(UiStyle.Red, BarHeight / 2) { Anchor = Anchor.Fill, TakesTouches = false });
        Show();
    }

    protected override void OnUpdate() => Show();

    void Show()
    {
        // At one per cent or less the bar is hidden, so a store that is practically empty shows
        // none.
        Bars.Active = store.Level.CurrentValue > 0.01f;
        bar.Value = store.Level.CurrentValue;
        full.Active = store.ShowsWarning;
    }
}

/// <summary>Under a workshop's sign: what it recycles, its stock and its batch.</summary>
public sealed class WorkshopSign : StoreSign
{
    const float BadgeSize = 54;

    readonly RecycleProgressUIComponent work;
    readonly ProgressBar stock = new(UiStyle.Amber, BarHeight), batch = new(UiStyle.Green, BarHeight);
    readonly Box material;

    public WorkshopSign(IEntity workshop, SceneNode place) : base(place)
    {
        work = workshop.Get<RecycleProgressUIComponent>();
        Bars.Children.Add([stock, batch]);
        // The material of a workshop is read only here, so the badge keeps its picture for the
        // life of the sign. Its offset is -54 + 6 = -48: its own width, less 6.
        material = Add(new Box(UiStyle.Row, BadgeSize / 2)
        {
            Anchor = Anchor.Left, Size = new(BadgeSize), Position = new(-BadgeSize + 6, 0), Shadow = UiStyle.PillShadow, TakesTouches = false,
            Children = { new Picture(PictureKeys.Material(workshop.Get<RecycleComponent>().RecycleType)) { Anchor = Anchor.Fill } },
        });
        Show();
    }

    protected override void OnUpdate() => Show();

    void Show()
    {
        // CapacityProgress is processing while the store holds more than nothing. An empty
        // workshop therefore shows neither bars nor badge, even if a batch is still burning.
        Bars.Active = material.Active = work.CapacityProgress.IsProcessing;
        stock.Value = work.CapacityProgress.CurrentValue;
        batch.Value = work.BurnProgress.CurrentValue;
    }
}

/// <summary>Bars that hang below the place where a station has its sign.</summary>
public abstract class StoreSign : WorldWidget
{
    protected const float BarHeight = 14;

    /// <summary>
    /// Only classes of the same assembly can derive from it.
    /// </summary>
    private protected StoreSign(SceneNode place) : base(ScreenAnchor.Of(place))
    {
        (FullSizeAt, Growth) = (StationSign.EyeDistance, StationSign.NearGrowth);
        // Pins the middle of the upper edge to the anchor, so the bars hang down from there and
        // scale around that point.
        Pivot = Origin = new(0.5f, 0);
        // Two bars of 14 with a gap of 4 take 32 of the 44 in height; a third one would not fit.
        Size = new(104, 44);
        Bars = Add(new Column { Anchor = Anchor.Fill, Margin = new(0, 6, 0, 0), Spacing = 4 });
    }

    protected Column Bars { get; }
}
