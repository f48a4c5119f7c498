/*
 * Builds a dark button over the whole window and on it a column of title, items and hint. The
 * column takes no touches, so a tap on it goes through to the button, which closes the panel. The
 * tiles come from outside: PlayArrival animates those that are in the container when it is called,
 * so they must be added first.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>What the player got, piece by piece, with nothing beside it. A tap anywhere goes on.</summary>
public sealed class DefaultFeedbackPanelView : PanelView
{
    const float BetweenTiles = 0.12f;

    public DefaultFeedbackPanelView()
    {
        var screen = Add(new ReactiveButton(Rgba.Of(0x0B1430, 0.82f)) { Name = "Continue", Anchor = Anchor.Fill });
        var content = Add(new Column
        {
            Anchor = Anchor.FillMiddle, Margin = new(60, 0), Spacing = 64,
                Children = { TitleText, new UiNode { Children = { new RaysImage(760) { Color = UiStyle.Gold.Fade(0.28f) }, ItemContainer } }, ContinueText },
        });
        content.Touchable = false;
        TitleText.SetText(() => LocalizationService.Localize("Panel.Rewards.Title"));
        ContinueText.SetText(() => LocalizationService.Localize("Panel.Rewards.Continue"));
        CloseButtons.Add(screen);
        OpenTransition = PanelTransitions.FadeIn(this);
        CloseTransition = PanelTransitions.FadeOut(this);
    }

    public Label TitleText { get; } = new("", UiStyle.Bright(84) with { Color = UiStyle.Gold }) { Align = Align.Centre };
    public GameItemContainerView ItemContainer { get; } =
        new() { Anchor = Anchor.FillTop, MaxScalingType = GameItemStepScalingType.XL, Captions = UiStyle.Bright(30) };
    public Label ContinueText { get; } = new("", UiStyle.Bright(38)) { Align = Align.Centre };

    /// <summary>One after the other they jump into their places.</summary>
    public void PlayArrival()
    {
        for (var i = 0; i < ItemContainer.Children.Count; i++)
        {
            var tile = ItemContainer.Children[i];
            // Scale zero keeps the tile out of sight during its delay; otherwise it would stand
            // there at full size before its turn.
            tile.Scale = default;
            // The first tile starts after 0.15 seconds and the fourth after 0.15 + 3 × 0.12 =
            // 0.51.
            tile.ScaleTo(1, 0.35f).Ease(Ease.OutBack).Delay(0.15f + i * BetweenTiles);
        }
    }
}
