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
        CheatSearchType.CheatName => Contains(option.Name),
        CheatSearchType.CategoryName => Contains(option.PlainCategory),
        _ => Contains(option.Name) || Contains(option.PlainCategory),
    };

    bool Contains(string text) => text.Contains(Term, StringComparison.OrdinalIgnoreCase);
}
