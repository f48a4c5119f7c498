/*
 * Shows a text in a mask and, if it is wider than the mask, scrolls two copies of it leftwards in
 * an endless chain. A new text or size only sets textChanged; the next OnUpdate then lays both
 * copies out afresh, and later ones scroll. The first label is the source, the second its copy.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A text on one line that runs round and round when it is too long for its place.</summary>
public sealed class LoopingTextView : Mask
{
    readonly Label[] texts;
    bool shouldScroll, textChanged = true;

    public LoopingTextView(string text, TextStyle? style = null, Align align = Align.Start)
    {
        texts = [Add(new Label(text, style)), Add(new Label(text, style))];
        foreach (var part in texts) (part.Anchor, part.Shrinks, part.InLayout) = (Anchor.Left, false, false);
        Alignment = align;
        texts[0].TextChanged += () => textChanged = true;
    }

    public string Text { get => texts[0].Text; set => texts[0].Text = value; }

    /// <summary>Where a text stands that fits.</summary>
    public Align Alignment { get; set; }

    /// <summary>Units in a second.</summary>
    public float ScrollSpeed { get; set; } = 30;

    /// <summary>Gap before the text comes again, as a share of the width.</summary>
    public float SpacingOffset { get; set; } = 0.5f;

    protected override float MeasureWidth() => texts[0].PreferredWidth;
    protected override float MeasureHeight(float width) => texts[0].NaturalHeight(texts[0].PreferredWidth);

    protected override void Arrange(Vector2 size)
    {
        base.Arrange(size);
        // Whether it fits, where it stands and the gap all depend on the size.
        textChanged = true;
    }

    protected override void OnUpdate()
    {
        if (textChanged) Lay();
        else if (shouldScroll) Scroll();
    }

    void Lay()
    {
        textChanged = false;
        var width = texts[0].PreferredWidth;
        shouldScroll = width > Size.X;
        // Only the first label reports changes, so this copying does not ask for another layout.
        texts[1].Text = texts[0].Text;
        texts[1].Active = shouldScroll;
        var start = shouldScroll ? 0 : (Size.X - width) * (Alignment switch { Align.Centre => 0.5f, Align.End => 1, _ => 0 });
        texts[0].Position = new(start, 0);
        texts[1].Position = new(width + Spacing, 0);
    }

    void Scroll()
    {
        var step = ScrollSpeed * Tree!.Clock.UnscaledDeltaTime;
        var width = texts[0].PreferredWidth;
        for (var i = 0; i < 2; i++)
        {
            texts[i].Position -= new Vector2(step, 0);
            // A copy that has left on the left queues up behind the other. With size 200, width
            // 300 and gap 100 they start at 0 and 400; once the first passes -300, the other is
            // near 100 and the first goes to about 500.
            if (texts[i].Position.X + width < 0) texts[i].Position = new(texts[1 - i].Position.X + width + Spacing, 0);
        }
    }

    float Spacing => Size.X * SpacingOffset;
}
