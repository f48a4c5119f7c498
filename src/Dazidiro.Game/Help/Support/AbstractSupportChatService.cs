/*
 * Holds the state that a support chat shows to the game, namely the unread count and whether it is
 * initialised, and leaves the talking to the support to a subclass. Initialize listens for counts
 * and language changes and starts the timer; it doesn't call Setup, which is the caller's task. A
 * request for the count returns nothing itself: the answer arrives through the event provider and
 * lands in UnreadMessagesCount. The lifetime collection owns the properties, the subscriptions and
 * the timer, and ends them together.
 */
using System.Reactive.Disposables;
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Help;

/// <summary>What is the same for every support: the facts that go with a letter, and a look every few minutes whether an answer has come.</summary>
public abstract class AbstractSupportChatService : ISupportChatService, IInitializable, IDisposable
{
    public const string KeyProgressionInfo = "progression_info";
    const int UnreadMessagesFetchIntervalInSeconds = 300;

    readonly IUnreadMessagesCountEventProvider unreadMessages;
    readonly IBasicCustomIssueFieldProvider basicFields;
    readonly IProgressionInfoFieldProvider progression;
    readonly ISupportChatLanguageProvider language;
    readonly CompositeDisposable lifetime = [];
    /// <summary>
    /// Giving it a new subscription disposes the one before, so a restart never leaves two timers
    /// running.
    /// </summary>
    readonly SerialDisposable fetchTimer = new();
    readonly ReactiveProperty<long> unreadMessagesCount = new();
    readonly ReactiveProperty<bool> initialized = new(), pushNotificationsInitialized = new();

    protected AbstractSupportChatService(
        IUnreadMessagesCountEventProvider unreadMessages, IBasicCustomIssueFieldProvider basicFields, IProgressionInfoFieldProvider progression,
        ISupportChatLanguageProvider language, ISupportChatWrapperLogger logger)
    {
        (this.unreadMessages, this.basicFields, this.progression, this.language, Logger) = (unreadMessages, basicFields, progression, language, logger);
        foreach (var part in new IDisposable[] { unreadMessagesCount, initialized, pushNotificationsInitialized, fetchTimer }) lifetime.Add(part);
    }

    public IReadOnlyReactiveProperty<long> UnreadMessagesCount => unreadMessagesCount;
    public IReadOnlyReactiveProperty<bool> Initialized => initialized;
    public IReadOnlyReactiveProperty<bool> PushNotificationsInitialized => pushNotificationsInitialized;

    protected ISupportChatWrapperLogger Logger { get; }

    public void Dispose()
    {
        // The subclass goes first, while the properties and subscriptions are still alive.
        OnDispose();
        lifetime.Dispose();
    }

    public void Initialize()
    {
        // This subscription precedes the timer, whose first tick already asks for a count, so that
        // the answer finds a listener.
        lifetime.Add(unreadMessages.OnReceivedUnreadMessagesCount.Subscribe(messages => unreadMessagesCount.Value = messages.Count));
        lifetime.Add(language.LanguageCode.Subscribe(SetLanguage));
        StartFetchTimer();
    }

    public abstract void Setup();
    public abstract void SetupPushNotificationSubscriptions(string pushToken);
    public abstract void ShowFaq();
    public abstract void RequestUnreadMessagesCount(bool fetchFromServer);

    /// <summary>All is read then.</summary>
    public virtual void ShowConversation()
    {
        // The count drops to zero here without waiting for the support. The restarted timer then
        // asks at once, and the next regular look is a full interval away.
        unreadMessagesCount.Value = 0;
        StartFetchTimer();
    }

    protected abstract void SetLanguage(string languageCode);
    protected virtual void OnMessageReceived(string sender, IReadOnlyDictionary<string, string> data) { }
    protected virtual void OnDispose() => Logger.Debug("SupportChat disposed");

    protected void SetIsInitialized(bool value) => initialized.Value = value;
    protected void SetPushNotificationsInitialized(bool value) => pushNotificationsInitialized.Value = value;

    /// <summary>
    /// Each field becomes an entry such as is_spender with type "checkbox" and value "true".
    /// Identifiers must differ from each other and from progression_info, because ToDictionary
    /// throws on a duplicate key.
    /// </summary>
    protected IReadOnlyDictionary<string, object> GetCustomIssueFields() => basicFields.GetBasicCustomIssueFields().Prepend(CreateGameProgressionInfoField())
        .ToDictionary(field => field.Identifier, object (field) => new Dictionary<string, object>
        {
            ["type"] = field.Type.ToString().ToLowerInvariant(),
            ["value"] = field.Value,
        });

    /// <summary>
    /// All progress facts share one field, a line for each, such as "level: 12", so the limit for
    /// multi-line texts applies to them together.
    /// </summary>
    MultiLineCustomIssueField CreateGameProgressionInfoField() => new(KeyProgressionInfo,
        string.Join(Environment.NewLine, progression.GetProgressionInfoFields().Select(field => $"{field.Identifier}: {field.Value}")), Logger);

    /// <summary>
    /// The first tick is due at once, the others every 300 seconds.
    /// </summary>
    void StartFetchTimer() => fetchTimer.Disposable = Observable
        .Timer(TimeSpan.Zero, TimeSpan.FromSeconds(UnreadMessagesFetchIntervalInSeconds), MainThread.UnscaledScheduler)
        .Subscribe(_ => RequestUnreadMessagesCount(fetchFromServer: true));
}
