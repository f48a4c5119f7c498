/*
 * Leads the player through two questions before the page for account deletion opens. A confirm on
 * the legal panel publishes its milestone and opens the consequences panel; a confirm there
 * publishes another, opens the address and closes the panel. Both controllers take their texts
 * from the same data provider and tie their click subscriptions to their Disposer.
 */
using Dazidiro.Ads;
using Dazidiro.Engine.Systems;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.Help;

public sealed class AccountDeletionLegalPanelController(
    IViewFactory<AccountDeletionLegalPanelView> views, IPanelControllerDependenciesProvider dependencies, IAccountDeletionRemoteDataProvider data,
    IDataPrivacyMilestones milestones, IOpenPanelService panels)
    : PanelController<AccountDeletionLegalPanelView>(views, dependencies, OpenPanelType.CloseTop, isViewFullScreen: false)
{
    /// <summary>
    /// Only confirming is handled here; cancel and the shade are close buttons of the view.
    /// </summary>
    protected override void InitializeView() => View.ConfirmButton.OnClickAsObservable().Subscribe(() =>
    {
        milestones.PublishAccountDeletionLegalConfirmClickedEvent();
        panels.OpenPanel<AccountDeletionConsequencesPanelView>();
    }).AddTo(Disposer);

    /// <summary>
    /// Read at opening, not in InitializeView, because the provider's texts change when a new
    /// remote config arrives.
    /// </summary>
    protected override void OnOpen()
    {
        (View.TitleText, View.DescriptionText) = (data.AccountDeletionLegalTitle, data.AccountDeletionLegalText);
        (View.ConfirmButtonText, View.CancelButtonText) = (data.AccountDeletionConfirmButtonText, data.AccountDeletionCancelButtonText);
    }
}

/// <summary>The last word before the page opens. The game itself deletes nothing.</summary>
public sealed class AccountDeletionConsequencesPanelController(
    IViewFactory<AccountDeletionConsequencesPanelView> views, IPanelControllerDependenciesProvider dependencies, IAccountDeletionRemoteDataProvider data,
    IDataPrivacyMilestones milestones, IAddressOpener addresses)
    : PanelController<AccountDeletionConsequencesPanelView>(views, dependencies, OpenPanelType.CloseTop, isViewFullScreen: false)
{
    protected override void InitializeView() => View.ConfirmButton.OnClickAsObservable().Subscribe(() =>
    {
        milestones.PublishAccountDeletionConsequencesConfirmClickedEvent();
        // Checked again at the click, since the config may have changed after the button was
        // offered. If it is no page, nothing opens, but the panel closes all the same.
        if (WebLinks.IsPage(data.AccountDeletionUrl)) addresses.Open(data.AccountDeletionUrl);
        Close();
    }).AddTo(Disposer);

    protected override void OnOpen()
    {
        (View.TitleText, View.DescriptionText) = (data.AccountDeletionConsequencesTitle, data.AccountDeletionConsequencesText);
        (View.ConfirmButtonText, View.CancelButtonText) = (data.AccountDeletionConfirmButtonText, data.AccountDeletionCancelButtonText);
    }
}
