using System.Reactive.Subjects;

namespace Dazidiro.Ui;

/// <summary>One line over everything that says what just happened, or why nothing did.</summary>
public interface IFeedbackBannerModel
{
    IObservable<string> OnShowBanner { get; }

    void ShowBanner(string text);

    /// <summary>For a press that is refused.</summary>
    void ShowBannerForLocaKey(string locaKey, params object[] formatValues);

    /// <summary>For a price that the player cannot pay.</summary>
    void ShowBannerForCurrencyType(CurrencyType currencyType);
}

public sealed class FeedbackBannerModel(IDisposer disposer) : IFeedbackBannerModel
{
    readonly Subject<string> onShowBanner = new Subject<string>().AddTo(disposer);

    public IObservable<string> OnShowBanner => onShowBanner;

    public void ShowBanner(string text) => onShowBanner.OnNext(text);

    public void ShowBannerForLocaKey(string locaKey, params object[] formatValues) =>
        Refuse(LocalizationService.GetTerm(locaKey, formatValues));

    public void ShowBannerForCurrencyType(CurrencyType currencyType) => Refuse(LocalizationService.NotEnoughCurrency(currencyType));

    void Refuse(string text)
    {
        SoundEffectService.Play(SoundEffectId.NotificationLoss);
        ShowBanner(text);
    }
}
