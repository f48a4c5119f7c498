/*
 * Moves on to the next language whenever a countdown ends, then starts the countdown again, until
 * SetRotation(false) cancels it. Each step goes through SetLanguage, so it also replaces the
 * player's stored language.
 */
namespace Dazidiro.Common;

/// <summary>Shows the game in one language after the other, for those who check its screens.</summary>
public interface ICheatLocalizationLanguageCyclingService
{
    /// <summary>
    /// A new value counts from the next start of the timer, not for the countdown under way.
    /// </summary>
    float SecondsPerChange { get; set; }
    void SetRotation(bool enable);
}

public sealed class LocalizationLanguageCyclingService : ICheatLocalizationLanguageCyclingService
{
    readonly ILanguageService languageService;
    readonly ICountdownTimer timer;

    public LocalizationLanguageCyclingService(ILanguageService languageService, ICountdownTimerFactory timers, IDisposer disposer)
    {
        this.languageService = languageService;
        timer = timers.Create(TimeBaseType.RealTime, disposer);
        timer.OnExpire.Subscribe(_ => UpdateLocalizationAndRestart()).AddTo(disposer);
    }

    public float SecondsPerChange { get; set; } = 1;

    public void SetRotation(bool enable)
    {
        timer.Cancel();
        if (enable) timer.StartFromNow(SecondsPerChange);
    }

    void UpdateLocalizationAndRestart()
    {
        // Goes on from the current language, even if somebody else has set it since the last step.
        languageService.SetLanguage(languageService.CurrentLanguage.Value.NextWrap());
        timer.StartFromNow(SecondsPerChange);
    }
}
