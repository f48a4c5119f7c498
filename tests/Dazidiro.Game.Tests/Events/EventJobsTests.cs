/*
 * Plays an event's job list through completion, restart and cheat, and checks that three different
 * jobs stay on offer and that restored ones are not shown as done.
 */
using Dazidiro.Balance;
using Dazidiro.Progression;
using Dazidiro.Ui;

namespace Dazidiro.Events.Tests;

public sealed class EventJobsTests
{
    /// <summary>
    /// Ids from here up are taken to be the repeating jobs that follow the fixed list.
    /// </summary>
    const int FirstRepeating = 100;

    [Fact]
    public async Task Jobs_never_run_dry_and_are_still_there_after_a_restart()
    {
        await using var yard = EventYard.Start();
        Assert.Equal([0, 1, 2], Shown());
        foreach (var id in yard.Resolve<IMissionDataProvider>().GetMissionIds()) Complete(id);
        // Works through the three places in turn; the job just done must not come straight back.
        for (var i = 0; i < 30; i++)
        {
            Assert.Equal(3, Shown().Distinct().Count(id => id >= FirstRepeating));
            var done = Shown()[i % 3];
            Complete(done);
            Assert.DoesNotContain(done, Shown());
        }

        var shown = Shown();
        yard.Game.Restart();
        yard.Enter();
        Assert.Equal(shown, Shown());
        Assert.All(yard.Resolve<IMissionCollectionModel>().All, job => Assert.NotEmpty(job.MissionDescription.Value));

        yard.Game.Cheat("Missions/CompleteAllCurrentMissions");
        Assert.Equal(3, Shown().Length);
        Assert.DoesNotContain(Shown()[0], shown);

        // Resolves the collection on each call, so it reads the running game after a restart too.
        int[] Shown() => [.. yard.Resolve<IMissionCollectionModel>().All.Select(job => job.MissionId)];
        void Complete(int id) => yard.Game.Do(() => yard.Resolve<IMissionCollectionModel>().CompleteMission(id));
    }

    /// <summary>Nobody knows the highest levels yet when the jobs are there again.</summary>
    [Fact]
    public async Task A_job_to_gain_levels_is_not_offered_as_done_to_whoever_comes_back()
    {
        await using var yard = EventYard.Start();
        // Completes the first job until one of type Upgrade is on offer, since only that type
        // matters here.
        while (yard.Resolve<IMissionCollectionModel>().All.All(job => job.MissionType != MissionType.Upgrade))
            yard.Game.Do(() => yard.Resolve<IMissionCollectionModel>().CompleteMission(yard.Resolve<IMissionCollectionModel>().All[0].MissionId));
        yard.Game.Restart();
        yard.Enter();
        Assert.DoesNotContain(yard.Resolve<MissionsCollectionView>().Container.GetAll<MissionItemView>(), job => job.IsComplete);
    }
}
