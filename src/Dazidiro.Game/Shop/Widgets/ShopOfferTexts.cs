using Dazidiro.Ui;

namespace Dazidiro.Shop;

/// <summary>What an offer is called, wherever it is shown. What was sent wrongly is shown as it is, or not at all.</summary>
public sealed class ShopOfferTexts(IShopOfferDataService offerData, IGameItemLocalizationResolver itemTexts)
{
    /// <summary>Its own name, in which {0} is all that it gives.</summary>
    public string NameOf(IShopPackageModel package)
    {
        if (!offerData.TryGetDto(package.PackageId, out var appearance) || TextOf(appearance.OfferName) is not { Length: > 0 } name) return "";
        var items = package.Content.PackageItems.Select(item => itemTexts.GetName(item.GameItemType, item.Subtype));
        return package.Content.PackageItems.Count == 0 ? name : name.Replace("{0}", string.Join(", ", items), StringComparison.Ordinal);
    }

    public string DescriptionOf(IShopPackageModel package) =>
        offerData.TryGetDto(package.PackageId, out var appearance) ? TextOf(appearance.OfferDescription) : "";

    public static string TextOf(IMultiLanguageString? text)
    {
        try
        {
            return text?.Localized() ?? "";
        }
        catch (KeyNotFoundException)
        {
            return ""; // neither in the player's language nor in English
        }
    }
}
