/*
 * Links the investment currency a station gives to a counter that slides in and to particles that
 * fly there. The constructor looks up the picture and visual subtype once and registers the
 * counter as a particle location. UpdateComponent then listens to one station until its disposer
 * ends that, and each gift runs ShowInvestmentHUD.
 */
using Dazidiro.Economy;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Lets the ideas of a station fly to their counter, which comes for the occasion.</summary>
public sealed class StationHUDComponentController
{
    readonly StationHUDComponentView view;
    readonly IParticlesEffectModel particles;
    readonly IFeatureUnlockModel investments;
    readonly int subType;

    public StationHUDComponentController(
        StationHUDComponentView view, IParticlesEffectModel particles, IFeatureUnlockCollectionModel features, IStageCurrencyProvider currencies,
        IFloatersParticleLocationRegistrar locations)
    {
        this.view = view;
        this.particles = particles;
        investments = features[FeatureId.Investment];
        subType = currencies.GetCurrencyVisualSubtype(CurrencyType.InvestmentCurrency);
        view.InvestmentButtonImage.Key = currencies.GetPicture(CurrencyType.InvestmentCurrency);
        view.Add(new FloatersParticleRegistrationView(locations, FloatersParticleLocation.InvestmentsButton, priority: 1));
    }

    public void UpdateComponent(IStationModel station, IDisposer stationLifecycle)
    {
        // The unlock state is read at this moment only, so an unlock while the station is shown
        // counts from the next call on.
        if (!investments.IsUnlocked.Value || station.InvestmentModel is not { } model) return;
        model.OnInvestmentCurrencyGiven.Subscribe(ShowInvestmentHUD).AddTo(stationLifecycle);
    }

    public void OnPanelClose() => view.HideInstant();

    void ShowInvestmentHUD(int particleAmount)
    {
        // The counter starts to come in before the particles are launched; its wobble goes along
        // as their callback.
        view.Show();
        particles.PlayParticles(ParticleType.InvestmentCurrency, subType, particleAmount, view.Wobble);
    }
}
