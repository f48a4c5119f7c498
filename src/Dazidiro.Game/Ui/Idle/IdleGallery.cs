/*
 * Offers the gallery a claim panel for cash with fixed numbers, so that it can be looked at
 * without a model behind it.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

sealed class IdleGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries => [new("IdleCash", IdleCash)];

    static IdleCurrencyPanelView IdleCash()
    {
        var view = new IdleCurrencyPanelView();
        view.SetPanelCurrencyType(CurrencyType.Cash, PictureKeys.Currency(CurrencyType.Cash));
        view.SetIdleTexts(4380, 7200);
        view.SetIdleCashTexts(48_250_000, 2);
        return view;
    }
}
