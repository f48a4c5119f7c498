using Dazidiro.Economy;
using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public sealed class LowTideTests
{
    [Fact]
    public async Task Low_Tide_is_played_from_its_first_truck_to_its_last_job_by_mouse_alone()
    {
        await using var game = PlayedGame.Start();
        var way = game.Resolve<NextStageLoader>();
        Task arrival = null!;
        game.Do(() => arrival = way.Load());
        game.RunUntil(() => arrival.IsCompleted);
        Assert.Equal(StageId.Stage_1, game.Resolve<ICurrentStage>().CurrentId.Value);

        var player = new MousePlayer(game);
        for (var visits = 0; !game.Resolve<IMilestoneModel>().IsDazidiroCompleted.Value; visits++)
        {
            Assert.True(visits < 6, $"He got stuck: {string.Join(", ", game.Resolve<IMissionCollectionModel>().All.Select(job => $"{job.MissionType} {job.Progress.Value}"))}");
            player.Play(TimeSpan.FromMinutes(visits == 0 ? 20 : 4));
            var managers = game.Resolve<IManagerCollectionModel>().Managers.Value;
            Console.WriteLine($"{visits}: cash {Numbers.Minified(game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash].Amount.Value)} jobs {string.Join(", ", game.Resolve<IMissionCollectionModel>().All.Select(job => $"{job.MissionType} {job.Progress.Value}"))} managers {string.Join(' ', managers.Where(m => m.IsUnlocked.Value).Select(m => $"{m.Id}:{m.Level.Value}/{m.Rank.Value}+{m.Copies.Value}"))} panels {string.Join(' ', game.Resolve<IPanelManagementService>().OpenPanels.Select(p => p.ViewType.Name))}");
            player.Leave(TimeSpan.FromHours(2));
        }
        Console.WriteLine(string.Join(", ", player.Pressed));
    }
}
