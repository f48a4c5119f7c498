using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>Bolts that gather by themselves: how many lie there, how fast they come, how full the crate is.</summary>
sealed class BoltCrate : Box
{
    public BoltCrate(string amount, string speed, float full) : base(UiStyle.Paper, 34)
    {
        Size = new(226, 108);
        Shadow = UiStyle.CardShadow;
        Children.Add([
            new Picture(PictureKeys.BoltDelivery, 112) { Anchor = Anchor.Left, Position = new(-4, -8) },
            new Label(amount, UiStyle.Dark(44)) { Anchor = Anchor.TopRight, Margin = new(0, 6, 22, 0) },
            new Label(speed, UiStyle.Small) { Anchor = Anchor.TopRight, Margin = new(0, 50, 22, 0) },
            new ProgressBar(UiStyle.Blue, 14) { Anchor = Anchor.FillBottom, Margin = new(16, 0, 16, 10), Value = full },
        ]);
    }
}
