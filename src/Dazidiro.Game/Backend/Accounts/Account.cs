/*
 * Keeps the player's id in storage and carries out the account requests that create, link, switch
 * or describe him. Every change of id goes through one private setter, which stores it, renews the
 * upload hash and then tells the observers. Requests first check the connection and, except for
 * making a player, that there is an id. Failed preconditions throw, while refusals by the service
 * come back in the result.
 */
using System.Reactive;
using System.Reactive.Subjects;

namespace Dazidiro.Backend;

/// <summary>Where an account elsewhere comes from. Sent by name.</summary>
public enum AuthenticationProvider
{
    /// <summary>
    /// The names go into the link request through ToString, so renaming a member changes what is
    /// sent.
    /// </summary>
    testing = 0,
    google = 1,
    gameCenter = 2,
    appleTeams = 3,
}

/// <summary>
/// AccountId is empty when the request failed.
/// </summary>
public sealed record AccountDto(bool IsSuccess, ErrorDto? RequestError, string AccountId) : PBFeatureDto(IsSuccess, RequestError);

/// <param name="IsConflict">The account belongs to another player. With success, this device is that player's now.</param>
public sealed record AccountLinkDto(bool IsSuccess, ErrorDto? RequestError, bool IsConflict, string AlreadyLinkedAccountId)
    : PBFeatureDto(IsSuccess, RequestError);

/// <summary>Who the player is for the service. What cannot be tried throws; what the service refuses comes back as a result.</summary>
public interface IAccount
{
    /// <summary>
    /// Tells only that an id is stored; the service is not asked.
    /// </summary>
    bool IsAuthenticated { get; }
    string Id { get; }

    /// <summary>Signs the savegames that this device uploads for this player.</summary>
    string AuthHash { get; }

    /// <summary>
    /// Fires after Id and AuthHash have both changed, also when the id is cleared or set to the
    /// same value.
    /// </summary>
    IObservable<Unit> OnIdChanged { get; }

    /// <summary>Makes a player, if this device has none.</summary>
    Task<AccountDto> Authenticate(string geoLocation, bool hasConsentPersonalizedContent);

    /// <summary>Makes another player for this device, which keeps the one that it has until then.</summary>
    Task<AccountDto> MakeAnew(string geoLocation, bool hasConsentPersonalizedContent);

    /// <summary>
    /// With autoSwitchOnConflict, an account owned by another player makes this device switch to
    /// that player.
    /// </summary>
    Task<AccountLinkDto> LinkPlatformAccount(string platformAccountId, AuthenticationProvider provider, bool autoSwitchOnConflict);
    Task<AccountDto> SwitchAccount(string toId);
    Task<EmptyDto> SetDataPrivacySetting(bool hasConsentPersonalizedContent);
    Task<ThrondelPlayerDataPrivacySettingDto> GetDataPrivacySetting();

    /// <summary>Where he plays.</summary>
    Task<ThrondelDevicesDto> GetDevices();

    /// <summary>The groups in which the service has put him.</summary>
    Task<ThrondelSegmentsDto> GetSegments();

    /// <summary>
    /// Forgets the player on this device only; no request is sent.
    /// </summary>
    void ResetId();
}

public sealed class Account : AbstractPBFeature, IAccount
{
    /// <summary>What some devices give in place of an id.</summary>
    static readonly string[] PlatformIdBlacklist = ["Unavailable Player Identification", "UnknownID"];

    readonly IPBOptions options;
    readonly IPBStorage storage;
    readonly AbTestSaveGameStateStorage progress;
    readonly IThrondelService throndel;
    readonly INativeDeviceId device;
    readonly PBLog log;
    readonly Subject<Unit> onIdChanged = new();

    public Account(
        IPBEnv env, IPBOptions options, IPBStorage storage, AbTestSaveGameStateStorage progress, IThrondelService throndel, INativeDeviceId device,
        PBLog log) : base(env)
    {
        this.options = options;
        this.storage = storage;
        this.progress = progress;
        this.throndel = throndel;
        this.device = device;
        this.log = log;
        // Comes last because it reads the fields above. An id stored earlier never passes through
        // the setter, so its hash has to be made here.
        AuthHash = CreateHash();
    }

    public bool IsAuthenticated => !string.IsNullOrWhiteSpace(Id);
    public string AuthHash { get; private set; }
    public IObservable<Unit> OnIdChanged => onIdChanged;

    public string Id
    {
        get => storage.AccountId;
        private set
        {
            // The order matters: the hash is made from the stored id, and observers must find both
            // up to date.
            storage.AccountId = value;
            AuthHash = CreateHash();
            onIdChanged.OnNext(Unit.Default);
        }
    }

