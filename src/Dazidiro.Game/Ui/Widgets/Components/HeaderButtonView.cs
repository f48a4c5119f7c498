/*
 * Stacks a centred label over the given button, and reads and writes both texts straight through
 * to the widgets that show them, so there is no copy to keep in step.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A button with a small heading over it.</summary>
public sealed class HeaderButtonView : Column
{
    readonly Label headerText;

    public HeaderButtonView(string header, PushButton button)
    {
        Spacing = 6;
        headerText = Add(new Label(header, UiStyle.Small) { Align = Align.Centre });
        Button = Add(button);
    }

    public PushButton Button { get; }
    public string ButtonText { get => Button.Text; set => Button.Text = value; }
    public string HeaderText { get => headerText.Text; set => headerText.Text = value; }
}
