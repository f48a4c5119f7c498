using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A row with a switch, which is also flipped by a click on the text beside it.</summary>
public sealed class SwitchRow : InfoRow, IPressTarget
{
    readonly IPressTarget toggle;

    public SwitchRow(string? icon, string text, SlidingSwitch toggle) : base(icon, text) => this.toggle = Add(toggle);

    void IPressTarget.Pressed() => toggle.Pressed();
    void IPressTarget.Released() => toggle.Released();
    void IPressTarget.Clicked() => toggle.Clicked();
    void IPressTarget.DragStarted() => toggle.DragStarted();
    void IPressTarget.Cancelled() => toggle.Cancelled();
}
