/*
 * Adds the current season, its theme, the ticket and the level reached to the context of a shop
 * purchase. Initialize registers the provider with the payload factory; EnrichSourceContext hands
 * back the very context it was given unless the package holds a season ticket and there is a
 * season.
 */
using System.Globalization;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;
using Dazidiro.Shop;

namespace Dazidiro.Seasons;

/// <summary>Reports with each ticket for which season it was bought, and how far the player was.</summary>
public sealed class SeasonPassShopPurchaseSourceContextProvider(
    ISeasonPassFeatureModel feature, IGameItemCollectionModel gameItems, IShopEconomyTransactionPayloadFactory reports, IDisposer disposer)
    : IShopPurchaseSourceContextProvider, IInitializable
{
    readonly IGameItemModel premiumTicket = gameItems[GameItemType.SeasonPassTicket, 0];

    public void Initialize() => reports.Ask(this, disposer);

    public IReadOnlyDictionary<string, string> EnrichSourceContext(IReadOnlyDictionary<string, string> sourceContext, IShopPackageModel packageModel)
    {
        // All is true for an empty list as well, so a package without items changes nothing.
        if (packageModel.Content.PackageItems.All(item => item.GameItemType != GameItemType.SeasonPassTicket)) return sourceContext;
        // Fills a copy, so the caller's dictionary stays untouched; a key that is there already is
        // overwritten.
        return feature.Current.Value.Match(season => new Dictionary<string, string>(sourceContext)
        {
            ["EventPombrooksId"] = season.MetaModel.Id,
            ["EventType"] = "SeasonPass",
            ["EventSkin"] = season.MetaModel.Theme.ToString(),
            ["PurchasedPremium"] = premiumTicket.EffectiveHasAny.Value.ToString(CultureInfo.InvariantCulture),
            ["LevelIndex"] = season.ProgressModel.LastCompletedLevelId.Value.ToString(CultureInfo.InvariantCulture),
        }, () => sourceContext);
    }
}
