namespace Dazidiro.Engine.Systems;

public interface ISystemLanguage
{
    /// <summary>What the user's system speaks, as in "de", "pt-BR" or "zh-Hant-TW"; "en" if it doesn't say.</summary>
    string Tag { get; }
}

public static class SystemLanguageExtensions
{
    /// <summary>The country that the user's language names: two letters, or XX.</summary>
    public static string GetCountryCode(this ISystemLanguage language) =>
        language.Tag.Split('-').Skip(1).LastOrDefault(part => part.Length == 2)?.ToUpperInvariant() ?? "XX";
}
