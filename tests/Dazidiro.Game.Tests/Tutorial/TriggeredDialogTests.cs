using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Tutorial.Tests;

public sealed class TriggeredDialogTests
{
    [Fact]
    public async Task The_last_job_of_all_lets_the_three_speak_once_more()
    {
        using var profile = new TemporaryProfile();
        File.Copy(ContentFolder.PathOf("savegames", "1.0.0", "Junkyard 5.json"), Path.Combine(profile.Path, "savegame.json"));
        await using var game = PlayedGame.Start(profile.Path, hasPlayer: true);
        game.Do(() => game.Resolve<TutorialCheatContainer>().SkipAll());
        game.Run(TimeSpan.FromSeconds(5));
        game.Cheat("Missions/CompleteAllMissionsExceptLast");
        game.Run(TimeSpan.FromSeconds(5));
        for (var mended = 0; mended < 37; mended++) game.Resolve<ICoreLoopEventsBuffer>().PublishMaintenanceCompleted();
        game.Run(TimeSpan.FromSeconds(1));
        game.Do(game.Resolve<IMissionCollectionModel>().All.Single().RewardModel.CollectReward);
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Contains("It flies!", game.TextOf("Dialog"));
        game.Restart(); // who quits while they speak has heard them
        game.Run(TimeSpan.FromSeconds(5));
        Assert.False(game.Resolve<IDialogTriggerMonitoringModel>().IsAnyRunning.Value);
    }
}
