namespace Dazidiro.Shop;

/// <summary>What is written on a shelf, and where it stands.</summary>
public interface IShopSectionConfig : IRemoteShopSectionConfig
{
    /// <summary>How long the way to a section takes, in seconds.</summary>
    float ScrollDuration { get; }
    ShopSectionMapping GetSection(string id);
}

/// <summary>Where a currency can be had.</summary>
public interface IShopSectionCurrencyConfig
{
    /// <summary>The section tells how much the player has of what it sells.</summary>
    bool ShouldShowCurrency(string sectionId);

    /// <returns>Null if it sells none.</returns>
    CurrencyType? GetCurrencyType(string sectionId);
    bool HasCurrencySection(CurrencyType currency);

    /// <returns>Ids of sections; none if nobody sells it.</returns>
    IReadOnlyList<string> GetShopSection(CurrencyType currency);

    /// <returns>False if nobody sells it.</returns>
    bool TryGetShopSection(CurrencyType currency, out IReadOnlyList<string> sectionIds);
}

/// <param name="Id">As offers name it.</param>
/// <param name="Priority">Higher ones come first.</param>
/// <param name="Header">A term.</param>
/// <param name="Description">Another one, or nothing.</param>
/// <param name="Icon">Of the button that leads to it.</param>
/// <param name="Currency">What it sells.</param>
/// <param name="ShowCurrency">Its counter stands beside the section's name, for what has none above the stall.</param>
/// <param name="AtEvents">Only in the junkyards of events, or only in all others; nothing for everywhere.</param>
public sealed record ShopSectionMapping(
    string Id, int Priority, string Header, string? Description, string Icon, CurrencyType? Currency, bool ShowCurrency, bool? AtEvents);

public sealed record ShopSectionConfig(float ScrollDuration, IReadOnlyList<ShopSectionMapping> Sections) : IShopSectionConfig, IShopSectionCurrencyConfig
{
    public IEnumerable<string> SectionIds => Sections.Select(section => section.Id);
    public ShopSectionMapping GetSection(string id) => Sections.FirstOrThrow(section => section.Id == id, () => $"shop section {id}");
    public int GetPriority(string id) => GetSection(id).Priority;

    public bool ShouldShowCurrency(string sectionId) => GetSection(sectionId).ShowCurrency;
    public CurrencyType? GetCurrencyType(string sectionId) => GetSection(sectionId).Currency;
    public bool HasCurrencySection(CurrencyType currency) => TryGetShopSection(currency, out _);
    public IReadOnlyList<string> GetShopSection(CurrencyType currency) =>
        [.. Sections.Where(section => section.Currency == currency).Select(section => section.Id)];
    public bool TryGetShopSection(CurrencyType currency, out IReadOnlyList<string> sectionIds) => (sectionIds = GetShopSection(currency)).Count > 0;

    /// <summary>The shelves of one junkyard.</summary>
    public ShopSectionConfig For(StageId stage) =>
        this with { Sections = [.. Sections.Where(section => section.AtEvents is null || section.AtEvents == stage.IsEventDazidiro())] };
}
