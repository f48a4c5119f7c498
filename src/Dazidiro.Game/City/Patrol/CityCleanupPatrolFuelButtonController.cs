/*
 * Wires the refill button once, in the constructor, and keeps no state of its own. The fuel
 * model's streams decide which of the three parts shows. Clicks go back to the model, and
 * particles show the gain. Each subscription ends with the disposer.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The refill: what can be had, and when.</summary>
sealed class CityCleanupPatrolFuelButtonController
{
    public CityCleanupPatrolFuelButtonController(
        CityCleanupPatrolFuelButtonView view, ICityCleanupPatrolFuelButtonModel fuel, IRewardedVideoButtonControllerFactory watchButtons,
        IParticlesEffectModel particles, IDisposer disposer)
    {
        var amount = $"+{Numbers.Minified(fuel.RechargeAmount)}";
        view.FreeButton.Text = amount;
        view.AdButton.OverwriteAvailableButtonText = view.AdButton.OverwriteUnavailableButtonText = amount; // it has no room for words
        // The pair is passed on as free, then ad, the order Show takes; with both true only the
        // free button is seen.
        fuel.IsFreeFuelAvailable.CombineLatest(fuel.IsAdFuelAvailable).Subscribe(view.Show).AddTo(disposer);
        fuel.RemainingRechargeTime.Where(time => time >= TimeSpan.Zero)
            .Select(time => $"{InLineSprite.Clock} {LocalizationService.TimeLeft(time.TotalSeconds, 2)}")
            .Subscribe(left => view.HeaderText.Text = LocalizationService.Localize("CityCleanup.Panel.Patrol.Fuel.Timer", left)).AddTo(disposer);
        view.FreeButton.OnClickAsObservable().Subscribe(() =>
        {
            Fly();
            fuel.CollectFreeFuel();
        }).AddTo(disposer);
        // Particles wait for the model's yes, so a failed collection shows no gain. Drop ignores
        // further requests while one is still awaited.
        watchButtons.Create(view.AdButton, disposer).OnShowAd.SubscribeAwait(async (_, _) =>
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
