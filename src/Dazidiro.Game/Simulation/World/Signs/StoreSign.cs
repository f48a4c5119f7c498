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
        full = bar.Add(new Box(UiStyle.Red, BarHeight / 2) { Anchor = Anchor.Fill, TakesTouches = false });
        Show();
    }

    protected override void OnUpdate() => Show();

    void Show()
    {
        Bars.Active = store.Level.CurrentValue > 0.01f;
        bar.Value = store.Level.CurrentValue;
        full.Active = store.ShowsWarning;
    }
}

/// <summary>Under a workshop's sign: its stock and its batch, and the cash that rises when one is done.</summary>
public sealed class WorkshopSign : StoreSign
{
    const float RiseHeight = 110;

    readonly RecycleProgressUIComponent work;
    readonly StationRewardView reward;
    readonly ProgressBar stock = new(UiStyle.Amber, BarHeight), batch = new(UiStyle.Green, BarHeight);
    readonly Label cash;
    double shown;

    public WorkshopSign(IEntity workshop, SceneNode place) : base(place)
    {
        work = workshop.Get<RecycleProgressUIComponent>();
        reward = workshop.Get<StationRewardComponent>().View;
        Bars.Children.Add([stock, batch]);
        cash = Add(new Label("", UiStyle.Heading with { Color = UiStyle.Gold }) { Anchor = Anchor.Top, Pivot = new(0.5f, 1) });
        Show();
    }

    protected override void OnUpdate() => Show();

    void Show()
    {
        Bars.Active = work.CapacityProgress.IsProcessing;
        stock.Value = work.CapacityProgress.CurrentValue;
        batch.Value = work.BurnProgress.CurrentValue;

        cash.Active = reward.IsActive && reward.Reward > 0;
        if (!cash.Active) return;
        cash.Tint = Rgba.White.Fade(reward.Alpha);
        cash.Position = new(0, -RiseHeight * reward.Rise);
        if (shown == reward.Reward) return;
        shown = reward.Reward;
        cash.Text = "+" + LocalizationService.CurrencyAmount(shown);
    }
}

/// <summary>Bars that hang below the place where a station has its sign.</summary>
public abstract class StoreSign : WorldWidget
{
    protected const float BarHeight = 14;
    const float EyeDistance = 550; // at which it has its own size

    private protected StoreSign(SceneNode place) : base(ScreenAnchor.Of(place))
    {
        (FullSizeAt, Growth) = (EyeDistance, 0.35f); // like the sign above it
        Pivot = Origin = new(0.5f, 0);
        Size = new(104, 44);
        Bars = Add(new Column { Anchor = Anchor.Fill, Margin = new(0, 6, 0, 0), Spacing = 4 });
    }

    protected Column Bars { get; }
}
