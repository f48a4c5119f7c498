/*
 * Shows a small card, a bar of collected copies and one star in a row that is fixed once it is
 * built.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Spare cards on their way to the next star.</summary>
public sealed class CopiesRow : Row
{
    public CopiesRow(CardFace card, int has, int needs)
    {
        (Gradient, Radius, MinHeight, Padding, Spacing) = (UiStyle.Row, UiStyle.RowRadius, 92, new(14, 8, 20, 8), 20);
        // With 5 of 4 copies the bar stops at full while the text still says 5/4.
        Children.Add([
            new MiniCard(card) { Size = new(64, 78) },
            new ProgressBar(UiStyle.Amber, 44) { Grow = 1, Value = MathF.Min(1, has / (float)needs), Text = $"{has}/{needs}" },
            new StarsView(1, 54),
        ]);
    }
}
