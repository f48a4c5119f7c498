namespace Dazidiro.Common;

/// <summary>Shows the game in one language after the other, for those who check its screens.</summary>
public interface ICheatLocalizationLanguageCyclingService
{
    float SecondsPerChange { get; set; }
    void SetRotation(bool enable);
}

public sealed class LocalizationLanguageCyclingService : ICheatLocalizationLanguageCyclingService
{
    readonly ILanguageService _languageService;
    readonly ICountdownTimer _timer;

    public LocalizationLanguageCyclingService(ILanguageService languageService, ICountdownTimerFactory timers, IDisposer disposer)
    {
        _languageService = languageService;
        _timer = timers.Create(TimeBaseType.RealTime, disposer);
        _timer.OnExpire.Subscribe(_ => UpdateLocalizationAndRestart()).AddTo(disposer);
    }

    public float SecondsPerChange { get; set; } = 1;

    public void SetRotation(bool enable)
    {
        _timer.Cancel();
        if (enable) _timer.StartFromNow(SecondsPerChange);
    }

    void UpdateLocalizationAndRestart()
    {
        _languageService.SetLanguage(_languageService.CurrentLanguage.Value.NextWrap());
        _timer.StartFromNow(SecondsPerChange);
    }
}
