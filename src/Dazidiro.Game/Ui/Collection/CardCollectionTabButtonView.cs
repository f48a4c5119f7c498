/*
 * Shows a tab as one of two stacked buttons, a gray one to press and a yellow one with a glow for
 * the chosen tab. IsSelected swaps them, and IsUnlocked only changes how the gray one reacts to
 * taps.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The same button as in the bar of the junkyard. The one that is lit cannot be pressed again.</summary>
public sealed class CardCollectionTabButtonView : UiNode
{
    readonly UiNode selected;

    /// <param name="term">Of its name.</param>
    public CardCollectionTabButtonView(CardCollectionTabType tabType, string icon, string term)
    {
        TabType = tabType;
        Size = new(300, MainHudView.NavigationHeight);
        Button = new(icon, "", ButtonStyle.DarkGray) { Name = $"Tab.{tabType}", Anchor = Anchor.Bottom };
        // It takes no input, so tapping the chosen tab does not select it again.
        var lit = new NavigationButton(icon, "", ButtonStyle.Yellow) { Anchor = Anchor.Bottom, TakesInput = false };
        foreach (var button in new[] { Button, lit }) button.SetText(() => LocalizationService.Localize(term));
        selected = new()
        {
            Anchor = Anchor.Fill,
            Children =
            {
                new Box(FourCornerColor.Vertical(Rgba.Of(0x8FC4FF, 0.45f), Rgba.Of(0x8FC4FF, 0)), 34) { Anchor = Anchor.Fill, TakesTouches = false },
                lit,
            },
        };
        Children.Add([Button, selected]);
        // Both are active when created; this hides the lit one until UpdateTab chooses.
        IsSelected = false;
        this.KnownAs(ArrowLocation.CardCollectionTabButton, () => (int)tabType);
    }

    public CardCollectionTabType TabType { get; }
    public NavigationButton Button { get; }

    public bool IsSelected
    {
        get => selected.Active;
        // Exactly one of the two is active after each call.
        set => (selected.Active, Button.Active) = (value, !value);
    }

    /// <summary>
    /// A locked tab stays visible, and its taps go to the non-interactable stream.
    /// </summary>
    public bool IsUnlocked { set => Button.Interactable = value; }
}
