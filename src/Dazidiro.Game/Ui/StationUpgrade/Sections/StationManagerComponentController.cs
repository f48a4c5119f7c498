/*
 * Shows the manager of a station with his boost, level and upgrade arrow, and opens his upgrade
 * panel on a click. UpdateComponent clears what the previous station left, then ties visibility to
 * the managers feature and the station's unlock state; when both first hold, OnVisible fills the
 * view and subscribes to the manager. Those subscriptions end with the station's disposer, while
 * the banner for a locked manager is wired once in the constructor.
 */
using System.Reactive.Linq;
using Dazidiro.Frame;
using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.Ui;

/// <summary>Shows who runs the station.</summary>
public sealed class StationManagerComponentController
{
    readonly StationManagerComponentView view;
    readonly IStatListenerRegistry listeners;
    readonly ITogglableFeature managersCollection;
    readonly IManagerUpgradePanelModel upgradePanel;

    public StationManagerComponentController(
        StationManagerComponentView view, IStatListenerRegistry listeners, ITogglableFeatureCollectionModel features, IFeedbackBannerModel banner,
        IManagerUpgradePanelModel upgradePanel, IDisposer disposer)
    {
        this.upgradePanel = upgradePanel;
        this.view = view;
        this.listeners = listeners;
        managersCollection = features.GetTogglableFeature(TogglableFeatureId.ManagersCollection);
        // The view makes the button non-interactable while the manager is locked, so those clicks
        // arrive here and not at the subscription in OnVisible.
        view.Button.OnClickNonInteractableAsObservable().Subscribe(() => banner.ShowBannerForLocaKey("Feedback.Unlock.Manager")).AddTo(disposer);
    }

    public void UpdateComponent(IStationModel station, IDisposer stationLifecycle)
    {
        view.IsVisible = false;
        // Without animation, so that the portrait of the previous station is gone before another
        // is shown, and stays gone if this station has no manager.
        view.ManagerImage.Hide(animate: false);
        if (station.ManagerModel is not { } manager) return;
        // Repeats are dropped: if the station unlocks while the feature is off, the result stays
        // false and nobody is told again.
        var isVisible = managersCollection.Enabled.CombineUsingAnd(station.UnlockModel.IsUnlocked).DistinctUntilChanged();
        isVisible.Subscribe(value => view.IsVisible = value).AddTo(stationLifecycle);
        // Once per call: when the feature goes off and on again only IsVisible follows, and
        // OnVisible does not subscribe twice.
        isVisible.IfTrue().SubscribeBlindOnce(() => OnVisible(station, manager, stationLifecycle)).AddTo(stationLifecycle);
    }

    public void OnPanelClose() => view.ManagerImage.Hide(animate: false);

    void OnVisible(IStationModel station, IManagerModel manager, IDisposer lifecycle)
    {
        var upgrades = manager.UpgradeModel;
        view.ManagerImage.Show(PictureKeys.Manager(manager.Id));
        view.ManagerFaction = ManagerCardVisualsResolver.GetColors(station.StationType);
        view.StatIcon.Key = UpgradeableStatSpritesConfig.GetIcon(station.StationType, isFriction: false);
        // ValueOrZero keeps the text defined while the stat has no value.
        listeners.RegisterListener(new(StatOwner.Manager, manager.Id, StatNames.Manager.Value, StatCategories.Manager.Current)).ValueOrZero()
            .Subscribe(boost => view.BoostText.Text = LocalizationService.AmountTimesX(Numbers.MinifiedStat(boost))).AddTo(lifecycle);
        manager.IsUnlocked.Subscribe(value => view.IsUnlocked = value).AddTo(lifecycle);
        // An upgrade or a promotion is enough for the arrow, but only with an unlocked manager: a
        // locked one shows none even if CanPromote is true.
        manager.IsUnlocked.CombineUsingAnd(upgrades.CanUpgrade.CombineUsingOr(upgrades.CanPromote))
            .Subscribe(value => view.CanUpgrade = value).AddTo(lifecycle);
        view.Button.OnClickAsObservable().Subscribe(() => upgradePanel.OpenFor(manager)).AddTo(lifecycle);
        manager.Level.Subscribe(level => view.LevelText.Text = Numbers.Minified(level)).AddTo(lifecycle);
    }
}
