/*
 * Shows a card's small picture, a bar of copies owned against copies needed, and a star.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Spare cards on their way to the next star.</summary>
public sealed class CopiesRow : Row
{
    readonly UiNode card = new() { Size = new(64, 78) };
    readonly ProgressBar bar = new(UiStyle.Amber, 44) { Grow = 1 };

    public CopiesRow()
    {
        Name = "Copies";
        (Gradient, Radius, MinHeight, Padding, Spacing) = (UiStyle.Row, UiStyle.RowRadius, 92, new(14, 8, 20, 8), 20);
        Children.Add([card, bar, new StarsView(1, 54)]);
    }

    public CardFace Card
    {
        set
        {
            // Clearing first keeps one picture in the slot when the card changes.
            card.Children.Clear();
            card.Add(new MiniCard(value) { Anchor = Anchor.Fill });
        }
    }

    /// <summary>
    /// The inner maximum avoids division by zero, so 3 of 0 gives a full bar.
    /// </summary>
    public void Show(int has, int needs) => (bar.Value, bar.Text) = (MathF.Min(1, has / (float)Math.Max(1, needs)), $"{has}/{needs}");
}
