using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

/// <summary>Down the right side of the HUD: the Brass Band, and what comes in from the edge.</summary>
public sealed class HudOffers(MainHudView hud, ProductionTimedBoostButtonController band, InstantCurrencyBubbleController bubbles) : IInitializable
{
    public void Initialize()
    {
        band.SetView(hud.Side.Add(new ProductionTimedBoostButtonView { Margin = new(0, 40, 6, 0) })); // the tuba stands out over it
        hud.Side.Add(hud.Places);
        foreach (var type in (ReadOnlySpan<CurrencyType>)[CurrencyType.Cash, CurrencyType.Premium])
        {
            var view = new InstantCurrencyBubbleView(type);
            bubbles.SetView(view, hud.Side.Add(new SlidingBubbleView(view) { Margin = new(0, 96, -26 - UiStyle.ScreenMargin, 0) }));
        }
    }
}

/// <summary>Context of a junkyard.</summary>
public sealed class OffersUiInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<ProductionTimedBoostButtonController>();
        binder.Bind<InstantCurrencyPanelModel>();
        binder.BindPanel<InstantCurrencyPanelController, InstantCurrencyPanelView>();
        binder.Bind<InstantCurrencyBubbleController>();
        binder.Bind<HudOffers>();
        binder.Bind<LatePayNotice>();
    }
}
