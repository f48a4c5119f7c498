/*
 * Sample views of the raffle for the gallery: at rest, turning and won. All three come from
 * Raffle, which fills a real RafflePanelView with fixed texts and prizes, without controller or
 * models, and then lets the entry change it through a callback.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

sealed class RaffleGallery : IGallery
{
    /// <summary>
    /// Eight, as the wheel has eight fields; the position in this list is the number of the field,
    /// so Celebrate(6) means the ×1 of Classic(16).
    /// </summary>
    static readonly PrizeFace[] Prizes =
    [
        new(PictureKeys.EarlyPay, "10m"), new(PictureKeys.Currency(CurrencyType.ManagerCurrency, atEvent: true), "56"),
            new(PictureKeys.Currency(CurrencyType.SuperTruckCurrency, atEvent: true), "56"),
        new(PictureKeys.Currency(CurrencyType.Premium), "6"), new(PictureKeys.EarlyPay, "1h"), new(PictureKeys.Currency(CurrencyType.RngCurrency), "10"),
            new(PictureKeys.Classic(16), "×1"), new(PictureKeys.Currency(CurrencyType.Premium), "60"),
    ];

    /// <summary>
    /// The entries hold functions, so a view is built when its entry is called for, and anew at
    /// each call.
    /// </summary>
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Raffle", () => Raffle(tickets: 12)),
        new("Raffle.Turning", () => Raffle(tickets: 7, raffle => raffle.Add(new Spinning(raffle)))),
        new("Raffle.Won", () => Raffle(tickets: 7, raffle =>
        {
            // Fields are 45 degrees apart, so field 6 stands at 270, and 90 more bring it round to
            // the top. The turn and the number in Celebrate must change together.
            raffle.BoardView.Rest(at: 90);
            raffle.BoardView.Celebrate(6);
            foreach (var bulb in raffle.BoardView.BulbFlashView.Bulbs) bulb.SetState(LuckyWheelBulbView.State.Glow);
        })),
    ];

    static RafflePanelView Raffle(int tickets, Action<RafflePanelView>? show = null)
    {
        // The spin button is live in the plain entry alone; the two with a callback show a wheel
        // in use.
        var view = new RafflePanelView
        {
            Desk =
            {
                SpinButton = { Interactable = show is null },
                RngLevel = { Level = { Text = "Lv 5" }, LevelUpButton = { Text = "60M" } },
                Horseshoes = { IdleBoltAmount = { Text = "28" }, IdleBoltSpeed = { Text = "+10/h" }, Progress = { Value = 0.7f } },
            },
        };
        // Both samples, 12 and 7, cover the cost of 5, so the label stays white.
        view.Desk.ShowCost(tickets, 5);
        view.BoardView.SetPrizes(Prizes);
        // Lights bulbs 0, 2, 4 and so on, for the look of a ring that blinks in turns.
        for (var i = 0; i < view.BoardView.BulbFlashView.Bulbs.Count; i += 2) view.BoardView.BulbFlashView.Bulbs[i].SetState(LuckyWheelBulbView.State.On);
        view.Add(new Row { Position = new(UiStyle.ScreenMargin, 28), Spacing = 18, Children = { Counter(CurrencyType.Cash, "72.4M"),
            Counter(CurrencyType.SuperTruckCurrency, "140"), Counter(CurrencyType.RngCurrency, $"{tickets}") } });
        // Comes last, so that an entry can override what was set above, as the won one does with
        // its bulbs.
        show?.Invoke(view);
        return view;
    }

    static CounterPill Counter(CurrencyType type, string amount) =>
        new(PictureKeys.Currency(type, atEvent: true)) { MinWidth = 210, Number = { Text = amount } };

    /// <summary>At full speed, for ever.</summary>
    sealed class Spinning(RafflePanelView raffle) : UiNode
    {
        /// <summary>
        /// A step for each update, not for each second, so the pace follows the update rate.
        /// </summary>
        protected override void OnUpdate() => raffle.BoardView.Turn += 12;
    }
}
