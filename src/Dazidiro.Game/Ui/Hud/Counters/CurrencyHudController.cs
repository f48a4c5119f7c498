/*
 * Feeds the counters of the HUD. RegisterView ties a view to two streams, whether it shows and
 * which amount, and both last as long as the disposer. SubscribeToShownAmount holds an amount back
 * while particles of its currency are playing; whoever calls it directly gets the subscription and
 * has to dispose of it himself.
 */
using Dazidiro.Economy;
using Dazidiro.Shop;

namespace Dazidiro.Ui;

/// <summary>When a counter shows and what: a new amount only after the money that flies to it has arrived.</summary>
public sealed class CurrencyHudController(
    IParticlesEffectModel particlesEffectModel, IStageCurrencyProvider currencies, IFeatureUnlockCollectionModel features, IPanelManagementService panels,
    IDisposer disposer)
{
    public void RegisterView(CurrencyHudView view)
    {
        var type = view.CurrencyType;
        // Without a rule, as for Cash, the view keeps the visibility it has.
        VisibilityOf(type)?.Subscribe(isVisible => view.IsVisible = isVisible).AddTo(disposer);
        SubscribeToShownAmount(type, view.SetValue).AddTo(disposer);
    }

    /// <summary>For whoever writes it somewhere else, too.</summary>
    public IDisposable SubscribeToShownAmount(CurrencyType type, Action<double> show) => currencies[type].Amount.SubscribeAwait(async (amount, token) =>
    {
        var particles = type.ToGameItemType().ToParticleType();
        if (particlesEffectModel.IsParticleTypePlaying(particles)) await Wait.Until(() => !particlesEffectModel.IsParticleTypePlaying(particles), token);
        // Switch cancels the wait for an older amount when a newer one comes, so after several
        // gains during one flight only the last is shown.
        show(amount);
    }, AwaitOperation.Switch);

    /// <summary>
    /// Premium goes away while one of its panels is open; the others come only with theirs. When
    /// the lucky wheel opens, Premium gives way to RngCurrency and, if its feature is unlocked,
    /// SuperTruckCurrency.
    /// </summary>
    IObservable<bool>? VisibilityOf(CurrencyType type) => type switch
    {
        CurrencyType.Premium => features[FeatureId.Shop].IsUnlocked.CombineUsingAnd(
            panels.IsNoOpenPanelContainedBy(typeof(ManagerUpgradePanelView), typeof(CardCollectionPanelView), typeof(LuckyWheelPanelView))),
        CurrencyType.ManagerCurrency => features[FeatureId.Managers].IsUnlocked.CombineUsingAnd(
            panels.IsAnyOpenPanelContainedBy(typeof(CardCollectionPanelView), typeof(ManagerUpgradePanelView), typeof(ShopPanelView))),
        CurrencyType.SuperTruckCurrency => features[FeatureId.TruckCollection].IsUnlocked.CombineUsingAnd(
            panels.IsAnyOpenPanelContainedBy(typeof(CardCollectionPanelView), typeof(CityCleanupPatrolPanelView), typeof(LuckyWheelPanelView),
            typeof(ShopPanelView))),
        CurrencyType.CityCleanupCurrency =>
        features[FeatureId.CityCleanup].IsUnlocked.CombineUsingAnd(panels.IsAnyOpenPanelContainedBy(typeof(CityCleanupPatrolPanelView))),
        CurrencyType.RngCurrency => panels.IsAnyOpenPanelContainedBy(typeof(LuckyWheelPanelView)),
        _ => null,
    };
}
