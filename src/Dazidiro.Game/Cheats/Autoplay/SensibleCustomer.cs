/*
 * Does the autoplayer's shopping: candidates from shelves, chains and radio offers form one lazy
 * sequence, and the first that can be had is bought. SensiblePlayer calls LookRound in its
 * once-a-second round and WriteSummary for its report. It keeps no tally itself, as the purchase
 * history supplies the summary.
 */
using Dazidiro.Shop;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

/// <summary>Takes what is free at the stall, one thing at a time, and saves his marbles for radios, which pay for ever.</summary>
public sealed class SensibleCustomer(
    IRemoteShopPackageCollectionModel packages, IRemoteShopSectionCollectionModel shelves, IShopPackageVisibilityProvider visibility,
    IIncomeOffers incomeOffers, IFeatureUnlockCollectionModel features, IRemoteShopPurchaseHistoryModel history)
{
    public void LookRound()
    {
        if (!features[FeatureId.Shop].IsUnlocked.Value) return;
        // The free filter comes before Radios joins, so radios may cost something but get their
        // turn only when no free package can be bought. One call makes at most one purchase.
        OnShelves().Concat(InChains()).Where(package => package.Purchasing.PurchaseType == ShopPurchaseType.Free).Concat(Radios())
            .FirstOrDefault(package => package.Availability.IsPurchasable.Value && package.Purchasing.CanAfford.Value)
            ?.Purchase(skipPurchasableValidation: false);
    }

    public void WriteSummary(TextWriter output)
    {
        var bought = history.All.CountBy(purchase => purchase.PackageId).Select(entry => $"{entry.Value} × {entry.Key}");
        output.WriteLine($"Shop: {string.Join(", ", bought.DefaultIfEmpty("nothing"))}.\n");
    }

    IEnumerable<IShopPackageModel> OnShelves() => shelves.OrderedShopSections
        .SelectMany(shelf => shelf.Packages.Value.Where(package => visibility.IsShopPackageVisible(package, shelf.Id)));

    /// <summary>The link whose turn it is.</summary>
    IEnumerable<IShopPackageModel> InChains()
    {
        // The tier is an index into the chain's ids: tier 1 picks the second. ElementAtOrDefault
        // keeps a tier past the end from throwing.
        foreach (var chain in packages.Packages.Where(package => package.Availability.IsPurchasable.Value)
            .SelectMany(package => package.Availability.Components.OfType<IChainShopPackageConstraintComponent>()))
            if (chain.PackageIds.ElementAtOrDefault(chain.Tier.Value) is { } next && packages.TryGet(next, out var link)) yield return link;
    }

    IEnumerable<IShopPackageModel> Radios() => incomeOffers.Radio.Value is not { } radio ? [] : packages.Packages.Where(package =>
        package.Content.PackageItems.Any(item => item.GameItemType == GameItemType.PermanentBoost && item.Subtype == radio.Factor));
}
