using Dazidiro.Engine.Systems;

namespace Dazidiro.Common;

public sealed class LanguageService : ILanguageService
{
    // Latin America where a code stands for two of our languages: players of the others choose theirs.
    static readonly Dictionary<string, Language> SystemLanguages = new()
    {
        ["zh"] = Language.ChineseTraditional,
        ["cs"] = Language.Czech,
        ["da"] = Language.Danish,
        ["nl"] = Language.Dutch,
        ["en"] = Language.English,
        ["fr"] = Language.French,
        ["de"] = Language.German,
        ["it"] = Language.Italian,
        ["ja"] = Language.Japanese,
        ["ko"] = Language.Korean,
        ["pl"] = Language.Polish,
        ["pt"] = Language.PortugueseLatam,
        ["ru"] = Language.Russian,
        ["es"] = Language.SpanishLatam,
        ["uk"] = Language.Ukrainian,
    };

    readonly IPlayerPrefs _playerPrefs;
    readonly ISystemLanguage _systemLanguage;
    readonly ReactiveProperty<Language> _currentLanguage;

    public LanguageService(IPlayerPrefs playerPrefs, ISystemLanguage systemLanguage, IDisposer disposer)
    {
        _playerPrefs = playerPrefs;
        _systemLanguage = systemLanguage;
        _currentLanguage = new ReactiveProperty<Language>(DefaultLanguage).AddTo(disposer);

        var language = (Language)playerPrefs.Language;
        if (!Enum.IsDefined(language)) language = SystemLanguages.GetValueOrDefault(GetDeviceIsoLanguageCode().Split('-')[0], DefaultLanguage);
        SetLanguage(TermTables.IsLegible(language) ? language : DefaultLanguage);
    }

    public Language DefaultLanguage => Language.English;
    public IReadOnlyReactiveProperty<Language> CurrentLanguage => _currentLanguage;

    public void SetLanguage(Language language)
    {
        _currentLanguage.Value = language;
        _playerPrefs.Language = (int)language;
    }

    public string GetDeviceIsoLanguageCode() => _systemLanguage.Tag.Replace('_', '-');
}
