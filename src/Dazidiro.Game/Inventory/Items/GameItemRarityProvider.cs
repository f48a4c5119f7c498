/*
 * Answers how rare an item is. Truck and manager cards are looked up in the current balance; other
 * items in a table that Learn fills, first from the local fallback and then from whatever the
 * remote config delivers. A table that Learn refuses leaves the one before in force.
 */
using Dazidiro.Balance;

namespace Dazidiro.Inventory;

public interface IGameItemRarityProvider
{
    /// <summary>Undefined when no setting covers the item.</summary>
    Rarity GetRarity(GameItemType gameItemType, int subType);

    Rarity GetRarity(GameItemType gameItemType);
}

public sealed record GameItemRaritySetting(GameItemSettingsKey GameItemSelector, Rarity Rarity);

[CreateSchema(Configuration = "GameItemRarityConfig")]
public record GameItemRarityRemoteConfig(GameItemRaritySetting[]? Settings);

/// <summary>The rarities that hold while the maker sends none.</summary>
public sealed record GameItemRarityLocalFallbackConfig(GameItemRaritySetting[] Settings) : GameItemRarityRemoteConfig(Settings);

/// <summary>How rare an item is: cards as the balance says, everything else by configuration.</summary>
public sealed class GameItemRarityProvider : IGameItemRarityProvider
{
    readonly IGameBalanceProvider gameBalanceProvider;
    readonly ILogger logger;
    /// <summary>
    /// Replaced as a whole and not changed in place, so a lookup finds either the old settings or
    /// the new ones, no mixture.
    /// </summary>
    Dictionary<GameItemSettingsKey, Rarity> cache = [];

    public GameItemRarityProvider(
        IGameBalanceProvider gameBalanceProvider, IRemoteConfigService remoteConfigService, GameItemRarityLocalFallbackConfig rarityConfigFallbackConfig,
        ILogger logger, IDisposer disposer)
    {
        this.gameBalanceProvider = gameBalanceProvider;
        this.logger = logger;
        // Fills the table before the subscription, so that there are rarities even if the remote
        // config comes late or is refused.
        Learn(rarityConfigFallbackConfig);
        remoteConfigService.GetRemoteConfig<GameItemRarityRemoteConfig>("GameItemRarityConfig", rarityConfigFallbackConfig).Subscribe(Learn).AddTo(disposer);
    }

    /// <summary>
    /// The narrower setting wins. With one setting for a type and sub type 7 and another for the
    /// type alone, sub type 7 gets the first and sub type 8 the second; with neither the answer is
    /// Undefined.
    /// </summary>
    public Rarity GetRarity(GameItemType gameItemType, int subType) => gameItemType switch
    {
        GameItemType.TruckCard => gameBalanceProvider.CurrentBalance.Value.SuperTruckDataProvider.GetRarity(subType),
        GameItemType.ManagerCard => gameBalanceProvider.CurrentBalance.Value.ManagerDataProvider.GetManagerRarity(subType),
        _ => cache.GetOrDefault(new(null, gameItemType, subType), () => GetRarity(gameItemType)),
    };

    /// <summary>
    /// Looks just for a setting without a sub type. It does not ask the balance, not even for
    /// cards.
    /// </summary>
    public Rarity GetRarity(GameItemType gameItemType) => cache.GetValueOrDefault(new(null, gameItemType, null), Rarity.Undefined);

    void Learn(GameItemRarityRemoteConfig config)
    {
        // Two settings with one selector would make ToDictionary throw, so they are counted first:
        // 5 settings with 4 different selectors are refused. An empty array passes and empties the
        // table.
        if (config.Settings is { } settings && settings.DistinctBy(setting => setting.GameItemSelector).Count() == settings.Length)
            cache = settings.ToDictionary(setting => setting.GameItemSelector, setting => setting.Rarity);
        else logger.Error("GameItemRarityConfig has no settings, or two for the same items; the rarities stay as they were");
    }
}
