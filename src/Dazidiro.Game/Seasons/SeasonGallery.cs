/*
 * Offers named sample scenes of the season's screens, filled with fixed data and not with a
 * running season. The entries share one set of steps and one of tasks, and differ in theme, time
 * and what lies on top.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Seasons;

sealed class SeasonGallery : IGallery
{
    /// <summary>
    /// Must stay above Steps: static fields are set in the order of the text, and Steps would
    /// otherwise take null for these keys.
    /// </summary>
    static readonly string Marbles = PictureKeys.Currency(CurrencyType.Premium), Sandwiches = PictureKeys.Currency(CurrencyType.ManagerCurrency),
        Bolts = PictureKeys.Currency(CurrencyType.SuperTruckCurrency);

    /// <summary>
    /// Steps 6 to 11. The scenes all pass 7 as reached, so there are steps on both sides of it. The
    /// last list of each has one or two prizes, so both cases can be seen.
    /// </summary>
    static readonly SeasonStep[] Steps =
    [
        new(6, new(Marbles, "10", Rarity.Rare), new(Marbles, "40", Rarity.Rare), [new(Marbles, "40", Rarity.Rare)]),
        new(7, new(Sandwiches, "50"), new(PictureKeys.Box(2), "x1", Rarity.Rare), [new(PictureKeys.Box(5), "x1", Rarity.Legendary)]),
        new(8, new(Bolts, "50"), new(Sandwiches, "200"), [new(Marbles, "40", Rarity.Rare), new(PictureKeys.AnyCard, "x2", Rarity.Epic)]),
        new(9, new(PictureKeys.EarlyPay, "30m"), new(PictureKeys.Box(4), "x1", Rarity.Epic), [new(PictureKeys.Box(6), "x1", Rarity.Legendary)]),
        new(10, new(PictureKeys.Box(1), "x1"), new(Bolts, "200"), [new(Marbles, "40", Rarity.Rare), new(PictureKeys.AnyCard, "x2", Rarity.Epic)]),
        new(11, new(Marbles, "10", Rarity.Rare), new(Marbles, "40", Rarity.Rare), [new(Marbles, "50", Rarity.Rare)]),
    ];

    /// <summary>
    /// The second number is the amount named in the text, the first how much of it is done: 14 of
    /// 20 levels, 3 of 4 jobs. The first two tasks are complete, the others open. The toaster scene
    /// takes the third by its index, so the order matters.
    /// </summary>
    static readonly SeasonTask[] Tasks =
    [
        new("Say hello", 1, 1, 10), new("Open a box", 1, 1, 10), new("Stations: 20 new levels", 14, 20, 25, CanGo: true),
            new("Finish 4 jobs", 3, 4, 25, CanGo: true),
        new("Managers: 2 new levels", 0, 2, 10, CanGo: true), new("Spend 10 Fuel", 0, 10, 10, CanGo: true), new("Watch 2 commercials", 0, 2, 10),
    ];

    /// <summary>
    /// Each entry holds a function, so a scene is built only when it is called, and anew each time.
    /// </summary>
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Season.Jam", () => Season(0, 7, "18d 6h")),
        new("Season.Tasks", () => new UiNode { Anchor = Anchor.Fill, Children = { Season(0, 7, "18d 6h"),
            new TasksView(SeasonTheme.All[0], Tasks, "6h 12m") } }),
        new("Season.Toaster", () => new UiNode { Anchor = Anchor.Fill,
            Children = { new TaskToaster(SeasonTheme.All[0], Tasks[2]) { Anchor = Anchor.TopRight, Position = new(0, 520) } } }),
        new("Season.Egg", () => Season(1, 7, "11d 20h")),
        new("Season.Lantern", () => Season(2, 7, "23d 2h")),
    ];

    /// <summary>
    /// Only theme, reached step and time vary; the points, the bar, the prices and the badge are
    /// the same in each scene.
    /// </summary>
    static SeasonView Season(int theme, int reached, string time) =>
        new(SeasonTheme.All[theme], Steps, reached, time, "670 / 700", 0.7f, ("450", "900")) { TaskBadge = { Active = true, Text = "2" } };
}
