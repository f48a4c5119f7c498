/*
 * Looks a key up in the table of the language and, if its text is missing or empty there, in the
 * English one, whose entry counts even when empty.
 */
using System.Diagnostics.CodeAnalysis;

namespace Dazidiro.Common;

public sealed class LocalizationImporter : ILocalizationData
{
    const Language FallBackLanguage = Language.English;

    public string? GetTerm(Language language, string key) => TryGetTerm(language, key, out var term) ? term : null;

    public bool TryGetTerm(Language language, string key, [NotNullWhen(true)] out string? term) =>
        TermTables.Of(language).TryGetValue(key, out term) && term.Length > 0 || TermTables.Of(FallBackLanguage).TryGetValue(key, out term);
}
