/*
 * Decides whether a console option fits a search term, compared without regard to case with its
 * name, its category or both.
 */
namespace Dazidiro.Cheats;

public enum CheatSearchType
{
    CheatName = 0,
    CategoryName = 1,
    CategoryOrCheatName = 2,
}

/// <summary>What the tester looks for.</summary>
public readonly record struct CheatSearch(string Term, CheatSearchType Type)
{
    public static readonly CheatSearch All = new("", CheatSearchType.CategoryOrCheatName);

    public bool IsMatch(CheatOption option) => Type switch
    {
        CheatSearchType.CheatName => HasName(option),
        CheatSearchType.CategoryName => Contains(option.PlainCategory),
        _ => HasName(option) || Contains(option.PlainCategory),
    };

    /// <summary>
    /// "item amount" finds AddGameItemAmount by its Label and "itemamount" finds it by its Name, so
    /// both spellings work.
    /// </summary>
    bool HasName(CheatOption option) => Contains(option.Name) || Contains(option.Label);

    bool Contains(string text) => text.Contains(Term, StringComparison.OrdinalIgnoreCase);
}
