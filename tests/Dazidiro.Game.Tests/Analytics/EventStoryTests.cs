using Dazidiro.Engine.Storage;
using Dazidiro.LocalBackend;
using Dazidiro.Progression;
using Dazidiro.Testing;

namespace Dazidiro.Analytics.Tests;

/// <summary>What can be read back of a played game.</summary>
public sealed class EventStoryTests
{
    static readonly TimeSpan SomeMinutes = TimeSpan.FromMinutes(3);

    [Fact]
    public async Task A_game_up_to_its_second_milestone_is_told_whole_and_in_order_though_it_was_killed_and_offline()
    {
        await using var game = PlayedGame.Start();
        FinishMilestone(game);
        game.Run(TimeSpan.FromSeconds(15));
        game.Resolve<IDataPlatformConnectivityProvider>().Background.Run(() => { }).Wait(); // a killed game writes no more, this one would
        game.KillAndRestart(away: TimeSpan.FromHours(1));

        game.ServiceFaults.Always(Fault.Offline);
        FinishMilestone(game);
        Assert.Equal(1, game.Resolve<IMilestoneModel>().HighestCompletedMilestoneId);
        game.Run(SomeMinutes);
        Assert.Contains(Read(game).Events, one => !one.IsSent);

        game.ServiceFaults.Always(null);
        game.Restart();
        game.RunUntil(() => Read(game).Events.All(one => one.IsSent), SomeMinutes);
        var story = Read(game).Events;
        Assert.Equal(Enumerable.Range(0, story.Count), story.Select(one => one.Number!.Value));
        Assert.Equal(story.Select(one => one.Time).Order(), story.Select(one => one.Time));
        Assert.Equal(3, story.Count(one => one.Name == "SessionStart"));
        Assert.Equal(game.Resolve<IStageMissionPersistenceProvider>().Current.CompletedMissions.Order(),
            story.Where(one => one.Details.Contains("MissionId")).Select(one => int.Parse(one.Details.Split("MissionId ")[1].Split(',')[0])).Order());
    }

    [Fact]
    public async Task Who_wants_no_notes_gets_none()
    {
        await using var game = PlayedGame.Start(hasPlayer: true); // he says no
        game.Run(SomeMinutes);
        game.Restart();
        game.Run(SomeMinutes);
        Assert.Empty(Read(game).Events);
    }

    static void FinishMilestone(PlayedGame game)
    {
        game.Cheat("Missions/CompleteAllMissionsInCurrentMilestone");
        game.Do(game.Resolve<IMilestoneModel>().CompleteAndGrantRewards);
        game.Run(TimeSpan.FromSeconds(1));
    }

    static EventStory Read(PlayedGame game) =>
        new(new NotedEvents(Path.Combine(game.Profile, "service")).Read(), EventStory.ReadWaiting(new ProfileFolder(game.Profile)));
}
