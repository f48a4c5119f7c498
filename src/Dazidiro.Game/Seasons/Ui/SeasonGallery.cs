/*
 * Builds the season's screens from fixed sample data, so they can be looked at without a running
 * game. Entries names each screen and holds a function that builds it. Season makes the ladder
 * panel, with Level filling its rows from Steps, and TodaysTasks, Offer and Toaster make the other
 * views. Reached ties the ladder together: the level icons, the states of the free prizes, the
 * rail and the scroll position all follow from it.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

sealed class SeasonGallery : IGallery
{
    /// <summary>
    /// Counted from zero, like the rows: 6 is the row labelled 7. The bar above therefore shows 7
    /// as the current level and 8 as the next.
    /// </summary>
    const int Reached = 6;

    /// <summary>
    /// Must stay above Steps. Static fields are initialised in the order they are written, so Steps
    /// would otherwise take these keys while they are still null.
    /// </summary>
    static readonly string Marbles = PictureKeys.Currency(CurrencyType.Premium), Sandwiches = PictureKeys.Currency(CurrencyType.ManagerCurrency),
        Bolts = PictureKeys.Currency(CurrencyType.SuperTruckCurrency);

    /// <summary>
    /// The ladder repeats these steps over its rows. Gold is an array because a step may hold
    /// several prizes. Offer shows both gold prizes of the third step by index, so that step must
    /// keep at least two.
    /// </summary>
    static readonly (PrizeFace Free, PrizeFace Silver, PrizeFace[] Gold)[] Steps =
    [
        (new(Marbles, "10", Rarity.Rare), new(Marbles, "40", Rarity.Rare), [new(Marbles, "40", Rarity.Rare)]),
        (new(Sandwiches, "50"), new(PictureKeys.Box(2), "×1", Rarity.Rare), [new(PictureKeys.Box(5), "×1", Rarity.Legendary)]),
        (new(Bolts, "50"), new(Sandwiches, "200"), [new(Marbles, "40", Rarity.Rare), new(PictureKeys.AnyCard, "×2", Rarity.Epic)]),
        (new(PictureKeys.EarlyPay, "30m"), new(PictureKeys.Box(4), "×1", Rarity.Epic), [new(PictureKeys.Box(6), "×1", Rarity.Legendary)]),
    ];

    /// <summary>
    /// Required must not be zero, as TodaysTasks divides by it.
    /// </summary>
    static readonly (string Text, int Current, int Required, int Stamps, bool CanGo)[] Tasks =
    [
        ("Say hello", 1, 1, 10, false), ("Open a box", 1, 1, 10, false), ("Stations: 20 new levels", 14, 20, 25, true), ("Finish 4 jobs", 3, 4, 25, true),
        ("Managers: 2 new levels", 0, 2, 10, true), ("Spend 10 Fuel", 0, 10, 10, true), ("Watch 2 commercials", 0, 2, 10, false),
    ];

    /// <summary>
    /// The entries hold functions, so a screen is built when its function is called and not when
    /// the list is read. Each call builds new views, which lets an entry change its panel, such as
    /// opening a popup, without touching another entry.
    /// </summary>
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Season.Jam", () => Season(0)),
        new("Season.Tasks", () =>
        {
            // The overlay is switched on in the season panel, while the tasks are a panel of their
            // own, put beside it in one node that fills the screen.
            var season = Season(0);
            season.TaskPopupOverlay.Active = true;
            return new UiNode { Anchor = Anchor.Fill, Children = { season, TodaysTasks() } };
        }),
        new("Season.Toaster", Toaster),
        new("Season.Info", () =>
        {
            var season = Season(0);
            season.InfoPopupView.Active = true;
            return season;
        }),
        new("Season.Offer", Offer),
        new("Season.Egg", () => Season(1)),
        new("Season.Lantern", () => Season(2)),
    ];

    static SeasonPassOfferPopupView Offer()
    {
        var popup = new SeasonPassOfferPopupView
        {
            Offer =
            {
                Ticket = SeasonPassTicketType.Ultimate, HeaderText = { Text = LocalizationService.Localize("Label.Pass.Ultimate") },
                DescriptionText = { Text = LocalizationService.Localize("Panel.SeasonPass.Purchase.Description.Top.Ultimate") },
                RewardItemContainer = { Children = { Tile(Steps[2].Gold[0]), Tile(Steps[2].Gold[1]) } },
            },
        };
        // Shown after construction because the tag is set by a method call, which an object
        // initialiser cannot hold.
        popup.Offer.ValueTagText.Show(LocalizationService.XValueBanner(3), UiStyle.Purple);
        return popup;
    }

    static GameItemView Tile(PrizeFace prize) => new(prize.Icon, prize.Rarity) { Text = prize.Amount };

    /// <summary>
    /// The number is an index into SeasonTheme.All, so it must be below the count of themes there.
    /// </summary>
    static SeasonPassPanelView Season(int theme)
    {
        var look = SeasonTheme.All[theme];
        var panel = new SeasonPassPanelView(look) { TimerText = { Time = "18d 6h" }, PremiumHead = { HasPrice = true, Price = "300" },
            UltimateHead = { HasPrice = true, Price = "700" }, TaskButtonNotification = { Active = true } };
        var bar = panel.ProgressComponentView;
        (bar.CurrentLevelIconView.Level, bar.NextLevelIconView.Level) = ($"{Reached + 1}", $"{Reached + 2}");
        (bar.LevelProgressFill.Value, bar.LevelProgressFill.Text) = (0.7f, "670 / 700");
        // Twenty rows, with indices 0 to 19. Reached has to stay within them, as the panel is
        // scrolled to that row.
        panel.SetLevels([.. Enumerable.Range(0, 20).Select(i => Level(look, i))]);
        // Seven tenths of the way from row 6 to the next, the same share as the fill of the bar.
        panel.RailProgress = Reached + 0.7f;
        panel.ScrollTo(Reached);
        return panel;
    }

    /// <summary>
    /// Rows up to and including Reached are marked as reached, and the label is the index plus one.
    /// </summary>
    static SeasonPassLevelComponentView Level(SeasonTheme theme, int level)
    {
        var row = new SeasonPassLevelComponentView(theme);
        (row.LevelIconView.Level, row.LevelIconView.IsReached) = ($"{level + 1}", level <= Reached);
        row.LevelIconView.IsDefault = level < SeasonPassConstants.HighLevelId;
        // The remainder repeats the steps: row 6 with four steps gives 2, the third step.
        var (free, silver, gold) = Steps[level % Steps.Length];
        // Rows 0 to 5 are claimed, row 6 can be claimed, and from row 7 on they are unreached, so
        // one ladder shows all three states.
        Show(SeasonPassRewardType.Free, level < Reached ? RewardState.Claimed : level == Reached ? RewardState.Claimable : RewardState.Unreached, free);
        // Both paid tracks stay locked on every row, in keeping with the prices shown on their
        // heads.
        Show(SeasonPassRewardType.Premium, RewardState.Locked, silver);
        Show(SeasonPassRewardType.Ultimate, RewardState.Locked, gold);
        return row;

        // Takes one prize or a whole array, so the free, silver and gold prizes go the same way.
        void Show(SeasonPassRewardType type, RewardState state, params PrizeFace[] prizes)
        {
            row.RewardComponentViewMapping[type].SetRewards(Array.ConvertAll(prizes, Tile));
            row.RewardComponentViewMapping[type].State = state;
        }
    }

    static SeasonPassTaskPanelView TodaysTasks()
    {
        // The cast comes before the division, since whole numbers would give 0 for 14 of 20 and
        // not 0.7. A task is complete when current reaches required: its collect button appears
        // and the word for completed replaces the count.
        var panel = new SeasonPassTaskPanelView(SeasonTheme.All[0]) { TaskRefreshTimerText = { Time = "6h 12m" } };
        foreach (var (text, current, required, stamps, canGo) in Tasks)
            panel.TaskItemContainer.Add(new SeasonPassTaskItemComponentView(SeasonTheme.All[0])
            {
                Description = text, PointAmount = $"{stamps}", Progress = (float)current / required, CollectButton = { Active = current >= required },
                CurrentProgress = current >= required ? LocalizationService.Localize("Label.Completed") : $"{current} / {required}",
                GoButton = { Active = canGo },
            });
        return panel;
    }

    static SeasonPassToasterView Toaster()
    {
        var toaster = new SeasonPassToasterView(SeasonTheme.All[0]) { Anchor = Anchor.TopRight, Position = new(0, 520),
            DescriptionText = "Stations: 20 new levels",
            RewardAmountText = "25", ProgressText = "14 / 20" };
        // 14 of 20, set without animation so that the picture is right at once.
        toaster.SetProgress(0.7f, animated: false);
        return toaster;
    }
}
