/*
 * Says whether account deletion is offered and starts it with the legal panel.
 */
using Dazidiro.Ads;
using Dazidiro.Ui;

namespace Dazidiro.Help;

public sealed class AccountDeletionModel(IAccountDeletionRemoteDataProvider data, IDataPrivacyMilestones milestones, IOpenPanelService panels)
    : IAccountDeletionModel
{
    /// <summary>
    /// Enabled is not enough: without an address that is a page, the last step would have nothing
    /// to open.
    /// </summary>
    public bool IsOffered => data.AccountDeletionEnabled && WebLinks.IsPage(data.AccountDeletionUrl);
    public string ButtonText => data.AccountDeletionOpenButtonText;

    public void Open()
    {
        milestones.PublishAccountDeletionClickedEvent();
        panels.OpenPanel<AccountDeletionLegalPanelView>();
    }
}
