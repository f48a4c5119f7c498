/*
 * Checks the static LocalizationService and its helpers for tags, pseudo language and addresses,
 * without starting a game. Problems with a text are not thrown at the caller but arrive through
 * MainThread.Failed, which the constructor gathers in a list for the tests to examine. Language,
 * stage and switches are static state, so it is reset before and after each test.
 */
namespace Dazidiro.Common.Tests;

public sealed class LocalizationServiceTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance for each test, so the list starts out empty every time.
    /// </summary>
    readonly List<Exception> reported = [];

    public LocalizationServiceTests()
    {
        LocalizationService.Reset();
        MainThread.Failed += reported.Add;
    }

    public void Dispose()
    {
        LocalizationService.Reset();
        // Both uses of reported.Add give equal delegates, since target and method are the same, so
        // this takes off the handler that the constructor added.
        MainThread.Failed -= reported.Add;
    }

    [Fact]
    public void Every_language_has_every_text_with_the_placeholders_of_the_English_one()
    {
        Assert.Empty(TextsCheck.FindFaults());
        // The texts are formatted and the results dropped: a text that cannot take these three
        // values would show up in the list of reports.
        foreach (var language in Enum.GetValues<Language>())
            foreach (var key in TermTables.Of(language).Keys)
                LocalizationService.GetTerm(language, key, 1.5, "two", 3);
        Assert.Empty(reported);
    }

    [Fact]
    public void A_missing_text_shows_its_key_and_is_reported_once()
    {
        Assert.Equal("Label.Nowhere", LocalizationService.Localize("Label.Nowhere", 1));
        Assert.Equal("Label.Nowhere", LocalizationService.Localize("Label.Nowhere"));
        Assert.Equal("Marbles", LocalizationService.Localize("Marbles"));

        // Three lookups leave one report: asking again for the same key, with or without values,
        // adds none, and neither does "Marbles".
        Assert.Single(reported);
    }

    [Fact]
    public void A_text_that_does_not_fit_its_values_is_shown_as_it_stands()
    {
        // No value is given for {0}, so formatting fails. The player still sees the raw text, and
        // the FormatException goes to the reports.
        Assert.Equal("Not enough {0}", LocalizationService.Localize("Feedback.NotEnoughCurrency"));

        Assert.IsType<FormatException>(Assert.Single(reported));
    }

    [Fact]
    public void Switched_off_every_text_is_empty()
    {
        LocalizationService.SetIsEnabled(false);

        Assert.Equal("...", LocalizationService.LoadingDots());
        // Only the name is empty. The no-break space and the number remain, and index 0 is shown
        // as 1.
        Assert.Equal("\u00A01", LocalizationService.GetStationName(StationType.PickUp, 0));
        // Even an unknown key counts as found while texts are switched off, and nothing falls back
        // to showing the key.
        Assert.True(LocalizationService.TryGetTerm("Label.Nowhere", out var nothing));
        Assert.Equal("", nothing);
    }

    [Fact]
    public void The_pseudo_language_is_longer_and_keeps_placeholders_and_tags()
    {
        LocalizationService.UsePseudoLanguage = true;

        var text = LocalizationService.Localize("Feedback.ManagerDedication", "<b>", "Crane 1");

        Assert.StartsWith("<b>", text);
        Assert.Contains("Crane 1", text);
        // The English sentence has 20 characters and the division drops the remainder, so 14
        // stands for a stretched length of 28 or 29, at least 1.4 times the original.
        Assert.Equal(14, LocalizationService.Localize("Feedback.Unlock.Shop").Length * 10 / "Opens after two jobs".Length);
        // Two letters are added to the four of "soup", one within the word and one after the
        // closing tag, while the tags themselves are copied unchanged.
        Assert.Equal("<C_HIL>souép<C>é", PseudoLanguage.Stretch("<C_HIL>soup<C>"));
    }

    [Fact]
    public void The_event_has_currencies_of_its_own()
    {
        Assert.Equal("Not enough Cash", LocalizationService.NotEnoughCurrency(CurrencyType.Cash));
        // The stage decides which name and icon a currency gets, so the same CurrencyType.Cash
        // reads differently from here on.
        LocalizationService.CurrentStageId = StageId.Event_WildWest;
        Assert.Equal("Not enough Painted Gold", LocalizationService.NotEnoughCurrency(CurrencyType.Cash));
        Assert.Equal(InLineSprite.Event_WildWest_Cash + "1.5K", LocalizationService.CurrencyAmountWithIcon(1500, CurrencyType.Cash));
        // A currency without a name throws instead of showing some other text.
        Assert.Throws<ArgumentOutOfRangeException>(() => LocalizationService.GetCurrencyName(CurrencyType.CityCleanupCurrency));
    }

    /// <summary>
    /// Units of zero are skipped: 86,700 seconds are 1 day, 0 hours and 5 minutes, shown as "1d
    /// 05m". What lies below the last unit shown is dropped, so 3725 seconds lose their 5 seconds.
    /// Single-digit minutes or hours in front are padded with a space, days are not, and less than
    /// a second gives an empty text.
    /// </summary>
    [Theory]
    [InlineData(389, 2, " 6m 29s")]
    [InlineData(3725, 2, " 1h 02m")]
    [InlineData(86_700, 2, "1d 05m")]
    [InlineData(90_061, 2, "1d 1h")]
    [InlineData(0.5, 2, "")]
    public void Short_durations_show_the_largest_units(double seconds, int units, string shown) =>
        Assert.Equal(shown, LocalizationService.DurationAdaptiveShort(seconds, units));

    /// <summary>
    /// Seconds are rounded up, so 389.4 becomes 390, which is 6m 30s, and 0.4 still shows "1s". A
    /// time just past its end shows "0s" rather than a minus sign.
    /// </summary>
    [Theory]
    [InlineData(389.4, "6m 30s")]
    [InlineData(0.4, "1s")]
    [InlineData(-0.4, "0s")]
    public void Time_that_runs_out_is_never_without_a_number(double seconds, string shown) => Assert.Equal(shown, LocalizationService.TimeLeft(seconds, 2));

    [Fact]
    public void Durations_lose_no_days()
    {
        // Hours go on past a day here: 86,400 seconds are 24h and 90,000 are 25h, with no day
        // split off. OfflineTime gets 2 hours, 5 minutes and 1 second and leaves out the second.
        Assert.Equal("24h", LocalizationService.DurationHours(86_400));
        Assert.Equal(InLineSprite.Clock + "25h 00m", LocalizationService.DurationShort(90_000));
        Assert.Equal(" 1h 00m 00s", LocalizationService.DurationAdaptive(3600, false));
        Assert.Equal("Away for 2h 05m", LocalizationService.OfflineTime(new(2, 5, 1)));
        Assert.Equal("Max: 12h", LocalizationService.MaximumIdleTime(43_200));
    }

    /// <summary>
    /// The type can outweigh isAdded: a multiplier gets its "x" and no plus although it is added,
    /// and AddedValue gets its plus although isAdded is false. A transfer rate carries both the
    /// sign and "/s".
    /// </summary>
    [Theory]
    [InlineData(5, UpgradeableStatType.MultiplierValue, true, "5x")]
    [InlineData(5, UpgradeableStatType.AddedValue, false, "+5")]
    [InlineData(2.5, UpgradeableStatType.PickUpTransferRate, true, "+2.5/s")]
    [InlineData(1500, UpgradeableStatType.DropOffCapacity, false, "1.5K")]
    public void Stats_have_signs_and_units(double amount, UpgradeableStatType type, bool isAdded, string shown) =>
        Assert.Equal(shown, LocalizationService.StatAmount(amount, type, isAdded));

    [Fact]
    public void Every_name_that_the_game_shows_has_a_text()
    {
        // The returned names are ignored, because a missing text leaves its trace in the reports
        // that are checked at the end.
        foreach (var station in Enum.GetValues<StationType>())
        {
            LocalizationService.GetStationName(station, 0);
            LocalizationService.StationUpgradeTitle(station, false);
            LocalizationService.StationUpgradeTitle(station, true);
            LocalizationService.StationFrictionDescription(station);
            LocalizationService.StationFrictionDeltaDescription(station);
        }
        foreach (var stat in Enum.GetValues<UpgradeableStatType>())
        {
            LocalizationService.GetStationStatLabel(stat, false);
            LocalizationService.GetStationStatLabel(stat, true);
        }
        foreach (var task in Enum.GetValues<TaskType>().Except([TaskType.None]))
            LocalizationService.Localize(LocalizationService.GetTaskDescriptionLocaKey(task), 1, 2);
        foreach (var stage in new[] { StageId.Stage_0, StageId.Event_WildWest })
        {
            // Must be set before the keys are asked for, so that the components are looked up once
            // for an ordinary stage and once for the event.
            LocalizationService.CurrentStageId = stage;
            foreach (var component in Enum.GetValues<TaskComponent>().Except([TaskComponent.None]))
                LocalizationService.Localize(LocalizationService.GetTaskComponentTypeNameLocaKey(component));
        }
        // A missing text would show its key, and a key such as "Label.Nowhere" has no space, so a
        // space tells a real sentence from a key.
        foreach (var mission in Enum.GetValues<MissionType>()) Assert.Contains(' ', LocalizationService.GetMissionDescription(mission));
        foreach (var type in Enum.GetValues<RecycleType>()) LocalizationService.GetRecycleTypeName(type);

        Assert.Empty(reported);
    }

    [Fact]
    public void Short_tags_become_markup()
    {
        // Each <C> closes the innermost colour, so the nested pair ends in two closing tags. Tags
        // are case-sensitive, which is why <c_red> stays as it is.
        Assert.Equal(
            $"<color=#E83B3B>a<color=#20C944>b</color></color> {InLineSprite.Clock} <c_red>",
            TagParser.ReplaceTags("<C_RED>a<C_CSH>b<C><C> <S_Clock> <c_red>"));
        Assert.Equal(["<S_Clock>", "<C_HIL>", "<C_ATN>", "<C_CSH>", "<C_RED>", "<C_ORG>"], TagParser.GetAllTags());
        // Channels are scaled to 255 and rounded: 0.5 gives 127.5 and so 80 in hexadecimal. The
        // last FF is the alpha, which was not given and counts as opaque.
        Assert.Equal("<color=#FF8000FF>x</color>", "x".Colorize(new Rgba(1, 0.5f, 0)));
    }

    /// <summary>
    /// Being absolute is not enough: the file address has a scheme too but is refused. Null is a
    /// valid input and gives false.
    /// </summary>
    [Theory]
    [InlineData("https://example.org/a", true)]
    [InlineData("mailto:yard@example.org", true)]
    [InlineData("http://example.org", true)]
    [InlineData("file:///bin/sh", false)]
    [InlineData("no address", false)]
    [InlineData(null, false)]
    public void Only_pages_and_mails_are_addresses(string? text, bool expected) => Assert.Equal(expected, text.IsUrl());
}
