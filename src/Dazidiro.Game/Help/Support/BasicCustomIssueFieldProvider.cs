/*
 * Gathers the facts that accompany a letter by asking a small provider for each and wrapping the
 * answer in the field type that suits it. AbstractSupportChatService calls it whenever it builds
 * the metadata for the support, and puts the player's progress in front. Nothing is kept between
 * calls, so each list shows what the providers say at that moment.
 */
namespace Dazidiro.Help;

public interface IBasicCustomIssueFieldProvider
{
    IReadOnlyList<ICustomIssueField> GetBasicCustomIssueFields();
}

/// <summary>What every letter to the support says about player, game and computer.</summary>
public sealed class BasicCustomIssueFieldProvider(
    IDurnhalIdProvider durnhalId, ISpenderContextProvider spender, IAccountProvider account, IApplicationVersionProvider version, ICountryCodeProvider country,
    IDeviceInformationProvider device, IPlatformProvider platform, IAbTestProvider abTest, IAdvertiserIdentifierProvider advertiser,
    IDeviceConnectionProvider connection, IFacebookConnectionProvider facebook, ISupportChatWrapperLogger logger) : IBasicCustomIssueFieldProvider
{
    /// <summary>
    /// These are the identifiers under which the facts reach the support, so a changed text arrives
    /// there as a different field. They must stay distinct, since AbstractSupportChatService uses
    /// them as dictionary keys.
    /// </summary>
    public const string
        KeyDurnhalId = "durnhal_id", KeyApplicationVersion = "application_version", KeyPlatform = "platform", KeyDeviceModel = "device_model",
        KeyOsVersion = "os_version", KeyDeviceRam = "device_ram", KeyDeviceId = "device_id", KeyQaInfo = "qa_information", KeySpender = "is_spender",
        KeyValueToDate = "purchase_vtd", KeyCountryCode = "country_code", KeyAccountCreatedOn = "account_created_on", KeyAbTest = "ab_test",
        KeyAdvertisingId = "advertising_id", KeyFacebookConnection = "connected_to_facebook", KeyPlatformConnection = "connected_to_platform";

    /// <summary>
    /// Facts without a value still get their field, so the list has the same entries in the same
    /// order each time. The test is written as name and group, "shop - b" for example; without a
    /// name the group is left out as well and the text is empty.
    /// </summary>
    public IReadOnlyList<ICustomIssueField> GetBasicCustomIssueFields() =>
    [
        Line(KeyDurnhalId, durnhalId.GetDurnhalId()),
        Line(KeyApplicationVersion, version.GetApplicationVersion()),
        Line(KeyPlatform, platform.GetPlatformName()),
        Line(KeyDeviceModel, device.GetDeviceModel()),
        Line(KeyOsVersion, device.GetOsVersion()),
        Line(KeyDeviceRam, device.GetDeviceRam()),
        Line(KeyDeviceId, device.GetDeviceId()),
        new MultiLineCustomIssueField(KeyQaInfo, QaInformation, logger),
        new CheckboxCustomIssueField(KeySpender, spender.GetIsSpender()),
        new NumberCustomIssueField(KeyValueToDate, spender.GetUsdValueToDate()),
        Line(KeyCountryCode, country.GetTwoLetterIsoCountryCode()),
        new DateCustomIssueField(KeyAccountCreatedOn, account.GetAccountCreatedDate()),
        Line(KeyAbTest, abTest.GetAbTestName() is { Length: > 0 } name ? $"{name} - {abTest.GetAbTestGroup()}" : ""),
        Line(KeyAdvertisingId, advertiser.GetAdvertiserId()),
        new CheckboxCustomIssueField(KeyFacebookConnection, facebook.GetIsConnectedToFacebook()),
        new CheckboxCustomIssueField(KeyPlatformConnection, connection.GetIsConnectedToDevice()),
    ];

    /// <summary>
    /// Repeats the main facts as one readable text, a line for each, in a single field. The limit
    /// for multi-line texts applies to the whole, not to each line.
    /// </summary>
    string QaInformation => string.Join('\n',
        $"Durnhal ID: {durnhalId.GetDurnhalId()}",
        $"Game Version: {version.GetApplicationVersion()}",
        $"Device Model: {device.GetDeviceModel()}",
        $"Platform: {platform.GetPlatformName()}",
        $"OS Version: {device.GetOsVersion()}",
        $"Device RAM: {device.GetDeviceRam()}",
        $"Device ID: {device.GetDeviceId()}");

    /// <summary>
    /// Passing the logger along lets the field report a value that is cut at 255 characters.
    /// </summary>
    SingleLineCustomIssueField Line(string key, string value) => new(key, value, logger);
}
