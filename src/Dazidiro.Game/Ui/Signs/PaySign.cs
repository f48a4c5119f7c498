/*
 * Mirrors a workshop's reward view in a label, reading it once in the constructor and again on
 * each update. The label rises and fades with the view's values and is hidden while there is
 * nothing to show.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Entities;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>The cash that rises over a workshop's sign when a batch is done.</summary>
public sealed class PaySign : WorldWidget
{
    const float Start = StationSign.LevelHeight, RiseHeight = 80;

    readonly StationRewardView reward;
    readonly Label cash;
    double shown;

    public PaySign(IEntity workshop, SceneNode place) : base(ScreenAnchor.Of(place))
    {
        (FullSizeAt, Growth) = (StationSign.EyeDistance, StationSign.NearGrowth);
        reward = workshop.Get<StationRewardComponent>().View;
        cash = Add(new Label("", UiStyle.Bright(46) with { Color = UiStyle.Gold }) { Anchor = Anchor.Bottom });
        Show();
    }

    protected override void OnUpdate() => Show();

    void Show()
    {
        cash.Active = reward.IsActive && reward.Reward > 0;
        if (!cash.Active) return;
        // An alpha of 0.75 still gives full opacity, 0.25 gives half.
        cash.Tint = Rgba.White.Fade(MathF.Min(1, 2 * reward.Alpha)); // readable for half of its way
        cash.Position = new(0, -Start - RiseHeight * reward.Rise);
        // The text is formatted only when the amount changes. The initial 0 can't hide a first
        // reward, as only amounts above zero get here.
        if (shown == reward.Reward) return;
        shown = reward.Reward;
        cash.Text = "+" + LocalizationService.CurrencyAmount(shown);
    }
}
