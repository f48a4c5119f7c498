using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

sealed class IdleGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries => [new("IdleCash", IdleCash)];

    static IdleCurrencyPanelView IdleCash()
    {
        var view = new IdleCurrencyPanelView();
        view.SetCurrency(CurrencyType.Cash, PictureKeys.Currency(CurrencyType.Cash));
        view.SetIdleTime(4380, 7200);
        view.SetAmount(48_250_000, 2);
        return view;
    }
}
