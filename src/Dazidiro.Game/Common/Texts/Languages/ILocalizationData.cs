using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Common;

/// <summary>The texts as they stand in the tables, with their placeholders; English where a language lacks one.</summary>
public interface ILocalizationData
{
    string? GetTerm(Language language, string key);
    bool TryGetTerm(Language language, string key, [NotNullWhen(true)] out string? term);
}