    /// <summary>
    /// A known player is answered from storage, so this succeeds offline; only a new one needs the
    /// connection.
    /// </summary>
    public Task<AccountDto> Authenticate(string geoLocation, bool hasConsentPersonalizedContent) =>
        IsAuthenticated ? Task.FromResult(AccountDtoFactory.Create(Id)) : MakeAnew(geoLocation, hasConsentPersonalizedContent);

    /// <summary>
    /// Does not look at the present id, and replaces it only after the service has answered with
    /// success.
    /// </summary>
    public async Task<AccountDto> MakeAnew(string geoLocation, bool hasConsentPersonalizedContent)
    {
        AssertConnection();
        var created = await throndel.Install(new(
            device.GetNativeId(), options.Platform.ToString(), options.Version, geoLocation, hasConsentPersonalizedContent,
            progress.GetAbTestSaveGameProgress()));
        if (created.IsSuccess) Id = created.Response!.durnhalId;
        else log.Error($"Authentication failed: {created.Error?.Message}");
        return AccountDtoFactory.Create(created);
    }

    public async Task<AccountLinkDto> LinkPlatformAccount(string platformAccountId, AuthenticationProvider provider, bool autoSwitchOnConflict)
    {
        // All checks come before the request, so an unusable id never reaches the service.
        AssertAuthenticated();
        if (string.IsNullOrWhiteSpace(platformAccountId)) throw new ArgumentException("platformAccountId cannot be empty.");
        if (PlatformIdBlacklist.Contains(platformAccountId))
            throw new ArgumentException($"platformAccountId cannot be one of those: {string.Join(", ", PlatformIdBlacklist)}");
        // Four characters are refused, five are accepted.
        if (platformAccountId.Length < 5) throw new ArgumentException("platformAccountId must be longer than 4");

        var result = AccountDtoFactory.CreateLink(await throndel.LinkAccounts(Id, new(provider.ToString(), platformAccountId)));
        if (result.IsSuccess) return result;
        // A conflict that names its owner can still end well: if the switch succeeds, the result
        // becomes a success without error but keeps IsConflict and the owner's id. Without a named
        // owner, or if the switch fails, the first error is logged and returned.
        if (result.AlreadyLinkedAccountId.Length > 0 && autoSwitchOnConflict && (await SwitchAccount(result.AlreadyLinkedAccountId)).IsSuccess)
            return result with { IsSuccess = true, RequestError = null };
        log.Error($"Account Link failed: {result.RequestError?.Message} {result.RequestError?.Response} {result.RequestError?.HttpCode}");
        return result;
    }

    /// <summary>
    /// The request needs the old id as well as the new one, so a device without a player cannot
    /// switch.
    /// </summary>
    public async Task<AccountDto> SwitchAccount(string toId)
    {
        AssertAuthenticated();
        if (string.IsNullOrWhiteSpace(toId)) throw new ArgumentException("toId cannot be empty.");
        var switched = await throndel.SwitchAccount(new(Id, toId));
        if (switched.IsSuccess)
        {
            // Set only after success; a refused switch leaves player and hash as they were.
            Id = toId;
            return AccountDtoFactory.Create(Id);
        }
        log.Error($"Account switch failed: {switched.Error?.Message}");
        return new(false, switched.Error, "");
    }

    public Task<EmptyDto> SetDataPrivacySetting(bool hasConsentPersonalizedContent)
    {
        // Throws directly from the call rather than through the task, as this method is not async.
        // The same goes for the three getters below.
        AssertAuthenticated();
        return throndel.SetDataPrivacySetting(Id, new(hasConsentPersonalizedContent));
    }

    public Task<ThrondelPlayerDataPrivacySettingDto> GetDataPrivacySetting()
    {
        AssertAuthenticated();
        return throndel.GetDataPrivacySetting(Id);
    }

    public Task<ThrondelDevicesDto> GetDevices()
    {
        AssertAuthenticated();
        return throndel.GetDevices(Id);
    }

    public Task<ThrondelSegmentsDto> GetSegments()
    {
        AssertAuthenticated();
        return throndel.GetSegments(Id, DateTime.MinValue);
    }

    /// <summary>
    /// Goes through the setter, so the hash becomes empty too and observers are told.
    /// </summary>
    public void ResetId() => Id = "";

    /// <summary>
    /// The connection is checked first: offline without an id gives PBNoConnectionException, not
    /// PBNotAuthenticatedException.
    /// </summary>
    void AssertAuthenticated()
    {
        AssertConnection();
        if (!IsAuthenticated) throw new PBNotAuthenticatedException();
    }

    /// <summary>
    /// Empty without a salt or a player. Otherwise it depends on player, device and the Throndel
    /// key together, so a change of any of them gives another hash.
    /// </summary>
    string CreateHash() => string.IsNullOrWhiteSpace(options.AuthSalt) || !IsAuthenticated ? ""
        : SecurityHashFactory.CreateHash(Id + device.GetNativeId() + options.Routes[PBService.Throndel].ApiKey, options.AuthSalt, options.HashIterations);
}
