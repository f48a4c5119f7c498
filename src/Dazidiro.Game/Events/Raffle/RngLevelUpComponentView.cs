/*
 * Lays out the level and its meaning on the left and the price button on the right. It holds no
 * rules: the controller fills Level and LevelUpButton and passes PlayHit to the particle effect.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>How good the prizes are, and better ones for the event's cash.</summary>
public sealed class RngLevelUpComponentView : Row
{
    public RngLevelUpComponentView()
    {
        Name = "RngLevel";
        (Align, Radius, Gradient, Padding, Spacing) = (Align.Centre, 36, RaffleDesk.Dent, new(26, 0, 20, 0), 12);
        var meaning = new Label("", UiStyle.Bright(27));
        meaning.SetText(() => LocalizationService.Localize("Panel.LuckyWheel.LevelUp"));
        // Zero width with Grow lets the texts take what the button's fixed 258 leaves.
        Children.Add([new Column { Grow = 1, Width = 0, Children = { Level, meaning } }, LevelUpButton]);
    }

    public Label Level { get; } = new("", UiStyle.Bright(46) with { Color = UiStyle.Gold }) { Origin = new(0, 0.5f) };
    public HoldButton LevelUpButton { get; } =
        new("", ButtonStyle.Yellow, PictureKeys.Currency(CurrencyType.Cash, atEvent: true)) { Name = "LevelUp", Width = 258, Height = 108, HasPrice = true };

    /// <summary>The better prizes have arrived.</summary>
    public void PlayHit()
    {
        // Jumps to 1.3 at once and then eases back to 1, growing from the left edge because of the
        // label's Origin.
        Level.Scale = new(1.3f);
        Level.ScaleTo(1, 0.35f).Ease(Ease.OutBack);
    }
}
