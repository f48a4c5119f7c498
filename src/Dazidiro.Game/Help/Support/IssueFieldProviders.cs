/*
 * Splits the facts for the support into small sources, so that each can be supplied or replaced
 * alone. BasicCustomIssueFieldProvider turns most of them into fields, and
 * AbstractSupportChatService reads the progress itself.
 */
namespace Dazidiro.Help;

// Where the facts come from that the support gets. Each gives an empty text for what it doesn't know.

public interface IDurnhalIdProvider
{
    /// <summary>The player's account.</summary>
    string GetDurnhalId();
}

public interface ISpenderContextProvider
{
    bool GetIsSpender();
    double GetUsdValueToDate();
}

public interface IAccountProvider
{
    /// <summary>
    /// It is sent as milliseconds since 1970 in UTC, so the offset doesn't alter the result.
    /// </summary>
    DateTimeOffset GetAccountCreatedDate();
}

public interface IApplicationVersionProvider
{
    string GetApplicationVersion();
}

public interface ICountryCodeProvider
{
    string GetTwoLetterIsoCountryCode();
}

public interface IDeviceInformationProvider
{
    string GetDeviceModel();
    string GetOsVersion();
    string GetDeviceRam();
    string GetDeviceId();
}

public interface IPlatformProvider
{
    string GetPlatformName();
}

public interface IAbTestProvider
{
    /// <summary>
    /// An empty name means no test; the group is then not sent either.
    /// </summary>
    string GetAbTestName();
    string GetAbTestGroup();
}

public interface IAdvertiserIdentifierProvider
{
    string GetAdvertiserId();
}

public interface IDeviceConnectionProvider
{
    bool GetIsConnectedToDevice();
}

public interface IFacebookConnectionProvider
{
    bool GetIsConnectedToFacebook();
}

public interface IProgressionInfoFieldProvider
{
    /// <summary>
    /// Identifiers may repeat here, as the fields become lines of one text and not dictionary keys.
    /// </summary>
    IEnumerable<ICustomIssueField> GetProgressionInfoFields();
}
