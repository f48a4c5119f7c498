using System.ComponentModel;
using Dazidiro.Engine.Systems;
using Dazidiro.Engine.Time;

namespace Dazidiro.Backend;

/// <summary>The service behind the game, and what it has sent.</summary>
[Category("Pombrook")]
public sealed class PombrookCheatContainer(
    PBDebug debug, PombrookLogForwarder log, IPombrookAPI pbApi, IDevicePlatformAuthService signIn, IDurnhalIdReconciliationService reconciliation,
    ILocalSavegameProvider savegame, IClipboard clipboard, FrameLoop loop, ILogger logger) : ICheatContainer
{
    [Sort(0)] public PBEnvironment Environment => pbApi.Options.Environment;
    [Sort(0)] public string AccountId => pbApi.Account.Id;

    /// <summary>Without the id, by which anybody could play for this player.</summary>
    [Sort(1)] public string PlatformAccount => signIn.IsAuthenticated.Value ? "Logged IN" : "Logged OUT";

    [Sort(1)] public void SignOut() => signIn.Logout();

    /// <summary>What the client of the service has complained about.</summary>
    [Sort(2)] public string LastError => log.LastError;

    /// <summary>On which devices the player plays, without their ids, and in which groups he is.</summary>
    [Sort(3), DisplayName("Log devices and segments")]
    public void LogPlayer() => LogDevicesAndSegments().Forget();

    [Sort(3), DisplayName("Log options")] public void LogOptions() => pbApi.LogOptions();

    /// <summary>When the game has gone on for another player, and why.</summary>
    [Sort(4), DisplayName("Log changes of account")]
    public void LogReconciliation() => logger.Log(LogLevel.Information, "Changes of account:\n" + reconciliation.GetReconciliationLog());

    [Sort(4), DisplayName("Log local storage")] public void LogLocalStorage() => logger.Log(LogLevel.Information, debug.GetLocalStorageAsLoggable());

    /// <summary>Configuration, events, offers and letters.</summary>
    [Sort(4), DisplayName("Log remote data cache")]
    public void LogRemoteDataCache()
    {
        foreach (var cache in debug.GetRemoteDataCacheAsLoggable()) logger.Log(LogLevel.Information, $"{cache.Filename}:\n{cache.Content}");
    }

    /// <summary>Also the whole line that a player copies from his settings, in which the id stands.</summary>
    [Sort(5)]
    public string ForeignAccountId
    {
        get;
        set => field = value.Split().FirstOrDefault(word => word.TryParseGuid(out _), value.Trim());
    } = "";

    /// <summary>0 is the game that he plays, 1 the one that made way for it.</summary>
    [Sort(5), DisplayName("Slot of foreign account")] public int SavegameSlot { get; set; }

    /// <summary>To see what that player sees. The game here makes way, and the cloud asks before it takes the other one.</summary>
    [Sort(6), DisplayName("Load savegame of foreign account")]
    public void LoadForeignSavegame() => TakeForeignSavegame().Forget();

    [Sort(12), DisplayName("Log remote configs")] public void LogRemoteConfigFields() => logger.Log(LogLevel.Information, RemoteConfigs);
    [Sort(13), DisplayName("Remote configs to clipboard")] public void CopyRemoteConfig() => clipboard.Text = RemoteConfigs;

    [Sort(14)] public string ABTestKey { get; set; } = "AdTicketOfferPriceReviewABTest";

    /// <summary>To which groups of a test the player belongs.</summary>
    [Sort(15), DisplayName("Log AB Test group")]
    public void LogABTestGroup()
    {
        var groups = pbApi.RemoteConfig.ItemsUnfiltered.Where(item => item.IsRemoteConfigWithKey(ABTestKey))
            .Select(item => item.TryContentAs<ConfigDto<OfferABTestDto>>(out var test) ? test.value?.GroupId : null).OfType<string>().ToArray();
        logger.Log(LogLevel.Information, groups.Length > 0 ? $"{ABTestKey}: {string.Join(", ", groups)}" : $"There is no group for {ABTestKey}");
    }

    /// <summary>Ids of configurations, events, offers or letters, to see how the game does without them.</summary>
    [Sort(16), DisplayName("Hide remote items")]
    public string HiddenRemoteItems
    {
        get;
        set
        {
            if (field != value) debug.HideRemoteData(value.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries));
            field = value;
        }
    } = "";

    /// <summary>Else the service recognises the computer when its player has been forgotten.</summary>
    [Sort(19), DisplayName("Forget device with player")]
    public bool ForgetsDevice
    {
        get;
        set => debug.ForceAlwaysUniqueDeviceId(field = value);
    }

    [Sort(20), DisplayName("Forget player and quit")]
    public void ClearAll()
    {
        debug.ClearLocalStorage();
        debug.ClearRemoteDataCache();
        loop.Quit();
    }

    async Task LogDevicesAndSegments()
    {
        var (devices, segments) = (await pbApi.Account.GetDevices(), await pbApi.Account.GetSegments());
        if ((devices.Error ?? segments.Error) is { } error) throw PBException.FromWebError(error);
        var systems = devices.Response?.devices.Select(device => device.operatingSystem) ?? [];
        var groups = segments.Response?.currentPlayerSegments.Select(segment => segment.segmentId) ?? [];
        logger.Log(LogLevel.Information, $"Devices: {Listed(systems)}\nSegments: {Listed(groups)}");

        static string Listed(IEnumerable<string> names) => string.Join(", ", names.DefaultIfEmpty("none"));
    }

    async Task TakeForeignSavegame()
    {
        if (ForeignAccountId.Length == 0)
        {
            logger.Log(LogLevel.Information, "Whose savegame? Enter his account id first");
            return;
        }
        var download = await pbApi.CloudSave.DownloadForeignSavegame(ForeignAccountId, SavegameSlot);
        if (download.IsSuccess && savegame.CanLoad(download.SavegameData)) savegame.ReplaceLocal(download.SavegameData);
        else logger.Error("{0} has no savegame that this version can load", ForeignAccountId);
    }

    string RemoteConfigs => pbApi.RemoteConfig.ItemsUnfiltered.ToMultiLineString(item => item.Content.ToString());
}
