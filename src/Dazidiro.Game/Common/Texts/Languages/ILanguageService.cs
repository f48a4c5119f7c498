namespace Dazidiro.Common;

/// <summary>Which language the game speaks: the player's choice, else that of the system.</summary>
public interface ILanguageService
{
    Language DefaultLanguage { get; }
    IReadOnlyReactiveProperty<Language> CurrentLanguage { get; }
    void SetLanguage(Language language);

    /// <summary>The system's own language, as in "pt-BR", whatever the game speaks.</summary>
    string GetDeviceIsoLanguageCode();
}
