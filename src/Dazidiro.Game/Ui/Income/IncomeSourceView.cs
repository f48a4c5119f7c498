/*
 * A card for one source of income: picture, name, time left, coins, and a button on the right. The
 * constructor builds the row once, and the other members only change what stands in it. Coins come
 * through Show, the countdown through ShowTime, and a purchase button can be added later beside
 * MoreButton, which the creator hides if it has no use.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Somebody or something that makes the yard pay more, with the way to more of it.</summary>
public sealed class IncomeSourceView : Column
{
    const float PictureSize = 164, ButtonWidth = 246;

    readonly Picture picture;
    readonly Label name = new("", UiStyle.Dark(38)), timeText = new("", UiStyle.Bright(28));
    readonly Row time, row;
    readonly CoinShare share = new();

    public IncomeSourceView(string picture, string term, PushButton more)
    {
        (Radius, Gradient, Shadow, Padding, Spacing) = (UiStyle.CardRadius, UiStyle.Row, UiStyle.PillShadow, new(18, 12, 22, 14), 12);
        (more.Width, more.Height) = (ButtonWidth, 108);
        MoreButton = more;
        name.SetText(() => LocalizationService.Localize(term));
        time = new Row { Height = 44, Padding = new(8, 0, 16, 0), Spacing = 4, Radius = 22, Gradient = UiStyle.Purple, Active = false,
            Children = { new Picture(PictureKeys.Clock, 34), timeText } };
        // The middle column grows into the width that picture and button leave, which pushes the
        // button to the right edge. The parameter picture hides the field of that name, hence
        // this.
        row = Add(new Row { Spacing = 18, Children = { (this.picture = new Picture(picture, PictureSize)),
            new Column { Grow = 1, Spacing = 8, Align = Align.Start, Children = { new Row { Spacing = 14, Children = { name, time } }, share } }, more } });
    }

    public PushButton MoreButton { get; }

    public string Title { set => name.Text = value; }

    /// <inheritdoc cref="CoinShare.CoinPicture"/>
    public string CoinPicture { set => share.CoinPicture = value; }

    /// <summary>Puts a button that sells it where others have theirs.</summary>
    public void AddPurchaseButton(UiNode button)
    {
        // As wide as MoreButton, so it fills the same place when that one is hidden; the height is
        // the caller's. The card does not remove it again: that is up to whoever made the button.
        button.Width = ButtonWidth;
        row.Add(button);
    }

    /// <inheritdoc cref="CoinShare.Show"/>
    public void Show(int coins, int promised = 0)
    {
        share.Show(coins, promised);
        // A source that only promises coins has a dulled picture. Show(3) turns it back to full
        // colour, as promised is then 0.
        picture.Tint = promised > 0 ? Rgba.Of(0xAEB9D4) : Rgba.White;
    }

    /// <inheritdoc cref="CoinShare.Drop"/>
    public void Drop() => share.Drop();

    /// <param name="left">That it still works; nothing for zero.</param>
    public void ShowTime(TimeSpan left)
    {
        time.Active = left > TimeSpan.Zero;
        timeText.Text = LocalizationService.Countdown(left);
    }
}
