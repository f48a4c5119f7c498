using Dazidiro.Progression;
using Dazidiro.Remote;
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
        game.Pause(TimeSpan.FromDays(30));
        for (var i = 0; i < 60 && yard.Resolve<ICurrentStage>().CurrentId.Value.IsEventDazidiro(); i++)
        {
            game.Run(TimeSpan.FromSeconds(2));
            game.Do(() => yard.Resolve<IPanelManagementService>().TryCloseTopMostPanel(skipTransition: false));
        }
        Assert.Equal(StageId.Stage_0, yard.Resolve<ICurrentStage>().CurrentId.Value);
        game.Run(TimeSpan.FromSeconds(5));
        Assert.NotEqual(film, Film());
        Assert.NotEqual(season, yard.Resolve<ISeasonPassFeatureModel>().Current.Value.Single().MetaModel.Id);

        string? Film() => yard.Resolve<IEventDazidiroFeatureModel>().Current.Value.FirstOrDefault()?.MetaModel.Id;
    }
}
