namespace Dazidiro.Engine.Systems;

public interface ISystemLanguage
{
    /// <summary>What the user's system speaks, as in "de", "pt-BR" or "zh-Hant-TW"; "en" if it doesn't say.</summary>
    string Tag { get; }
}
