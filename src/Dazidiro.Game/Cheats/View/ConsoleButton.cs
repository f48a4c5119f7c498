/*
 * A console button whose label dims while it is pressed. Clicked is looked up at each click, so a
 * replaced action takes effect from the next one.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Cheats;

sealed class ConsoleButton : Button
{
    readonly Label label;

    public ConsoleButton(string text, Action clicked, float width = 0) : base(ConsoleStyle.Control, 12)
    {
        Clicked = clicked;
        Height = 60;
        // Zero, the default, leaves the width to the layout.
        if (width > 0) Width = width;
        label = Add(new Label(text, ConsoleStyle.Text) { Anchor = Anchor.Fill, Align = Align.Centre, Margin = new(14, 3), Wraps = true });
    }

    /// <summary>
    /// The colour is set either way; the width of 4 or 0 decides whether the outline shows.
    /// </summary>
    public bool IsChosen { set => (Outline, OutlineWidth) = (ConsoleStyle.Chosen, value ? 4 : 0); }

    public string Text { set => label.Text = value; }
    public TextStyle Style { set => label.Style = value; }
    public Align Align { set => label.Align = value; }

    public Action Clicked { get; set; }

    protected override void OnPressed() => label.Alpha = 0.5f;
    protected override void OnReleased() => label.Alpha = 1;
    /// <summary>
    /// A press that ends without a click must restore the label too, or it would stay dim.
    /// </summary>
    protected override void OnCancelled() => label.Alpha = 1;
    protected override void OnClicked() => Clicked();
}
