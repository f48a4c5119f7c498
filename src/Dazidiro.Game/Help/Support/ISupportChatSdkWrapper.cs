/*
 * Sets out what the support code needs from the outside: a wrapper for the chat kit, a listener
 * for its events, a logger, the game's language and the stream of unread counts. Calls go to the
 * kit directly, while its answers come back as events, so a request and its result meet only
 * through the listener and the count provider.
 */
namespace Dazidiro.Help;

/// <summary>Whoever answers the players' letters.</summary>
public interface ISupportChatSdkWrapper
{
    /// <summary>
    /// MobileSupportChatService calls this before it sets the listener.
    /// </summary>
    void Install(string platformId, string domainName, IReadOnlyDictionary<string, object> settings);
    void SetSupportChatEventsListener(ISupportChatEventsListener listener);
    void SetSDKLanguage(string languageCode);
    void RegisterPushToken(string pushToken);

    /// <summary>The answer comes through the listener.</summary>
    void RequestUnreadMessageCount(bool fetchFromServer);

    void HandlePushNotification(IReadOnlyDictionary<string, object> data);
    /// <summary>
    /// The metadata carries the issue fields under "customIssueFields".
    /// </summary>
    void ShowConversation(IReadOnlyDictionary<string, object> metadata);
    void ShowFaq(IReadOnlyDictionary<string, object> metadata);
}

public interface ISupportChatEventsListener
{
    void OnEventOccurred(string eventName, IReadOnlyDictionary<string, object> data);
    void OnUserAuthenticationFailure(string reason);
}

public interface ISupportChatWrapperLogger
{
    void Debug(string message, params object?[] values);
    void Warning(string message, params object?[] values);
    void Error(string message);
    void Critical(string message);
}

/// <summary>The language of the game, for those who answer.</summary>
public interface ISupportChatLanguageProvider
{
    IReadOnlyReactiveProperty<string> LanguageCode { get; }
}

/// <summary>
/// FromServer is false for a count that the debug tools set by hand.
/// </summary>
public readonly record struct UnreadMessagesCountEventData(long Count, bool FromServer);

public interface IUnreadMessagesCountEventProvider
{
    IObservable<UnreadMessagesCountEventData> OnReceivedUnreadMessagesCount { get; }
}

/// <summary>For the debug tools.</summary>
public interface IDebugUnreadMessagesCountEventModifier
{
    void SetUnreadMessagesCount(long count, bool fromServer);
}
