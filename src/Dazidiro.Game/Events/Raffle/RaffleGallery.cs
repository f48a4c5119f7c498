using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

sealed class RaffleGallery : IGallery
{
    static readonly PrizeFace[] Prizes =
    [
        new(PictureKeys.EarlyPay, "10m"), new(PictureKeys.Currency(CurrencyType.ManagerCurrency, atEvent: true), "56"),
            new(PictureKeys.Currency(CurrencyType.SuperTruckCurrency, atEvent: true), "56"),
        new(PictureKeys.Currency(CurrencyType.Premium), "6"), new(PictureKeys.EarlyPay, "1h"), new(PictureKeys.Currency(CurrencyType.RngCurrency), "10"),
            new(PictureKeys.Classic(16), "x1"), new(PictureKeys.Currency(CurrencyType.Premium), "60"),
    ];

    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Raffle", () => Raffle(RaffleView.Moment.Still, tickets: 12)),
        new("Raffle.Turning", () => Raffle(RaffleView.Moment.Turning, tickets: 7)),
        new("Raffle.Won", () => Raffle(RaffleView.Moment.Won, tickets: 7, won: 6)),
    ];

    static RaffleView Raffle(RaffleView.Moment moment, int tickets, int won = 0)
    {
        var view = new RaffleView(Prizes, moment, won)
        {
            Desk = { Tickets = { Text = $"{tickets}/5" }, Level = { Text = "Lv 5" }, Upgrade = { Text = "60M" },
                Crate = { Amount = { Text = "28" }, Filled = { Value = 0.7f } } },
        };
        view.Counters.Children.Add([Counter(CurrencyType.Cash, "72.4M"), Counter(CurrencyType.SuperTruckCurrency, "140"),
            Counter(CurrencyType.RngCurrency, $"{tickets}")]);
        return view;
    }

    static CounterPill Counter(CurrencyType type, string amount) =>
        new(PictureKeys.Currency(type, atEvent: true)) { MinWidth = 210, Number = { Text = amount } };
}
