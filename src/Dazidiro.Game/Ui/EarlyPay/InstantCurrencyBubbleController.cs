using Dazidiro.Economy;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Lets a bubble come and go with its offer. Whoever has bought himself free of commercials gets his pay at the first tap.</summary>
public sealed class InstantCurrencyBubbleController(IReadOnlyList<IInstantCurrencyAdModel> offers, IInstantCurrencyPanelModel panel, INoAdsModel noAds)
{
    /// <summary>Adds one for each offer. They come in from the right.</summary>
    /// <param name="side">Ends a margin before the edge of the screen.</param>
    public void AddTo(UiNode side)
    {
        foreach (var type in (ReadOnlySpan<CurrencyType>)[CurrencyType.Cash, CurrencyType.Premium])
        {
            var view = new InstantCurrencyBubbleView(type);
            SetView(view, side.Add(new SlidingBubbleView(view) { Margin = new(0, 96, -26 - UiStyle.ScreenMargin, 0) }));
        }
    }

    /// <param name="view">What the bubble shows.</param>
    /// <param name="bubble">What slides.</param>
    void SetView(InstantCurrencyBubbleView view, ISlidingBubbleView bubble)
    {
        var offer = offers.First(model => model.CurrencyType == view.CurrencyType);
        bubble.Button.OnClickAsObservable().Subscribe(() => Take(offer)).AddTo(view.Lifetime);
        offer.Amount.Subscribe(view.SetAmount).AddTo(view.Lifetime);
        offer.IsAvailable.Subscribe(isAvailable =>
        {
            if (isAvailable) bubble.SlideIn();
            else bubble.SlideOut();
        }).AddTo(view.Lifetime);
    }

    void Take(IInstantCurrencyAdModel offer)
    {
        if (!noAds.IsActive.Value)
        {
            panel.ShowForCurrency(offer.CurrencyType);
            return;
        }
        offer.ShowAd().Forget();
        offer.Dismiss();
    }
}
