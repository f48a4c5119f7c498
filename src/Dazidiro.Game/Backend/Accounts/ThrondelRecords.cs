/*
 * Bodies of the requests and answers that ThrondelService exchanges with its service as JSON. The
 * request records go out as payloads, and the response records come back wrapped in the ServiceDto
 * classes at the end. JsonRequired marks what an answer cannot do without: Newtonsoft throws if
 * such a key is missing or null, so a half-filled answer fails while it is read and not later
 * where it is used.
 */
using Newtonsoft.Json;

namespace Dazidiro.Backend;

// Members are named as they are sent.

public sealed record ThrondelPlayersRequest(string deviceId, string operatingSystem, string clientVersion, string geo, bool hasConsentPersonalizedContent,
    string progressState);

/// <summary>
/// Without the id there is no player to go on with, so an answer that lacks it does not
/// deserialize.
/// </summary>
public sealed record ThrondelPlayersResponse([property: JsonRequired] string durnhalId);

public sealed record ThrondelAccountsRequest(string authenticationProvider, string accountId);

/// <summary>
/// Only the other player's id is required; the provider may be missing and is then null.
/// </summary>
public sealed record ThrondelAccountsConflictResponse(string authenticationProvider, [property: JsonRequired] string alreadyConnectedToPlayer);

public sealed record ThrondelAccountSwitchRequest(string fromPlayer, string toPlayer);

public sealed record ThrondelPlayerDataPrivacySettingRequest(bool hasConsentPersonalizedContent);

public sealed record ThrondelPlayerDataPrivacySettingResponse([property: JsonRequired] bool hasConsentPersonalizedContent);

/// <param name="deviceId">Whoever knows it could play for this player.</param>
public sealed record PlayerDevice(string deviceId, string operatingSystem);

public sealed record ThrondelDevicesResponse([property: JsonRequired] IReadOnlyList<PlayerDevice> devices);

/// <summary>That a player belongs to a group, or did.</summary>
public sealed record PlayerSegment(string id, DateTime createdAt, DateTime updatedAt, DateTime? deletedAt, string segmentId, string playerId);

/// <summary>
/// Both lists are required: a player without groups has to come as an empty list, not as a missing
/// key.
/// </summary>
public sealed record ThrondelSegmentsResponse([property: JsonRequired] IReadOnlyList<PlayerSegment> previousPlayerSegments,
    [property: JsonRequired] IReadOnlyList<PlayerSegment> currentPlayerSegments);

public sealed class ThrondelPlayersDto : ServiceDto<ThrondelPlayersResponse>;

public sealed class ThrondelDevicesDto : ServiceDto<ThrondelDevicesResponse>;

public sealed class ThrondelSegmentsDto : ServiceDto<ThrondelSegmentsResponse>;

public sealed class ThrondelPlayerDataPrivacySettingDto : ServiceDto<ThrondelPlayerDataPrivacySettingResponse>;
