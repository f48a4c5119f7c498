using Dazidiro.Engine.Composition;

namespace Dazidiro.Ui;

/// <summary>Down the right side of the HUD: the Brass Band, and what comes in from the edge.</summary>
public sealed class HudOffers(MainHudView hud, ProductionTimedBoostButtonController band, InstantCurrencyBubbleController bubbles) : IInitializable
{
    public void Initialize()
    {
        band.SetView(hud.Side.Add(new ProductionTimedBoostButtonView { Margin = new(0, 40, 6, 0) })); // the tuba stands out over it
        hud.Side.Add(hud.Places);
        bubbles.AddTo(hud.Side);
    }
}

/// <summary>Context of a junkyard.</summary>
public sealed class OffersUiInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<ProductionTimedBoostButtonController>();
        binder.Install<EarlyPayUiInstaller>();
        binder.Bind<HudOffers>();
        binder.Bind<LatePayNotice>();
    }
}

/// <summary>Wherever there are offers of cash and marbles.</summary>
public sealed class EarlyPayUiInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<InstantCurrencyPanelModel>();
        binder.BindPanel<InstantCurrencyPanelController, InstantCurrencyPanelView>();
        binder.Bind<InstantCurrencyBubbleController>();
    }
}
