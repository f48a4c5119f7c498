using System.Reactive.Linq;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The refill: what can be had, and when.</summary>
sealed class CityCleanupPatrolFuelButtonController
{
    public CityCleanupPatrolFuelButtonController(
        CityCleanupPatrolFuelButtonView view, ICityCleanupPatrolFuelButtonModel fuel, IRewardedVideoButtonControllerFactory watchButtons,
        IParticlesEffectModel particles,
        IDisposer disposer)
    {
        var amount = $"+{Numbers.Minified(fuel.RechargeAmount)}";
        view.Free.Text = amount;
        view.Watch.OverwriteAvailableButtonText = amount;
        fuel.IsFreeFuelAvailable.CombineLatest(fuel.IsAdFuelAvailable).Subscribe(view.Show).AddTo(disposer);
        fuel.RemainingRechargeTime.Where(time => time >= TimeSpan.Zero).Subscribe(time => view.Header.Text =
            LocalizationService.Localize("CityCleanup.Panel.Patrol.Fuel.Timer", LocalizationService.DurationAdaptiveShortWithIcon(time, 2))).AddTo(disposer);
        view.Free.OnClickAsObservable().Subscribe(() =>
        {
            Fly();
            fuel.CollectFreeFuel();
        }).AddTo(disposer);
        watchButtons.Create(view.Watch, disposer).OnShowAd.SubscribeAwait(async (_, _) =>
        {
            if (await fuel.TryCollectAdFuel()) Fly();
        }, AwaitOperation.Drop).AddTo(disposer);

        void Fly()
        {
            particles.PushParticlesOriginOverride(ParticleType.CityCleanupCurrency, ScreenAnchor.Of(view));
            particles.PlayDefaultParticles(ParticleType.CityCleanupCurrency, fuel.RechargeAmount);
        }
    }
}
