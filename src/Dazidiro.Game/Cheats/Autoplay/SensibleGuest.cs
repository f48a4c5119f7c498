using Dazidiro.Economy;
using Dazidiro.Events;

namespace Dazidiro.Cheats;

/// <summary>At an event: turns the raffle wheel as soon as he has the tickets, and fetches his horseshoes.</summary>
public sealed class SensibleGuest(ILuckyWheelSpinModel wheel, IIdleCurrencyCollectionModel idleCurrencies)
{
    int turns;

    public void LookRound()
    {
        idleCurrencies[CurrencyType.SuperTruckCurrency].Claim();
        while (wheel.CanAfford.Value && wheel.TrySpin(Task.CompletedTask)) turns++;
    }

    public void WriteSummary(TextWriter output) => output.WriteLine($"The raffle wheel turned {turns} times.\n");
}
