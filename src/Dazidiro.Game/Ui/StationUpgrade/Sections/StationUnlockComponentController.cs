/*
 * Shows the price of a locked station and passes presses of the button on to its UnlockModel.
 * UpdateComponent uses two scopes: the station's own, which keeps the visibility up to date, and a
 * shorter one inside it for price and button, which ends as soon as the station is unlocked.
 */
using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Opens a station for its price.</summary>
public sealed class StationUnlockComponentController(StationUnlockComponentView view, IFeedbackBannerModel banner, IStageCurrencyProvider currencies)
{
    public void UpdateComponent(IStationModel station, IDisposer stationLifecycle)
    {
        var model = station.UnlockModel;
        model.IsUnlocked.Subscribe(isUnlocked => view.Active = !isUnlocked).AddTo(stationLifecycle);
        if (model.IsUnlocked.Value) return;
        var lifecycle = CustomLifecycle.Create(stationLifecycle);
        view.TitleText.Text = LocalizationService.Localize("Panel.Upgrade.Unlock.Title");
        model.UnlockCost.CombineLatest(model.CanUnlock).Subscribe(SetHeaderButton).AddTo(lifecycle);
        view.UnlockButton.OnClickAsObservable().Subscribe(model.TryUnlock).AddTo(lifecycle);
        view.UnlockButton.OnClickNonInteractableAsObservable().Subscribe(() => banner.ShowBannerForCurrencyType(CurrencyType.Cash)).AddTo(lifecycle);
        // Kept in the outer scope, because it is what resets the inner one. After that, neither
        // price changes nor presses reach this station through here.
        model.IsUnlocked.IfTrue().SubscribeBlindOnce(lifecycle.Reset).AddTo(stationLifecycle);
    }

    void SetHeaderButton(double cost, bool canUnlock)
    {
        // A cost of 0 shows the word for free, without icon or price mark. Otherwise the amount is
        // white when the station can be unlocked and red when it can't.
        view.UnlockButton.Text = cost == 0
            ? LocalizationService.Localize("Label.Free") : LocalizationService.CurrencyAmount(cost).Colorize(canUnlock ? UIColors.WhiteHex : UIColors.RedHex);
        view.UnlockButton.Icon = cost == 0 ? null : currencies.GetPicture(CurrencyType.Cash);
        view.UnlockButton.Interactable = canUnlock;
        view.UnlockButton.HasPrice = cost > 0;
    }
}
