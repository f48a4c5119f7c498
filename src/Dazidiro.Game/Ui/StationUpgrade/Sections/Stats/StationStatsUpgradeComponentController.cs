/*
 * Runs the section that upgrades the station itself. UpdateComponent shows it while the station is
 * unlocked, and at the first sight of an unlocked station OnUnlock ties bar, cost, button and
 * gains to its UpgradeModel. The base class owns the button and calls TryUpgrade or
 * ShowCantUpgradeFeedback; it also holds the station and the scope in which the bindings live.
 */
using System.Reactive.Linq;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>The levels of the station itself.</summary>
public sealed class StationStatsUpgradeComponentController(StatsUpgradeComponentView view, UpgradeSectionServices services)
    : AbstractStatsUpgradeComponentController(view, services, FloatersParticleLocation.StationUpgradeButton)
{
    readonly IFeedbackBannerModel banner = services.Banner;

    public override void UpdateComponent(IStationModel station, IDisposer stationLifecycle)
    {
        base.UpdateComponent(station, stationLifecycle);
        var isUnlocked = station.UnlockModel.IsUnlocked;
        isUnlocked.Subscribe(value => View.Active = value).AddTo(stationLifecycle);
        // A station already open is bound at once, a locked one when it opens, in either case a
        // single time.
        isUnlocked.IfTrue().SubscribeBlindOnce(OnUnlock).AddTo(stationLifecycle);
    }

    protected override void TryUpgrade()
    {
        // Checked before the spark, because a held button repeats and the money may run out
        // between two repeats.
        if (!Station.UpgradeModel.CanUpgrade.Value) return;
        PlayUpgradeParticles();
        Station.UpgradeModel.TryUpgrade();
    }

    protected override void ShowCantUpgradeFeedback()
    {
        // At the top level more cash would not help, so that case is told apart first.
        if (Station.UpgradeModel.HasReachedMaxLevel.Value) banner.ShowBannerForLocaKey("Feedback.MaxLevel");
        else banner.ShowBannerForCurrencyType(CurrencyType.Cash);
    }

    void OnUnlock()
    {
        var model = Station.UpgradeModel;
        model.Level.CombineLatest(model.MilestoneProgress, model.HasReachedMaxLevel).Subscribe(SetProgressBar).AddTo(ComponentLifecycle);
        model.HasReachedMaxLevel.Subscribe(value => View.HasReachedMaxLevel = value).AddTo(ComponentLifecycle);
        model.CanUpgrade.Subscribe(value => View.UpgradeButton.Interactable = value).AddTo(ComponentLifecycle);
        model.UpgradeCost.Subscribe(SetCostText).AddTo(ComponentLifecycle);
        View.TitleText.Text = LocalizationService.StationUpgradeTitle(Station.StationType, isFriction: false);
        View.IconImage.Key = UpgradeableStatSpritesConfig.GetIcon(Station.StationType, isFriction: false);
        SetStatDeltas(isFriction: false);
    }
}
