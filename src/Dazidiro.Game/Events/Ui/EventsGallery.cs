/*
 * Supplies gallery entries that show the event's panels and HUD filled with fixed sample values
 * instead of models. Entries pairs each name with a factory. The announcement and the prize
 * overview both take their tiles from Strung, which derives each state from two counts, and Tile
 * turns one row of the shared Prizes table into a view. Hud puts a whole screen together from real
 * views and uses Side-like small helpers such as Job for its parts.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Events;

sealed class EventsGallery : IGallery
{
    static readonly Vector3 Horse = new(-27, 13.6f, -8);

    /// <summary>
    /// Ten prizes in milestone order: index 0 is shown as number 1. Strung walks the whole table,
    /// and the index passed to Tile has to lie within it.
    /// </summary>
    static readonly PrizeFace[] Prizes =
    [
        new(PictureKeys.Currency(CurrencyType.RngCurrency), "15", Rarity.Event), new(PictureKeys.Currency(CurrencyType.Premium), "30", Rarity.Rare),
        new(PictureKeys.Currency(CurrencyType.ManagerCurrency, atEvent: true), "200", Rarity.Common),
            new(PictureKeys.Currency(CurrencyType.Premium), "50", Rarity.Rare),
        new(PictureKeys.AnyCard, "×2", Rarity.Epic), new(PictureKeys.Currency(CurrencyType.Premium), "75", Rarity.Rare),
            new(PictureKeys.Box(7), "×1", Rarity.Event),
        new(PictureKeys.Currency(CurrencyType.Premium), "100", Rarity.Rare), new(PictureKeys.Box(7), "×2", Rarity.Event),
            new(PictureKeys.Currency(CurrencyType.Premium), "300", Rarity.Legendary),
    ];

    /// <summary>
    /// Builds a new list at each read, but the views themselves come into being only when an
    /// entry's factory is called.
    /// </summary>
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Event.Announcement", Announcement),
        new("Event.Prizes", Overview),
        new("Event.Hud", Hud),
        new("Event.Bubble", () => new UiNode { Anchor = Anchor.Fill,
            Children = { new Column { Anchor = Anchor.TopRight, Position = new(-24, 150), Spacing = 20, Align = Align.Centre,
            Children = { new EventDazidiroBubbleView { IsNew = true, Text = { Text = "2d 14h" } }, Side(PictureKeys.Season, "2"),
                Side(PictureKeys.Post, "1") } } } }),
    ];

    static EventDazidiroAnnouncementPanelView Announcement()
    {
        var panel = new EventDazidiroAnnouncementPanelView { TimerText = { Time = "2d 14h" },
            BottomText = { Text = LocalizationService.Localize("Panel.Event.Announcement.Description") } };
        // With perRow 1 the remainder is 0 for each index, so no tile here shows its own string.
        foreach (var prize in Strung(taken: 0, reached: 0, perRow: 1)) panel.Prizes.MilestoneParent.Add(prize);
        return panel;
    }

    static EventDazidiroMilestoneOverviewPanelView Overview()
    {
        // These values are set by hand and have to agree: ten prizes at 5 per row make 2 rows, and
        // 17.1 of 42 is about 0.41.
        var panel = new EventDazidiroMilestoneOverviewPanelView { Rows = 2, MilestoneId = { Text = "6" },
            ProgressSlider = { Value = 0.41f, Text = "17.1M / 42M" } };
        // Index 5 is the prize of milestone 6, the number set above.
        panel.NextRewardView.Add(Tile(5, isTaken: false));
        foreach (var prize in Strung(taken: 3, reached: 5, perRow: 5)) panel.MilestoneRewardsParent.Add(prize);
        return panel;
    }

    /// <summary>
    /// Both counts run from the start of the table, and taken should not exceed reached. With 3 and
    /// 5, the indexes 0 to 2 are claimed, 3 and 4 claimable and the rest default. Being an
    /// iterator, it makes new views each time it is enumerated.
    /// </summary>
    static IEnumerable<EventDazidiroMilestoneRewardView> Strung(int taken, int reached, int perRow)
    {
        for (var i = 0; i < Prizes.Length; i++)
        {
            // The same rule as in the reward panel: at 5 per row the strings after indexes 4 and 9
            // are left out.
            var view = new EventDazidiroMilestoneRewardView { HasDots = i < Prizes.Length - 1 && (i + 1) % perRow != 0 };
            // The string shines if the following milestone is reached as well: with 5 reached,
            // index 3 gives 4 < 5 and shines, index 4 does not.
            view.Show(i + 1, Tile(i, i < taken),
                i < taken ? GameItemClaimState.Claimed : i < reached ? GameItemClaimState.Claimable : GameItemClaimState.Default,
                isNextReached: i + 1 < reached);
            yield return view;
        }
    }

    /// <summary>
    /// Sets the claimed look directly, without the check mark animation of the live panel.
    /// </summary>
    static GameItemView Tile(int i, bool isTaken) => new(Prizes[i].Icon, Prizes[i].Rarity) { Anchor = Anchor.Fill, Text = Prizes[i].Amount,
        IsClaimed = isTaken };

    static PushButton Side(string icon, string badge)
    {
        var button = new PushButton("", ButtonStyle.Gray) { Size = new(116, 116), Children = { new AlertBadge(badge) } };
        button.Face.Put(new Picture(icon, 92));
        return button;
    }

    /// <summary>The whole HUD as it is at the event.</summary>
    static UiNode Hud()
    {
        var hud = new MainHudView();
        var income = new CashPerSecondHudView();
        income.Show(128_400);
        hud.Counters.Children.Add([new Column { Spacing = 4, Align = Align.Start,
            Children = { HudGallery.Counter(CurrencyType.Cash, 17.1e6, atEvent: true), income } }, HudGallery.Counter(CurrencyType.Premium, 255)]);
        var settings = hud.Add(new PushButton("", ButtonStyle.Gray) { Anchor = Anchor.TopRight, Position = new(-UiStyle.ScreenMargin, 24), Width = 96 });
        settings.Face.Put(new Picture(PictureKeys.Settings, 72));

        // Repeats by hand the top of 176 and the extra 12 on the right that the live controller
        // uses, as no controller runs here. If the layout changes there, it has to change here
        // too.
        var milestones = hud.Add(new EventMilestoneBar { Anchor = Anchor.FillTop, Margin = new(UiStyle.ScreenMargin, 176, UiStyle.ScreenMargin + 12, 0) });
        milestones.SetText("3", "17.1M / 42M");
        milestones.SetProgress(0.41f);
        // Index 2 belongs to the number 3 set above. With isReached false the tile is put in place
        // without sound or movement.
        milestones.SetPrize(Tile(2, isTaken: false), isReached: false);
        hud.Add(new EventDazidiroInfoView { Time = "2d 14h", Anchor = Anchor.TopRight, Position = new(-UiStyle.ScreenMargin, 306) });
        // The same 292 at which the live controller places the jobs under the bar.
        var jobs = hud.Add(new Row { Position = new(UiStyle.ScreenMargin, 292) });
        // The amounts behind the bars are typed apart from the words, so a changed description
        // needs its numbers changed too.
        jobs.Children.Add([Job(PictureKeys.Currency(CurrencyType.Cash, atEvent: true), "Earn 20M Painted Gold", 17.1e6, 20e6, "4"),
            Job(PictureKeys.Up, "Crane 2: 5 new levels", 3, 5, "3")]);

        var raffle = new NavigationButton(PictureKeys.Raffle, "Raffle wheel", ButtonStyle.Event_Purple);
        raffle.Add(new Row
        {
            Anchor = Anchor.Top, Position = new(0, -34), Height = 52, Padding = new(4, 0, 16, 0), Spacing = 4, Align = Align.Centre, Radius = 26,
                Gradient = FourCornerColor.Of(0xF26FA8, 0xC43A7C), Shadow = UiStyle.PillShadow,
            Children = { new Picture(PictureKeys.Currency(CurrencyType.RngCurrency), 52), new Label("12", UiStyle.Bright(34)) },
        });
        hud.Navigation.Children.Add([
            raffle,
            new NavigationButton("Stall.Stall", "Shop", ButtonStyle.Yellow),
            new NavigationButton(PictureKeys.Managers, "Team", ButtonStyle.Blue),
            new NavigationButton(PictureKeys.Yard(LevelId.Dazidiro_1), "Low Tide", ButtonStyle.Purple),
        ]);
        // No boost state is consulted here, so the sign shows from the start.
        hud.Add(new HorseSign(Horse) { Lifted = UiLayer.World, Order = 5 });
        return hud;
    }

    /// <summary>
    /// Takes the raw amounts for the progress, while the pay is finished text and is paid in
    /// premium currency in these samples.
    /// </summary>
    static MissionItemView Job(string icon, string text, double current, double required, string pay)
    {
        var job = new MissionItemView { MissionIcon = { Key = icon }, MissionDescription = { Text = text } };
        job.SetProgress(current, required);
        job.SetReward(PictureKeys.Currency(CurrencyType.Premium), pay);
        return job;
    }
}
