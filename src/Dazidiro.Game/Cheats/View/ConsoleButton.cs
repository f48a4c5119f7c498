using Dazidiro.Engine.Interface;

namespace Dazidiro.Cheats;

sealed class ConsoleButton : Button
{
    readonly Label label;

    public ConsoleButton(string text, Action clicked, float width = 0) : base(ConsoleStyle.Control, 12)
    {
        Clicked = clicked;
        Height = 64;
        if (width > 0) Width = width;
        label = Add(new Label(text, ConsoleStyle.Text) { Anchor = Anchor.FillMiddle, Align = Align.Centre, Margin = new(16, 0) });
    }

    public string Text { set => label.Text = value; }

    public Action Clicked { get; set; }

    protected override void OnClicked() => Clicked();
}
