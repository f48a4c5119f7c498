namespace Dazidiro.Common;

/// <summary>Where players find help: answers, and somebody to write to.</summary>
public interface ISupportChatService
{
    IReadOnlyReactiveProperty<long> UnreadMessagesCount { get; }
    IReadOnlyReactiveProperty<bool> Initialized { get; }
    IReadOnlyReactiveProperty<bool> PushNotificationsInitialized { get; }

    void Setup();
    void SetupPushNotificationSubscriptions(string pushToken);
    void ShowConversation();
    void ShowFaq();

    /// <param name="fetchFromServer">Else what was last heard.</param>
    void RequestUnreadMessagesCount(bool fetchFromServer);
}
