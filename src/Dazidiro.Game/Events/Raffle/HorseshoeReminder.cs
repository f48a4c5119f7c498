using Dazidiro.Economy;

namespace Dazidiro.Events;

/// <summary>Whoever comes to the wheel and has left horseshoes lying for a while is shown them, but not at every visit.</summary>
public sealed class HorseshoeReminder(
    IIdleBoltTimeProvider idleBoltTime, IIdleCurrencyCollectionModel idleCurrencies, IPlayerPrefs playerPrefs, ITimeService timeService)
{
    const double WorthIt = 600; // seconds

    public void Remind()
    {
        if (idleBoltTime.UnclaimedSeconds.Value <= WorthIt
            || (timeService.UtcNow - playerPrefs.EventDazidiroIdleBoltPopupLastShowTime).Duration().TotalSeconds < WorthIt) return;
        playerPrefs.EventDazidiroIdleBoltPopupLastShowTime = timeService.UtcNow;
        idleCurrencies[CurrencyType.SuperTruckCurrency].Trigger(0);
    }
}
