using Dazidiro.Engine.Systems;
using Dazidiro.Ui;

namespace Dazidiro.Help;

/// <summary>
/// Our own help desk in the place of a kit: answers are a panel of the game, a conversation is a mail that the player
/// reads before he sends it. Answers come by mail, too; in the game a message only says that there is one.
/// </summary>
public sealed class SupportChatSdkWrapper(IOpenPanelService panels, IAddressOpener addresses) : ISupportChatSdkWrapper
{
    ISupportChatEventsListener? listener;
    long unreadMessages;

    public void Install(string platformId, string domainName, IReadOnlyDictionary<string, object> settings) { }
    public void SetSupportChatEventsListener(ISupportChatEventsListener listener) => this.listener = listener;
    public void SetSDKLanguage(string languageCode) { }
    public void RegisterPushToken(string pushToken) { }

    /// <summary>It may be heard of twice, when it is shown and when it is clicked.</summary>
    public void HandlePushNotification(IReadOnlyDictionary<string, object> data)
    {
        unreadMessages = 1;
        RequestUnreadMessageCount(fetchFromServer: false);
    }

    public void RequestUnreadMessageCount(bool fetchFromServer) =>
        listener?.OnEventOccurred(SupportChatEventListener.ReceivedUnreadMessageCount, new Dictionary<string, object> { ["count"] = unreadMessages });

    public void ShowFaq(IReadOnlyDictionary<string, object> metadata) => panels.OpenPanel<HelpPanelView>();

    public void ShowConversation(IReadOnlyDictionary<string, object> metadata)
    {
        unreadMessages = 0;
        var fields = (IReadOnlyDictionary<string, object>)metadata["customIssueFields"];
        addresses.SendEmail(WebLinks.FeedbackEmailAddress, "Dazidiro", $"\n\n\n{LocalizationService.Localize("Panel.Help.Facts")}:\n"
            + $"{ValueOf(BasicCustomIssueFieldProvider.KeyQaInfo)}\n{ValueOf(AbstractSupportChatService.KeyProgressionInfo)}");

        object ValueOf(string key) => ((IReadOnlyDictionary<string, object>)fields[key])["value"];
    }
}
