/*
 * Holds a search term and the part of an option it applies to, and answers through IsMatch whether
 * an option fits. Each setter stores its value before it raises the change, so a listener that
 * filters again at once already sees the new one.
 */
using System.ComponentModel;

namespace Dazidiro.Cheats;

public enum CheatSearchType
{
    CheatName = 0,
    CategoryName = 1,
    CategoryOrCheatName = 2,
}

public interface ISearchCheatContainer : ICheatContainer
{
    bool IsMatch(CheatOption option);
}

/// <summary>Filters what the console lists, as the tester types. Its own options always stay.</summary>
[Category(Category)]
public sealed class SearchCheatContainer(IDisposer disposer) : AbstractCheatContainer(disposer), ISearchCheatContainer
{
    const string Category = "Search Tool";

    [Sort(10), DisplayName("Search Term")]
    public string Term
    {
        get;
        set
        {
            field = value;
            OnPropertyChanged(nameof(Term));
        }
    } = "";

    [Sort(12), DisplayName("Search Type")]
    public CheatSearchType Type
    {
        get;
        set
        {
            field = value;
            OnPropertyChanged(nameof(Type));
        }
    } = CheatSearchType.CategoryOrCheatName;

    /// <summary>
    /// The own category is tested first; otherwise a term that does not fit it would hide the very
    /// field in which the term is changed.
    /// </summary>
    public bool IsMatch(CheatOption option) => option.Category == Category || Type switch
    {
        CheatSearchType.CheatName => Contains(option.Name),
        CheatSearchType.CategoryName => Contains(option.Category),
        _ => Contains(option.Name) || Contains(option.Category),
    };

    /// <summary>
    /// Case does not count: "SAVE" finds "Savegames".
    /// </summary>
    bool Contains(string text) => text.Contains(Term, StringComparison.OrdinalIgnoreCase);
}
