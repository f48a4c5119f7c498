using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>Shows a card before or after a battle. Each opening has a card of its own, as the corner may be another one.</summary>
abstract class HeapCardPanelView : PanelView
{
    readonly UiNode stand = new() { Anchor = Anchor.Fill };

    protected HeapCardPanelView()
    {
        Children.Add([new Box(UiStyle.Shade) { Anchor = Anchor.Fill }, stand]);
        OpenTransition = PanelTransitions.RiseIn(this, stand);
        CloseTransition = PanelTransitions.SinkOut(this, stand);
    }

    public T Show<T>(T card) where T : HeapCard
    {
        stand.Children.Clear();
        stand.Add(card).Appear();
        return card;
    }
}

/// <summary>Whom one is up against.</summary>
sealed class CityCleanupPatrolBossInfoPanelView : HeapCardPanelView;

/// <summary>Once more, with half of the crew's strength or all of it?</summary>
sealed class CityCleanupContinuePanelView : HeapCardPanelView;
sealed class CityCleanupVictoryPanelView : HeapCardPanelView;
sealed class CityCleanupNextStagePanelView : HeapCardPanelView;
sealed class CityCleanupLosePanelView : HeapCardPanelView;

/// <summary>Asks before the player gives up.</summary>
sealed class CityCleanupLeavePanelView : PopupView
{
    public CityCleanupLeavePanelView() : base(LocalizationService.Localize("CityCleanup.Panel.Leave.Title"))
    {
        Frame.Body.Children.Add([
            new Label(LocalizationService.Localize("CityCleanup.Panel.Leave.Description"), UiStyle.Paragraph) { Wraps = true, Margin = new(8, 12) },
            new Row { Spacing = UiStyle.Gap, Children = { LeaveButton, StayButton } },
        ]);
        CloseButtons.Add(StayButton);
    }

    public PushButton StayButton { get; } = new(LocalizationService.Localize("CityCleanup.Panel.Leave.Stay")) { Name = "Stay", Grow = 1 };
    public PushButton LeaveButton { get; } = new(LocalizationService.Localize("CityCleanup.Panel.Leave.Leave"), ButtonStyle.Red) { Name = "GoHome", Grow = 1 };
}

/// <summary>Sells the fuel for one press.</summary>
sealed class CityCleanupPatrolFuelPanelView : PopupView
{
    public CityCleanupPatrolFuelPanelView() : base(LocalizationService.Localize("CityCleanup.Panel.Fuel.Title"), width: 820) =>
        Frame.Body.Children.Add([
            RewardItemContainer, new Label(LocalizationService.Localize("CityCleanup.Panel.Fuel.Description"), UiStyle.Paragraph) { Wraps = true,
                Align = Align.Centre, Margin = new(8, 6) }, PurchaseButton,
        ]);

    public GameItemContainerView RewardItemContainer { get; } = new() { MaxScalingType = GameItemStepScalingType.XL, Margin = new(0, 10) };
    public PushButton PurchaseButton { get; } = new("", ButtonStyle.Green, PictureKeys.Currency(CurrencyType.Premium))
    {
        Name = "Buy", Height = 132, HasPrice = true,
    };
}
