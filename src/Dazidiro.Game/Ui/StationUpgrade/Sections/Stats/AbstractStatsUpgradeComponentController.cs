using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.Ui;

/// <summary>
/// What the sections with an upgrade button have in common: a held button, the spark that flies from it to the station, and
/// the gains of the next level.
/// </summary>
public abstract class AbstractStatsUpgradeComponentController
{
    const float Roof = 6; // units over the ground to which the sparks fly

    readonly UpgradeSectionServices services;
    readonly FloatersParticleLocation location;

    protected AbstractStatsUpgradeComponentController(StatsUpgradeComponentView view, UpgradeSectionServices services, FloatersParticleLocation location)
    {
        this.services = services;
        this.location = location;
        View = view;
        view.UpgradeButton.Icon = services.Currencies.GetPicture(CurrencyType.Cash);
        view.UpgradeButton.Add(new FloatersParticleRegistrationView(services.Locations, location));
        view.UpgradeButton.OnClickAsObservable().Merge(view.UpgradeButton.OnDownRampedAsObservable()).Subscribe(TryUpgrade).AddTo(services.Disposer);
        view.UpgradeButton.OnClickNonInteractableAsObservable().Subscribe(ShowCantUpgradeFeedback).AddTo(services.Disposer);
    }

    protected StatsUpgradeComponentView View { get; }

    /// <summary>Lasts as long as the station is shown.</summary>
    protected IDisposer ComponentLifecycle { get; private set; } = null!;

    protected IStationModel Station { get; private set; } = null!;

    /// <summary>Shows another station.</summary>
    public virtual void UpdateComponent(IStationModel station, IDisposer stationLifecycle) => (Station, ComponentLifecycle) = (station, stationLifecycle);

    /// <summary>For each press, and again and again while the button is held.</summary>
    protected abstract void TryUpgrade();

    /// <summary>The button was pressed while it cannot be used.</summary>
    protected abstract void ShowCantUpgradeFeedback();

    protected void PlayUpgradeParticles()
    {
        var station = ScreenAnchor.Of(services.Positions.GetPosition(Station.StationType, Station.Id) + new System.Numerics.Vector3(0, Roof, 0));
        services.Effects.PlayUpgradeButtonToItemParticleEffect(
            services.LocationsProvider.GetFloatersParticleEffectLocation(location), station,
            () => services.Effects.Play(station, ComponentUpgradeEffectType.Upgrade));
    }

    protected void SetStatDeltas(bool isFriction)
    {
        var stats = Station.UpgradeableStats.Where(stat => stat.IsFriction == isFriction).ToArray();
        for (var i = 0; i < View.Deltas.Count; i++)
        {
            var delta = View.Deltas[i];
            delta.Active = i < stats.Length;
            if (!delta.Active) continue;
            var statType = stats[i].StatType;
            delta.IconImage.Key = UpgradeableStatSpritesConfig.GetIcon(statType);
            GetDeltaObservable(stats[i]).Subscribe(gain => delta.ValueText.Text = LocalizationService.StatAmount(gain, statType, isAdded: true))
                .AddTo(ComponentLifecycle);
        }
    }

    protected void SetProgressBar(int level, float progress, bool isMax) =>
        (View.LevelSlider.Text, View.LevelSlider.Value) = (LocalizationService.Level(level), isMax ? 1 : progress);

    protected void SetCostText(double cost) => View.CostText.Text = LocalizationService.CurrencyAmount(cost);

    IObservable<double> GetDeltaObservable(UpgradeableStatDTO stat) =>
        stat.StatType == UpgradeableStatType.MultiplierValue ? GetMultiplicativeDeltaObservable(stat) : GetAdditiveDeltaObservable(stat);

    /// <summary>A factor shows itself as it will be, everything else what is added.</summary>
    IObservable<double> GetMultiplicativeDeltaObservable(UpgradeableStatDTO stat) => services.Listeners.RegisterListener(stat.NextStatId).ValueOrZero();

    /// <summary>Nothing until both are known: of a station that is shown for the first time, one comes a frame later.</summary>
    IObservable<double> GetAdditiveDeltaObservable(UpgradeableStatDTO stat) => services.Listeners.RegisterListener(stat.NextStatId).Value
        .CombineLatest(services.Listeners.RegisterListener(stat.CurrentStatId).Value, (then, now) => then - now ?? 0);
}

/// <summary>What every such section needs.</summary>
public sealed record UpgradeSectionServices(
    IStatListenerRegistry Listeners, IComponentUpgradeEffectModel Effects, IFloatersParticleLocationsProvider LocationsProvider,
    IFloatersParticleLocationRegistrar Locations, IStationPositionProvider Positions, IFeedbackBannerModel Banner, IStageCurrencyProvider Currencies,
    IDisposer Disposer);
