using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Entities;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>On a sorter's heap, where no truck's sign covers it: what it holds. It turns amber before trucks have to wait, and red when they do.</summary>
public sealed class SorterSign : StoreSign
{
    readonly CapacitanceVisualComponent store;
    readonly ProgressBar bar = new(UiStyle.Blue, height: 24);
    double told;

    public SorterSign(IEntity sorter) : base(sorter.Get<TransformComponent>().Transform)
    {
        store = sorter.Get<CapacitanceVisualComponent>();
        Bars.Children.Add(bar);
        Show();
    }

    protected override void OnUpdate() => Show();

    void Show()
    {
        Bars.Active = store.Level.CurrentValue > 0.01f;
        bar.Value = store.Level.CurrentValue;
        bar.Fill = store.IsFull ? UiStyle.Red : store.ShowsWarning ? UiStyle.Amber : UiStyle.Blue;
        var pieces = Math.Ceiling(store.LastAmountValue); // parts of them would only flicker while a truck tips
        if (told == pieces) return;
        told = pieces;
        bar.Text = Numbers.MinifiedStat(told);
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
        Bars.Active = material.Active = work.CapacityProgress.IsProcessing;
        stock.Value = work.CapacityProgress.CurrentValue;
        batch.Value = work.BurnProgress.CurrentValue;
    }
}

/// <summary>Bars that hang below a place in the world.</summary>
public abstract class StoreSign : WorldWidget
{
    protected const float BarHeight = 14;

    private protected StoreSign(SceneNode place) : base(ScreenAnchor.Of(place))
    {
        (FullSizeAt, Growth) = (StationSign.EyeDistance, StationSign.NearGrowth);
        Pivot = Origin = new(0.5f, 0);
        Size = new(104, 44);
        Bars = Add(new Column { Anchor = Anchor.Fill, Margin = new(0, 6, 0, 0), Spacing = 4 });
    }

    internal Column Bars { get; }
}
