using Dazidiro.Engine.Systems;
using Dazidiro.Ui;

namespace Dazidiro.Help;

/// <summary>
/// Our own help desk in the place of a kit: answers are a panel of the game, a conversation is a mail that the player
/// reads before he sends it. Answers come by mail, too, so none waits in the game.
/// </summary>
public sealed class SupportChatSdkWrapper(IOpenPanelService panels, IAddressOpener addresses) : ISupportChatSdkWrapper
{
    ISupportChatEventsListener? listener;

    public void Install(string platformId, string domainName, IReadOnlyDictionary<string, object> settings) { }
    public void SetSupportChatEventsListener(ISupportChatEventsListener listener) => this.listener = listener;
    public void SetSDKLanguage(string languageCode) { }
    public void RegisterPushToken(string pushToken) { }
    public void HandlePushNotification(IReadOnlyDictionary<string, object> data) { }

    public void RequestUnreadMessageCount(bool fetchFromServer) =>
        listener?.OnEventOccurred(SupportChatEventListener.ReceivedUnreadMessageCount, new Dictionary<string, object> { ["count"] = 0L });

    public void ShowFaq(IReadOnlyDictionary<string, object> metadata) => panels.OpenPanel<HelpPanelView>();

    public void ShowConversation(IReadOnlyDictionary<string, object> metadata)
    {
        var fields = (IReadOnlyDictionary<string, object>)metadata["customIssueFields"];
        addresses.SendEmail(WebLinks.FeedbackEmailAddress, "Dazidiro", $"\n\n\n{LocalizationService.Localize("Panel.Help.Facts")}:\n"
            + $"{ValueOf(BasicCustomIssueFieldProvider.KeyQaInfo)}\n{ValueOf(AbstractSupportChatService.KeyProgressionInfo)}");

        object ValueOf(string key) => ((IReadOnlyDictionary<string, object>)fields[key])["value"];
    }
}
