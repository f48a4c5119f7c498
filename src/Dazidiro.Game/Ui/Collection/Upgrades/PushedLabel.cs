/*
 * Keeps two labels, so that a changed text can slide in from below while the old one leaves at the
 * top.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>A number that is pushed out by the next one.</summary>
public sealed class PushedLabel : Mask
{
    const float Seconds = 0.15f;

    readonly Label current, previous;

    public PushedLabel(TextStyle style)
    {
        current = Add(new Label("", style) { Anchor = Anchor.Fill });
        previous = Add(new Label("", style) { Anchor = Anchor.Fill, Active = false, InLayout = false });
    }

    public string Text
    {
        get => current.Text;
        set
        {
            // Setting the same text again must not replay the slide.
            if (current.Text == value) return;
            // Empty text or a label outside the tree has nothing to push out, so the new text
            // appears at once.
            var isFirst = current.Text.Length == 0 || Tree is null;
            (previous.Text, current.Text) = (current.Text, value);
            if (isFirst) return;
            previous.Active = true;
            (previous.Position, current.Position) = (default, new(0, Size.Y));
            previous.MoveYTo(-Size.Y, Seconds).OnCompleted(() => previous.Active = false);
            current.MoveYTo(0, Seconds);
        }
    }

    /// <summary>
    /// Measures the new text alone; the outgoing label is kept out of the layout.
    /// </summary>
    protected override float MeasureWidth() => current.NaturalWidth;
    protected override float MeasureHeight(float width) => current.NaturalHeight(width);
}
