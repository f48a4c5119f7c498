/*
 * Answers the support's questions about player, device and build through small adapters over the
 * game's own services. Most of them keep nothing and read the value when they are asked, so each
 * answer is as fresh as the service behind it; a few are constants. The language is different: it
 * is a property that follows the game's language, so that it can be observed. SupportChatLogger
 * stands at the other end and decides which messages of the support reach the game's log.
 */
using System.Globalization;
using System.Reactive.Linq;
using Dazidiro.Ads;
using Dazidiro.Analytics;
using Dazidiro.Backend;
using Dazidiro.Economy;
using Dazidiro.Progression;
using Dazidiro.Savegames;

namespace Dazidiro.Help;

// What the game answers to the questions of the support.

public sealed class SupportChatDurnhalIdProvider(IPBStorage storage) : IDurnhalIdProvider
{
    public string GetDurnhalId() => storage.AccountId;
}

/// <summary>Nobody can spend money here.</summary>
public sealed class SupportChatSpenderContextProvider : ISpenderContextProvider
{
    public bool GetIsSpender() => false;
    public double GetUsdValueToDate() => 0;
}

public sealed class SupportChatApplicationInformationProvider(IBuildInfoProvider buildInfo, ILanguageService languages)
    : IApplicationVersionProvider, ICountryCodeProvider
{
    public string GetApplicationVersion() => buildInfo.Version;
    public string GetTwoLetterIsoCountryCode() => languages.GetDeviceIsoLanguageCode().Replace('_', '-');
}

public sealed class SupportChatDeviceInformationProvider(IDeviceMetadata device) : IDeviceInformationProvider
{
    public string GetDeviceModel() => device.DeviceModel;
    public string GetOsVersion() => device.OperatingSystemVersion;
    /// <summary>
    /// Plain digits such as 4096, the same in every culture of the device.
    /// </summary>
    public string GetDeviceRam() => device.RamSizeMb.ToString(CultureInfo.InvariantCulture);
    public string GetDeviceId() => device.DeviceId;
}

public sealed class SupportChatPlatformProvider(IBuildInfoProvider buildInfo, IPlatformAccountProvider account) : IPlatformProvider, IDeviceConnectionProvider
{
    const string IOSPlatform = "iOS";

    /// <summary>
    /// On iOS the fixed spelling is sent, whatever the platform's enum member is called; elsewhere
    /// the member's own name is the answer.
    /// </summary>
    public string GetPlatformName() => buildInfo.IsIos ? IOSPlatform : buildInfo.Platform.ToString();
    /// <summary>
    /// Tells whether the platform account is signed in at this moment, so the answer can change
    /// during a session.
    /// </summary>
    public bool GetIsConnectedToDevice() => account.IsAuthenticated.Value;
}

public sealed class SupportChatAccountDataProvider(IMetadataPersistence metadata, IAdvertiserIdentifierService advertiser)
    : IAccountProvider, IAdvertiserIdentifierProvider
{
    public DateTimeOffset GetAccountCreatedDate() => metadata.CreatedAtUtc;
    public string GetAdvertiserId() => advertiser.AdvertisingId.Value;
}

public sealed class SupportChatAbTestProvider : IAbTestProvider
{
    /// <summary>
    /// Serves as both name and group, so the support reads a sentence where it would otherwise find
    /// an empty field.
    /// </summary>
    const string NoABTest = "VXQ does not support AB testing";

    public string GetAbTestName() => NoABTest;
    public string GetAbTestGroup() => NoABTest;
}

public sealed class SupportChatFacebookProvider : IFacebookConnectionProvider
{
    public bool GetIsConnectedToFacebook() => false;
}

/// <summary>How far the player has come.</summary>
public sealed class SupportChatProgressionInfoFieldProvider(
    IStageStateCollectionPersistence stages, IMilestoneCollectionPersistence milestones, ICityCleanupPersistence city, ISupportChatWrapperLogger logger)
    : IProgressionInfoFieldProvider
{
    const string K_currentStage = "Current Stage", K_currentMilestone = "Current Milestone", K_cityCleanupStage = "City Cleanup Stage";

    /// <summary>
    /// All three fields are built at once from the current values, so a list that was fetched
    /// earlier does not follow the player. The milestone shown is the one being worked on: with 4
    /// as the highest completed one, the support reads 5.
    /// </summary>
    public IEnumerable<ICustomIssueField> GetProgressionInfoFields()
    {
        var stage = stages.LastStageId.Value;
        return
        [
            new SingleLineCustomIssueField(K_currentStage, stage.ToString(), logger),
            new SingleLineCustomIssueField(K_currentMilestone, Text(milestones.GetOrAdd(stage).HighestCompletedMilestoneId.Value + 1), logger),
            new SingleLineCustomIssueField(K_cityCleanupStage, Text(city.CurrentStageId.Value), logger),
        ];

        // The invariant culture keeps the numbers readable for the support, whatever language the
        // player uses.
        static string Text(int number) => number.ToString(CultureInfo.InvariantCulture);
    }
}

public sealed class SupportChatLanguageProvider(ILanguageService languages, IDisposer disposer) : ISupportChatLanguageProvider
{
    /// <summary>
    /// A language without a string representation gives an empty string, so subscribers need no
    /// check for null. The property follows each change of language until the disposer ends it.
    /// </summary>
    public IReadOnlyReactiveProperty<string> LanguageCode { get; } =
        languages.CurrentLanguage.Select(language => language.GetStringRepresentation() ?? "").ToReactiveProperty().AddTo(disposer);
}

/// <summary>Only what went wrong reaches the log.</summary>
public sealed class SupportChatLogger(ILogger logger) : ISupportChatWrapperLogger
{
    const string Prefix = "[SupportChat] ";

    public void Debug(string message, params object?[] values) { }
    /// <summary>
    /// The listener's note about an event that nobody waits for ends here, so look in this place
    /// first when such an event seems to be missing from the log.
    /// </summary>
    public void Warning(string message, params object?[] values) { }
    /// <summary>
    /// The message goes in as an argument and not as part of the format, so braces in it, as in a
    /// reason that quotes JSON, are not taken for placeholders.
    /// </summary>
    public void Error(string message) => logger.Error(Prefix + "{0}", message);
    public void Critical(string message) => logger.Critical(Prefix + "{0}", message);
}
