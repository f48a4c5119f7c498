/*
 * Takes typed letters from the input on each update while it owns the keyboard. The static focused
 * field names the one owner, and a newly pressed field makes the former owner leave first. The
 * label holds the text as typed, text the value last shown or committed, and Leave compares the
 * two to see whether Entered is due.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Cheats;

/// <summary>One line to type into. A press gives it the keyboard, Enter or a press elsewhere takes it away.</summary>
sealed class ConsoleTextField : Button
{
    static ConsoleTextField? focused;

    readonly Label label;
    string text;

    public ConsoleTextField(string text) : base(Rgba.Of(0x101522), 12)
    {
        this.text = text;
        (OutlineWidth, Outline) = (3, Rgba.Of(0x46506E));
        Height = 64;
        label = Add(new Label(text, ConsoleStyle.Text) { Anchor = Anchor.FillMiddle, Margin = new(16, 0) });
    }

    public string Text => label.Text;

    /// <summary>After each letter.</summary>
    public event Action<string>? Typed;

    /// <summary>When it loses the keyboard with another text than before.</summary>
    public event Action<string>? Entered;

    public void Show(string value)
    {
        // A value from outside is dropped while somebody types here, as it would overwrite the
        // unfinished text.
        if (focused == this) return;
        text = value;
        label.Text = value;
    }

    protected override void OnPressed()
    {
        focused?.Leave();
        focused = this;
        Outline = Rgba.Of(0xFFD35A);
    }

    protected override void OnDisabled()
    {
        if (focused == this) Leave();
    }

    protected override void OnUpdate()
    {
        if (focused != this) return;
        var input = Tree!.Input;
        // Letters are added before Backspace is applied: "ab" plus "c" and Backspace in one update
        // gives "ab" again, and Typed stays silent.
        var typed = label.Text + string.Concat(input.Typed);
        if (input.WasPressed(Key.Backspace) && typed.Length > 0) typed = typed[..^1];
        if (typed != label.Text)
        {
            label.Text = typed;
            Typed?.Invoke(typed);
        }
        if (input.WasPressed(Key.Enter)) Leave();
    }

    void Leave()
    {
        // Focus and text are settled before Entered fires, so a handler can already call Show on
        // this field.
        focused = null;
        Outline = Rgba.Of(0x46506E);
        if (label.Text == text) return;
        text = label.Text;
        Entered?.Invoke(text);
    }
}
