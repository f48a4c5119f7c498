/*
 * Keeps item names in one map, keyed by catalogue id, by kind, or by kind and subtype. Learn fills
 * it from the local fallback and again from each remote configuration. The lookups by id and by
 * kind try their own key first and then turn to the one by kind and subtype, which makes up a name
 * when nothing matches.
 */
using Dazidiro.Balance;

namespace Dazidiro.Ui;

/// <summary>What items are called. There is an answer for everything: at worst the name of the kind in the code.</summary>
public interface IGameItemSettingsResolver
{
    /// <param name="gameItemId">From the catalogue.</param>
    GameItemSettings GetItemSettings(int gameItemId);
    GameItemSettings GetItemSettings(GameItemType gameItemType);
    GameItemSettings GetItemSettings(GameItemType gameItemType, int subtype);
}

public sealed class GameItemSettingsResolver : IGameItemSettingsResolver
{
    readonly Dictionary<GameItemSettingsKey, GameItemSettings> settingsMap = [];
    readonly IGameItemData gameItemData;
    readonly ILogger logger;

    public GameItemSettingsResolver(
        IRemoteConfigService remoteConfigService, GameItemSettingsLocalFallbackConfig fallback, IGameItemData gameItemData, IDisposer disposer, ILogger logger)
    {
        this.gameItemData = gameItemData;
        this.logger = logger;
        // The fallback goes first, so that names exist before a remote configuration arrives and
        // remote entries overwrite it.
        Learn(fallback);
        remoteConfigService.GetRemoteConfig<GameItemSettingsRemoteConfig>("GameItemSettings", fallback).Subscribe(Learn).AddTo(disposer);
    }

    /// <summary>
    /// An id in neither the map nor the catalogue, such as 7, is named "UNKNOWN 7".
    /// </summary>
    public GameItemSettings GetItemSettings(int gameItemId)
    {
        if (settingsMap.TryGetValue(new(gameItemId, null, null), out var settings)) return settings;
        if (!gameItemData.Has(gameItemId)) return Named($"UNKNOWN {gameItemId}");
        var item = gameItemData.Get(gameItemId);
        return GetItemSettings(item.GameItemType, item.SubType);
    }

    /// <summary>
    /// The function runs only if the kind has no entry of its own, so subtype 0 is tried, and an
    /// error perhaps logged, only then.
    /// </summary>
    public GameItemSettings GetItemSettings(GameItemType gameItemType) =>
        settingsMap.GetOrDefault(new(null, gameItemType, null), () => GetItemSettings(gameItemType, 0));

    /// <summary>
    /// Doesn't turn to the entry for the kind alone: without its own key, subtype 12 of TruckCard
    /// becomes "TruckCard 12".
    /// </summary>
    public GameItemSettings GetItemSettings(GameItemType gameItemType, int subtype)
    {
        var key = new GameItemSettingsKey(null, gameItemType, subtype);
        if (settingsMap.TryGetValue(key, out var settings)) return settings;
        logger.Error("No GameItem settings key matches requested [{0}]", key);
        return Named($"{gameItemType} {subtype}");
    }

    /// <summary>What a newer configuration leaves out keeps its name.</summary>
    void Learn(GameItemSettingsRemoteConfig config)
    {
        foreach (var settings in config.Settings ?? []) settingsMap[settings.GameItemSelector] = settings;
    }

    static GameItemSettings Named(string name) => new(default, LocalizedString.Create(name));
}
