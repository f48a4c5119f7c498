/*
 * Passes requests to move the open shop on to the section controllers, which compare the id with
 * their own and do the moving. Scrolling takes the configured time, jumping happens at once.
 * Requests by currency are first turned into a section id by FindFor, which ShopPanelModel uses
 * too.
 */
using System.Reactive.Subjects;

namespace Dazidiro.Shop;

/// <summary>Moves the open shop to a section, for whoever wants to show something there.</summary>
public interface IShopSectionScrollModel
{
    IObservable<string> OnScrollTo { get; }
    IObservable<string> OnJumpTo { get; }
    void ScrollTo(string sectionId);
    void ScrollTo(CurrencyType currency);
    void JumpTo(string sectionId);
    void JumpTo(CurrencyType currency);
}

public sealed class ShopSectionScrollModel(IRemoteShopSectionCollectionModel sections, IShopSectionCurrencyConfig currencies, ILogger logger)
    : IShopSectionScrollModel
{
    readonly Subject<string> onScrollTo = new(), onJumpTo = new();

    public IObservable<string> OnScrollTo => onScrollTo;
    public IObservable<string> OnJumpTo => onJumpTo;
    public void ScrollTo(string sectionId) => onScrollTo.OnNext(sectionId);
    public void JumpTo(string sectionId) => onJumpTo.OnNext(sectionId);

    public void ScrollTo(CurrencyType currency)
    {
        // Null means that no section is configured for the currency; then an error is logged and
        // no request goes out.
        if (sections.FindFor(currency, currencies) is { } id) ScrollTo(id);
        else logger.Error("Trying to scroll to currency {0} that does not have a shop section.", currency);
    }

    public void JumpTo(CurrencyType currency)
    {
        if (sections.FindFor(currency, currencies) is { } id) JumpTo(id);
        else logger.Error("Trying to jump to currency {0} that does not have a shop section.", currency);
    }
}

static class ShopSectionExtensions
{
    /// <summary>Of several that sell a currency the first one that can be seen; null if none does.</summary>
    public static string? FindFor(this IRemoteShopSectionCollectionModel sections, CurrencyType currency, IShopSectionCurrencyConfig currencies)
    {
        if (!currencies.TryGetShopSection(currency, out var ids)) return null;
        // The order of the panel decides, not that of ids: if A and B sell the currency and B is
        // the first visible one, B wins. If none is visible, the first configured id is returned,
        // which exists because TryGetShopSection returned true. A section controller ignores that
        // id while its section is hidden.
        return sections.OrderedShopSections.FirstOrDefault(section => section.IsVisible.Value && ids.Contains(section.Id))?.Id ?? ids[0];
    }
}
