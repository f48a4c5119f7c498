/*
 * Passes the calls of the support chat on to the platform's kit and adds the issue fields wherever
 * a window of the support opens. Setup has to run with a config for the platform before
 * Initialized becomes true; the timer, the language and the shared state come from the base class.
 * Messages pushed to the game are filtered by origin, and those of the support lead to a new
 * request for the unread count.
 */
namespace Dazidiro.Help;

/// <summary>The support of the platform on which the game runs.</summary>
public sealed class MobileSupportChatService : AbstractSupportChatService
{
    readonly ISupportChatEventsListener? listener;
    readonly ISupportChatSdkWrapper kit;
    readonly IBuildInfoProvider buildInfo;
    readonly SupportChatConfigEntry? config;

    public MobileSupportChatService(
        IUnreadMessagesCountEventProvider unreadMessages, IBasicCustomIssueFieldProvider basicFields, IProgressionInfoFieldProvider progression,
        ISupportChatLanguageProvider language, ISupportChatWrapperLogger logger, ISupportChatConfig configs, ISupportChatSdkWrapper kit,
        IBuildInfoProvider buildInfo, ISupportChatEventsListener? listener = null) : base(unreadMessages, basicFields, progression, language, logger)
    {
        (this.listener, this.kit, this.buildInfo) = (listener, kit, buildInfo);
        // Without a listener the config isn't even looked up and stays null, which makes Setup
        // stop early.
        if (listener is null) logger.Critical("ISupportChatEventsListener is not setup!");
        else config = configs.GetConfig(buildInfo.Platform);
    }

    /// <summary>
    /// Built anew at each use, so the support gets the facts as they are when the window opens.
    /// </summary>
    IReadOnlyDictionary<string, object> Metadata => new Dictionary<string, object> { ["customIssueFields"] = GetCustomIssueFields() };

    public override void Setup()
    {
        // Null means either that the listener is missing or that the platform has no config. Past
        // this point the listener is known to be there, which is why it can be passed on below
        // without a check.
        if (config is null)
        {
            Logger.Critical($"No config set up for {buildInfo.Platform}, SupportChat will not be initialized");
            return;
        }
        kit.Install(config.PlatformId, config.DomainName, new Dictionary<string, object>
        {
            ["enableInAppNotification"] = config.EnableInAppNotifications,
            ["enableLogging"] = config.EnableLogging,
        });
        kit.SetSupportChatEventsListener(listener!);
        Logger.Debug("SupportChat initialized.");
        // Comes last, so that whoever watches Initialized finds the kit installed and its listener
        // set.
        SetIsInitialized(true);
    }

    public override void SetupPushNotificationSubscriptions(string pushToken)
    {
        kit.RegisterPushToken(pushToken);
        Logger.Debug("Setup push notifications");
        SetPushNotificationsInitialized(true);
    }

    public override void ShowFaq() => kit.ShowFaq(Metadata);

    public override void ShowConversation()
    {
        kit.ShowConversation(Metadata);
        // The base class sets the unread count to zero and restarts the timer.
        base.ShowConversation();
    }

    public override void RequestUnreadMessagesCount(bool fetchFromServer) => kit.RequestUnreadMessageCount(fetchFromServer);

    protected override void SetLanguage(string languageCode) => kit.SetSDKLanguage(languageCode);

    /// <summary>Others send messages, too.</summary>
    protected override void OnMessageReceived(string sender, IReadOnlyDictionary<string, string> data)
    {
        // A message without an origin gives null here and is passed over like a foreign one.
        if (data.GetValueOrDefault("origin") != "supportChat") return;
        RequestUnreadMessagesCount(fetchFromServer: true);
        // The kit takes objects as values, so the texts are copied into a dictionary of that type.
        kit.HandlePushNotification(data.ToDictionary(entry => entry.Key, object (entry) => entry.Value));
    }

    /// <summary>
    /// Leaves out the debug line that the base class writes.
    /// </summary>
    protected override void OnDispose() { }
}
