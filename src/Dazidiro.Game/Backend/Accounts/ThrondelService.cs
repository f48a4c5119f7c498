/*
 * Turns each question about a player into one web request and hands back the answer as a typed
 * DTO. The class holds no state of its own: it picks the HTTP method, the path and the pair of DTO
 * and response types, and leaves the sending to DoWebRequest of AbstractPBService. Paths start
 * from GameUrl where no single player is addressed, and from PlayerUrl with the account's id
 * everywhere else.
 */
namespace Dazidiro.Backend;

/// <summary>The service that knows the players and their accounts elsewhere.</summary>
public interface IThrondelService
{
    /// <summary>Makes a new player.</summary>
    Task<ThrondelPlayersDto> Install(ThrondelPlayersRequest payload);

    /// <summary>Refused as a conflict, with a <see cref="ThrondelAccountsConflictResponse"/>, when the account belongs to another player.</summary>
    Task<EmptyDto> LinkAccounts(string accountId, ThrondelAccountsRequest payload);

    /// <summary>
    /// Both players are named in the payload, so unlike its neighbours it takes no account id.
    /// </summary>
    Task<EmptyDto> SwitchAccount(ThrondelAccountSwitchRequest payload);

    /// <param name="lastSyncedAt">The earliest date for all of them.</param>
    Task<ThrondelSegmentsDto> GetSegments(string accountId, DateTime lastSyncedAt);

    Task<ThrondelDevicesDto> GetDevices(string accountId);
    Task<EmptyDto> SetDataPrivacySetting(string accountId, ThrondelPlayerDataPrivacySettingRequest payload);
    Task<ThrondelPlayerDataPrivacySettingDto> GetDataPrivacySetting(string accountId);
}

public sealed class ThrondelService(IPBOptions options, RequestFactory requests) : AbstractPBService(options, requests, PBService.Throndel), IThrondelService
{
    /// <summary>
    /// Goes to the game's address because there is no player id yet; the answer's durnhalId is the
    /// first one.
    /// </summary>
    public Task<ThrondelPlayersDto> Install(ThrondelPlayersRequest payload) =>
        DoWebRequest<ThrondelPlayersDto, ThrondelPlayersResponse>(HttpMethod.Post, GameUrl + "/players", payload);

    public Task<EmptyDto> LinkAccounts(string accountId, ThrondelAccountsRequest payload) =>
        DoWebRequest<EmptyDto, EmptyResponse>(HttpMethod.Post, PlayerUrl(accountId) + "/accounts", payload);

    public Task<EmptyDto> SwitchAccount(ThrondelAccountSwitchRequest payload) =>
        DoWebRequest<EmptyDto, EmptyResponse>(HttpMethod.Post, GameUrl + "/tracking/account-switches", payload);

    /// <summary>
    /// The separator is "?" because the path has no query before it; a path that already had one
    /// would need "&amp;".
    /// </summary>
    public Task<ThrondelSegmentsDto> GetSegments(string accountId, DateTime lastSyncedAt) =>
        DoWebRequest<ThrondelSegmentsDto, ThrondelSegmentsResponse>(
            HttpMethod.Get, (PlayerUrl(accountId) + "/segments").SafeAppendLastSyncTime("?", lastSyncedAt));

    public Task<ThrondelDevicesDto> GetDevices(string accountId) =>
        DoWebRequest<ThrondelDevicesDto, ThrondelDevicesResponse>(HttpMethod.Get, PlayerUrl(accountId) + "/devices");

    /// <summary>
    /// Writes with PUT to the same address that GetDataPrivacySetting reads, and expects no content
    /// in the answer.
    /// </summary>
    public Task<EmptyDto> SetDataPrivacySetting(string accountId, ThrondelPlayerDataPrivacySettingRequest payload) =>
        DoWebRequest<EmptyDto, EmptyResponse>(HttpMethod.Put, PlayerUrl(accountId) + "/data-privacy-setting", payload);

    public Task<ThrondelPlayerDataPrivacySettingDto> GetDataPrivacySetting(string accountId) =>
        DoWebRequest<ThrondelPlayerDataPrivacySettingDto,
            ThrondelPlayerDataPrivacySettingResponse>(HttpMethod.Get, PlayerUrl(accountId) + "/data-privacy-setting");
}
