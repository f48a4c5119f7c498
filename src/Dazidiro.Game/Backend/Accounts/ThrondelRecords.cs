using Newtonsoft.Json;

namespace Dazidiro.Backend;

// Members are named as they are sent.

public sealed record ThrondelPlayersRequest(string deviceId, string operatingSystem, string clientVersion, string geo, bool hasConsentPersonalizedContent,
    string progressState);

public sealed record ThrondelPlayersResponse([property: JsonRequired] string durnhalId);

public sealed record ThrondelAccountsRequest(string authenticationProvider, string accountId);

public sealed record ThrondelAccountsConflictResponse(string authenticationProvider, [property: JsonRequired] string alreadyConnectedToPlayer);

public sealed record ThrondelAccountSwitchRequest(string fromPlayer, string toPlayer);

public sealed record ThrondelPlayerDataPrivacySettingRequest(bool hasConsentPersonalizedContent);

public sealed record ThrondelPlayerDataPrivacySettingResponse([property: JsonRequired] bool hasConsentPersonalizedContent);

public sealed class ThrondelPlayersDto : ServiceDto<ThrondelPlayersResponse>;

public sealed class ThrondelPlayerDataPrivacySettingDto : ServiceDto<ThrondelPlayerDataPrivacySettingResponse>;
