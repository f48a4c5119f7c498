using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>One line to type into. A press gives it the keyboard, Enter or a press on another one takes it away.</summary>
public sealed class TextField : Button
{
    static TextField? focused;

    readonly Label label;
    readonly TextFieldStyle style;
    string text;

    public TextField(string text = "", TextFieldStyle? style = null)
    {
        this.text = text;
        this.style = style ?? TextFieldStyle.Game;
        (Gradient, Radius, Height) = (this.style.Fill, this.style.Radius, this.style.Height);
        (OutlineWidth, Outline) = (3, this.style.Line);
        label = Add(new Label(text, this.style.Text) { Anchor = Anchor.FillMiddle, Margin = new(16, 0) });
    }

    public string Text => label.Text;

    /// <summary>After each letter.</summary>
    public event Action<string>? Typed;

    /// <summary>When it loses the keyboard with another text than before.</summary>
    public event Action<string>? Entered;

    /// <summary>Unless somebody types.</summary>
    public void Show(string value)
    {
        if (focused == this) return;
        text = value;
        label.Text = value;
    }

    /// <summary>Also while somebody types, who then begins anew.</summary>
    public void Clear() => label.Text = text = "";

    /// <summary>As if it was pressed.</summary>
    public void TakeKeyboard()
    {
        focused?.Leave();
        focused = this;
        Outline = style.FocusedLine;
    }

    protected override void OnPressed() => TakeKeyboard();

    protected override void OnDisabled()
    {
        if (focused == this) Leave();
    }

    protected override void OnUpdate()
    {
        if (focused != this) return;
        var input = Tree!.Input;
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
        focused = null;
        Outline = style.Line;
        if (label.Text == text) return;
        text = label.Text;
        Entered?.Invoke(text);
    }
}

public sealed record TextFieldStyle(TextStyle Text, Rgba Fill, Rgba Line, Rgba FocusedLine, float Radius, float Height)
{
    public static readonly TextFieldStyle Game = new(UiStyle.Text, Rgba.White, UiStyle.PaleInk, Rgba.Of(0x3C9BDC), UiStyle.RowRadius, UiStyle.TouchTarget);
}
