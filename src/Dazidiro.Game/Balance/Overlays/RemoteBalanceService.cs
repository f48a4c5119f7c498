/*
 * Holds back an incoming balance until scenes are loading, checks it and passes it to the
 * IGameBalanceProvider. Schedule stores the latest record, and ApplyScheduled runs either at once,
 * if a load is under way, or when the next one begins. The debug switch puts the shipped data in
 * place of whatever is waiting.
 */
namespace Dazidiro.Balance;

/// <summary>
/// Feeds the balance that the maker sends into the game, while scenes are loading: no price changes under the player's
/// eyes. A record that is not sound is refused as a whole.
/// </summary>
public sealed class RemoteBalanceService
{
    const string DataType = "RemoteBalance";

    readonly GameBalanceData shippedBalanceData;
    readonly IGameBalanceProvider gameBalanceProvider;
    readonly BalanceFiles files;
    readonly BalanceValidator validator;
    readonly IRemoteConfigService remoteConfigService;
    readonly ISceneLoadState scenes;
    readonly RemoteBalanceSwitch remoteBalanceSwitch;
    readonly ILogger logger;
    readonly IDisposer disposer;
    /// <summary>
    /// Only the latest record waits here; one that arrives before the next load replaces it.
    /// </summary>
    GameBalanceData? scheduled;

    public RemoteBalanceService(
        GameBalanceData shippedBalanceData, IGameBalanceProvider gameBalanceProvider, BalanceFiles files, BalanceValidator validator,
        IRemoteConfigService remoteConfigService, ISceneLoadState scenes, RemoteBalanceSwitch remoteBalanceSwitch, ILogger logger, IDisposer disposer)
    {
        this.shippedBalanceData = shippedBalanceData;
        this.gameBalanceProvider = gameBalanceProvider;
        this.files = files;
        this.validator = validator;
        this.remoteConfigService = remoteConfigService;
        this.scenes = scenes;
        this.remoteBalanceSwitch = remoteBalanceSwitch;
        this.logger = logger;
        this.disposer = disposer;
        remoteConfigService.GetRemoteConfig(DataType, shippedBalanceData).Subscribe(Schedule).AddTo(disposer);
        scenes.IsLoading.IfTrue().SubscribeBlind(ApplyScheduled).AddTo(disposer);
    }

    /// <summary>For the debug console, which reloads the savegame after a change.</summary>
    public bool Cheat_IsRemoteBalanceForbidden
    {
        get => remoteBalanceSwitch.IsForbidden;
        set
        {
            remoteBalanceSwitch.IsForbidden = value;
            // Even this waits for a load, since Schedule applies only while scenes are being
            // exchanged.
            if (value) Schedule(shippedBalanceData);
            else remoteConfigService.GetRemoteConfig(DataType, shippedBalanceData).SubscribeOnce(Schedule).AddTo(disposer);
        }
    }

    void Schedule(GameBalanceData remoteBalanceData)
    {
        scheduled = remoteBalanceData;
        if (scenes.IsLoading.Value) ApplyScheduled();
    }

    void ApplyScheduled()
    {
        if (scheduled is not { } remote) return;
        // The waiting record is not cleared on this path, so each further load comes through here
        // again while the switch is on.
        if (Cheat_IsRemoteBalanceForbidden)
        {
            logger.Error("Couldn't apply remote balance, blocked by override in cheats");
            gameBalanceProvider.ApplyRemoteBalanceData(shippedBalanceData);
            return;
        }
        // Cleared before the attempt, so that a refused record is not tried again at every load.
        scheduled = null;
        try
        {
            // The shipped instance equals itself and goes in without Check, which would only merge
            // it with itself.
            if (remote != shippedBalanceData) Check(remote);
            gameBalanceProvider.ApplyRemoteBalanceData(remote);
        }
        catch (Exception e)
        {
            // The balance in force stays: a failed check never reaches the provider, and
            // GameBalanceProvider puts the former balance back before it rethrows.
            logger.Error("Remote balance refused: {0}", e, e.Message);
        }
    }

    /// <exception cref="InvalidDataException">It is not sound.</exception>
    void Check(GameBalanceData remote)
    {
        // The validator has to see the full set that would be in force, so sheets left out of the
        // record are filled in first. The stage balances go along because they will be laid over
        // this data.
        var data = GameBalanceData.CreateWithFallbackForMissingSheets(remote, shippedBalanceData);
        var faults = validator.Validate(data, files.ReadStageBalances(), isShipped: false);
        if (faults.Count > 0) throw new InvalidDataException(string.Join("; ", faults));
    }
}
