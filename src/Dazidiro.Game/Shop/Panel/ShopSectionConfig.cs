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
    bool HasCurrencySection(CurrencyType currency);

    /// <returns>Ids of sections; none if nobody sells it.</returns>
    IReadOnlyList<string> GetShopSection(CurrencyType currency);
}

/// <param name="Id">As offers name it.</param>
/// <param name="Priority">Higher ones come first.</param>
/// <param name="Header">A term.</param>
/// <param name="Description">Another one, or nothing.</param>
/// <param name="Icon">Of the button that leads to it.</param>
/// <param name="Currency">What it sells.</param>
/// <param name="AtEvents">Only in the junkyards of events, or only in all others; nothing for everywhere.</param>
public sealed record ShopSectionMapping(
    string Id, int Priority, string Header, string? Description, string Icon, CurrencyType? Currency, bool? AtEvents);

public sealed record ShopSectionConfig(float ScrollDuration, IReadOnlyList<ShopSectionMapping> Sections) : IShopSectionConfig, IShopSectionCurrencyConfig
{
    public IEnumerable<string> SectionIds => Sections.Select(section => section.Id);
    public ShopSectionMapping GetSection(string id) => Sections.First(section => section.Id == id);
    public int GetPriority(string id) => GetSection(id).Priority;

    public bool HasCurrencySection(CurrencyType currency) => Sections.Any(section => section.Currency == currency);
    public IReadOnlyList<string> GetShopSection(CurrencyType currency) =>
        [.. Sections.Where(section => section.Currency == currency).Select(section => section.Id)];

    /// <summary>The shelves of one junkyard.</summary>
    public ShopSectionConfig For(StageId stage) =>
        this with { Sections = [.. Sections.Where(section => section.AtEvents is null || section.AtEvents == stage.IsEventDazidiro())] };
}
