/*
 * Tests the offers on the HUD that a commercial pays for: early pay in cash, marbles and the Brass
 * Band. Start gives a yard with just the wanted feature unlocked in addition, and the event test
 * uses an EventYard instead. Time passes only as far as a test runs the game, so each waiting time
 * is checked from both sides, shortly before and shortly after it should be over. Cheats bring a
 * bubble at once or take the commercials away, and what they switch has to be switched back before
 * the films are needed again.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Events.Tests;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

/// <summary>What the right side of the HUD offers for a commercial.</summary>
public sealed class EarlyPayTests
{
    /// <summary>
    /// Commercial is long enough for a film to end and its reward to be paid.
    /// </summary>
    static readonly TimeSpan Second = TimeSpan.FromSeconds(1), Minute = TimeSpan.FromMinutes(1), Commercial = TimeSpan.FromSeconds(9);

    [Fact]
    public async Task Early_Pay_comes_after_five_minutes_pays_for_six_and_rests_for_a_quarter_of_an_hour()
    {
        await using var yard = await Start(FeatureId.InstantCash);
        yard.Game.Run(3 * Minute);
        Assert.DoesNotContain(yard.Game.Tappable, name => name.Contains("InstantCash"));
        yard.Game.Run(1.2 * Minute);
        yard.Game.Tap("InstantCash");
        yard.Game.Run(2 * Minute); // it waits for an answer

        // Six minutes are 360 seconds of income. The expected value is worked out before the film
        // starts, so the income is the one from before the tap.
        Assert.Equal(360 * yard.Income, yard.GreatestGain(() =>
        {
            yard.Game.Tap("InstantCurrency/Watch");
            yard.Game.Run(Commercial);
        }), 3);
        Assert.False(yard.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);

        // The rest must still last after 14 minutes, even with the seconds of the film added, and
        // be over after 15.5.
        yard.Game.Run(14 * Minute);
        Assert.DoesNotContain(yard.Game.Tappable, name => name.Contains("InstantCash"));
        yard.Game.Run(1.5 * Minute);
        yard.Game.Tap("InstantCash");
        yard.Game.Run(Second);
        // The gain is turned into seconds of income, and 60d is the tolerance. The ordinary income
        // of the moment may come in, but the 360 seconds of the offer would fail.
        Assert.Equal(0, yard.GreatestGain(() => yard.Game.Tap("InstantCurrency/No")) / yard.Income, 60d);
    }

    [Fact]
    public async Task A_clock_that_was_ahead_for_a_while_does_not_keep_Early_Pay_away()
    {
        await using var yard = await Start(FeatureId.InstantCash);
        var (offer, clock) = (yard.Resolve<InstantCashModel>(), yard.Game.Time);
        // The offer is turned down while the clock is a year ahead, and then the clock goes back.
        // A rest reckoned from that later date would last a year, but it has to be over between 14
        // and 15.5 minutes after the return.
        clock.SetDate(clock.GetUtcNow().AddYears(1));
        yard.Game.Run(3 * Second);
        Assert.True(offer.IsAvailable.Value);
        yard.Game.Do(offer.Dismiss);
        clock.SetDate(clock.GetUtcNow().AddYears(-1));
        yard.Game.Run(14 * Minute);
        Assert.False(offer.IsAvailable.Value);
        yard.Game.Run(1.5 * Minute);
        Assert.True(offer.IsAvailable.Value);
    }

    [Fact]
    public async Task An_event_pays_early_in_its_own_coins()
    {
        await using var yard = EventYard.Start();
        yard.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.InstantCash].Unlock();
        yard.Game.Do(() => yard.Resolve<IInstantCurrencyEstimationProviderCollection>().ForCurrentStage.UpdateInstantCashConversionRate(100));
        yard.Game.Cheat("Instant Bubbles/Show Instant Bubble");
        yard.Game.Run(2 * Second);
        yard.Game.Tap("InstantCash");
        var pictures = yard.Resolve<UiTree>().Find("InstantCurrency")!.GetAll<Picture>().Select(picture => picture.Key).ToArray();
        // Both checks are needed: the event's own coin must be there, and the usual cash must not
        // stand beside it.
        Assert.Contains(yard.Resolve<IStageCurrencyProvider>().GetPicture(CurrencyType.Cash), pictures);
        Assert.DoesNotContain(PictureKeys.Currency(CurrencyType.Cash), pictures);
    }

    [Fact]
    public async Task Marbles_are_gone_when_their_minute_is_up()
    {
        await using var yard = await Start(FeatureId.InstantPremiumCurrency);
        var marbles = yard.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].Amount;
        var before = marbles.Value;
        var reported = new List<EconomyTransactionPayload>();
        yard.Resolve<IEconomyTransactionEventBus>().OnEvent.Subscribe(reported.Add);
        yard.Game.Cheat("Instant Bubbles/Show Instant Bubble");
        yard.Game.Run(2 * Second);
        yard.Game.Tap("InstantPremium");
        yard.Game.Tap("InstantCurrency/Watch");
        yard.Game.Run(Commercial);
        Assert.Equal(before + 5, marbles.Value);
        // Other income may be reported in the meantime, so only reports that bring marbles are
        // counted, and there must be exactly one.
        var report = Assert.Single(reported, one => one.Received.Any(line => line.Type == "PremiumCurrency"));
        Assert.Equal(("InstantGems", "None"), (report.Source, report.SourceContext!["AdSkipReason"]));

        yard.Game.Cheat("Instant Bubbles/Show Instant Bubble");
        yard.Game.Run(2 * Second);
        yard.Game.Tap("InstantPremium");
        // Nobody answers this time. Early Pay waits for two minutes in the first test, but this
        // panel has to shut itself within one.
        yard.Game.Run(Minute);
        Assert.False(yard.Resolve<IPanelManagementService>().IsAnyPanelOpen.Value);
    }

    [Fact]
    public async Task The_Brass_Band_plays_five_minutes_for_each_commercial_and_half_an_hour_at_most()
    {
        await using var yard = await Start(FeatureId.HudProductionTimedBoost);
        var (band, income) = (yard.Resolve<ProductionTimedBoostButtonController>(), yard.Income);
        // Eight times five would be 40 minutes, so the limit of 30 is reached. Time also runs
        // during the films, which is why a little less than 30 is accepted.
        for (var i = 0; i < 8; i++)
        {
            yard.Game.Tap("BrassBand");
            yard.Game.Run(Commercial);
        }
        Assert.InRange(band.RemainingTime.Value, 28 * Minute, 30 * Minute);
        Assert.Contains("Max", yard.Game.TextOf("BrassBand"));
        List<string> said = [];
        using (yard.Resolve<IFeedbackBannerModel>().OnShowBanner.Subscribe(said.Add))
        {
            // With the band full and no film ready, the banner must speak of the limit and not of
            // the missing film.
            yard.Game.Cheat("Commercials/None Is Ready");
            yard.Game.Tap("BrassBand");
            yard.Game.Cheat("Commercials/As They Are");
        }
        Assert.Equal([LocalizationService.Localize("Label.Max")], said); // with or without a film
        Assert.Equal(2 * income, yard.Income, 3);

        // Half a second is left when five minutes are added. Three seconds later 297.5 remain,
        // which reads 04:57. The income must then still be doubled, and only once.
        yard.Game.Run(band.RemainingTime.Value - Second / 2);
        yard.Game.Do(() => yard.Resolve<ITimedBoostCollectionModel>().All[0].ExtendDuration(5 * Minute)); // in its last second
        yard.Game.Run(3 * Second);
        Assert.Contains("04:5", yard.Game.TextOf("BrassBand"));
        Assert.Equal(2 * income, yard.Income, 3);
    }

    [Fact]
    public async Task On_Quiet_Days_the_band_needs_no_film_and_without_a_film_it_can_be_waited_for()
    {
        await using var yard = await Start(FeatureId.HudProductionTimedBoost);
        var band = yard.Resolve<ProductionTimedBoostButtonController>();
        yard.Game.Cheat("Commercials/None Is Ready");
        yard.Game.Tap("BrassBand");
        yard.Game.Cheat("Commercials/As They Are");
        // Without a film he waits instead and gets the same five minutes, less the few seconds
        // that have passed since.
        yard.Game.Run(Commercial);
        Assert.InRange(band.RemainingTime.Value, 4 * Minute, 5 * Minute);

        yard.Game.Cheat("No Ads/EnableNoAds");
        yard.Game.Cheat("Commercials/None Is Ready");
        yard.Game.Tap("BrassBand");
        // No time is run after this tap, so the five minutes must be added at once to the nearly
        // five that were left.
        Assert.InRange(band.RemainingTime.Value, 9 * Minute, 10 * Minute);
    }

    /// <summary>
    /// Unlocks without running the game, so the waiting times in the tests count from here.
    /// </summary>
    static async Task<PlayedYard> Start(FeatureId feature)
    {
        var yard = await PlayedYard.Start();
        yard.Resolve<IFeatureUnlockCollectionModel>()[feature].Unlock();
        return yard;
    }
}
