/*
 * Follows players who are elsewhere when the event runs out: away from the game, in the city, or
 * just on their way home. Each test starts an event, lets more days pass than it lasts or changes
 * stage in an awkward moment, then checks where the player ends up and what he was given. Ids
 * noted beforehand show that the old event or season is really gone.
 */
using Dazidiro.Balance;
using Dazidiro.City;
using Dazidiro.City.Tests;
using Dazidiro.Economy;
using Dazidiro.Frame;
using Dazidiro.Seasons;
using Dazidiro.Ui;

namespace Dazidiro.Events.Tests;

/// <summary>Every fourth Monday a season ends together with the event.</summary>
public sealed class SharedEndTests
{
    [Fact]
    public async Task Whoever_is_away_from_the_film_yard_while_event_and_season_end_comes_home()
    {
        await using var yard = EventYard.Start();
        var game = yard.Game;
        yard.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.SeasonPass].Unlock();
        game.Run(TimeSpan.FromSeconds(3));
        yard.Resolve<ISeasonPassFeatureModel>().Current.Value.Single().ProgressModel.AddProgressPoints(70);
        var (film, season) = (Film(), yard.Resolve<ISeasonPassFeatureModel>().Current.Value.Single().MetaModel.Id);
        // Thirty days outlast both the event, scheduled for about 11.6, and the four weeks of a
        // season.
        game.Pause(TimeSpan.FromDays(30));
        // Closes one panel every two seconds, as a player would who taps everything away, until
        // the event stage is left. After 60 rounds it gives up, and the assertion below reports
        // the stage.
        for (var i = 0; i < 60 && yard.Resolve<ICurrentStage>().CurrentId.Value.IsEventDazidiro(); i++)
        {
            game.Run(TimeSpan.FromSeconds(2));
            game.Do(() => yard.Resolve<IPanelManagementService>().TryCloseTopMostPanel(skipTransition: false));
        }
        Assert.Equal(StageId.Stage_0, yard.Resolve<ICurrentStage>().CurrentId.Value);
        game.Run(TimeSpan.FromSeconds(5));
        // Film gives null when no event is running, which also counts as a change. The season is
        // stricter: Single demands that a new one has begun.
        Assert.NotEqual(film, Film());
        Assert.NotEqual(season, yard.Resolve<ISeasonPassFeatureModel>().Current.Value.Single().MetaModel.Id);

        string? Film() => yard.Resolve<IEventDazidiroFeatureModel>().Current.Value.FirstOrDefault()?.MetaModel.Id;
    }

    [Fact]
    public async Task Whoever_is_in_Ten_Corners_when_the_event_ends_gets_his_prizes_at_home()
    {
        await using var city = PlayedCity.Start();
        // The yard only borrows the city's game here and is not disposed; the city does that.
        var (game, yard) = (city.Game, new EventYard(city.Game));
        EventYard.LetBegin(game);
        yard.Enter();
        // Exactly what the second milestone asks for, so that there is a prize left to hand over
        // when the event ends.
        yard.Give(CurrencyType.Cash, yard.Resolve<IMilestoneDataProvider>().MilestoneData.Value[1].Requirement);
        game.Run(TimeSpan.FromSeconds(1));
        game.Tap("ReturnToYard");
        city.ArriveAt(LevelId.Dazidiro_1);
        // Read after the way home and before the event ends, so that the 20 more at the end can
        // only have come since then.
        var marbles = city.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].Amount.Value;
        var film = city.Resolve<IEventDazidiroFeatureModel>().Current.Value.Single().MetaModel.Id;

        city.Enter();
        // Twelve days are 1,036,800 seconds, just over the 1,000,000 for which the event was
        // scheduled.
        game.Pause(TimeSpan.FromDays(12));
        game.Run(TimeSpan.FromSeconds(5));
        // The end of the event must not pull the player out of the city; the announcement waits
        // until he is home.
        Assert.Equal(LevelId.CityCleanupPatrol, city.Level);
        game.Do(city.Resolve<ICityCleanupPatrolPanelModel>().ReturnToDazidiro);
        city.ArriveAt(LevelId.Dazidiro_1);
        game.RunUntil(() => city.Resolve<IPanelManagementService>().IsPanelOpen(typeof(EventDazidiroAnnouncementPanelView)));
        // Closes one panel a second, since the prizes come in panels that follow one another.
        for (var i = 0; i < 20; i++)
        {
            game.Do(() => city.Resolve<IPanelManagementService>().TryCloseTopMostPanel(skipTransition: false));
            game.Run(TimeSpan.FromSeconds(1));
        }
        Assert.NotEqual(film, city.Resolve<IEventDazidiroFeatureModel>().Current.Value.FirstOrDefault()?.MetaModel.Id);
        Assert.Equal(marbles + 20, city.Resolve<IStageCurrencyProvider>()[CurrencyType.Premium].Amount.Value);
    }

    [Fact]
    public async Task Whoever_comes_home_from_Ten_Corners_may_go_on_to_the_film_yard_while_the_screen_fades()
    {
        await using var city = PlayedCity.Start();
        var game = city.Game;
        EventYard.LetBegin(game);
        // With the content prepared, Enter leads straight on, without the download that has to be
        // confirmed on a first visit.
        game.Cheat("Remote Content/PrepareEvent");
        game.Run(TimeSpan.FromSeconds(5));
        game.Do(city.Resolve<IPanelManagementService>().CloseAllPanels);
        city.Enter();
        game.Do(city.Resolve<ICityCleanupPatrolPanelModel>().ReturnToDazidiro);
        game.RunUntil(() => game.Tappable.Contains("OpenEvent"));
        game.Tap("OpenEvent");
        game.Tap("EventDazidiroAnnouncement/Enter");
        // Proves that the taps came while the loading screen was still busy. Without it the test
        // could pass by tapping after the fade.
        Assert.True(city.Resolve<ILoadingScreenModel>().IsOffloading);
        city.ArriveAt(LevelId.Event_WildWest);
    }
}
