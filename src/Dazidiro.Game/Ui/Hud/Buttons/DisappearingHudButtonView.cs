using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A small button in the upper right corner that leads to a panel. It is there as long as no panel is open.</summary>
public abstract class DisappearingHudButtonView : UiNode
{
    const float Side = 96;

    /// <param name="panels">Say whether one is open.</param>
    /// <param name="icon">Its picture.</param>
    /// <param name="place">Counts from the corner, from 0.</param>
    protected DisappearingHudButtonView(IPanelManagementService panels, string icon, int place)
    {
        (Anchor, Position) = (Anchor.TopRight, new(-UiStyle.ScreenMargin - place * (Side + UiStyle.Gap), 24));
        // Large panels have their close button there: the second click of two must not open another one.
        OpenButton = Add(new PushButton("", ButtonStyle.Gray) { Name = "Open", Width = Side, HasPrice = true });
        OpenButton.Face.Put(new Picture(icon, 72));
        panels.IsAnyPanelOpen.Subscribe(isOpen => Active = !isOpen).AddTo(Lifetime);
    }

    protected PushButton OpenButton { get; }
}
