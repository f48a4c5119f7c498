/*
 * Plays a game to check how workers are handed out to stations and what can stand in the way. Each
 * test starts its own game, unlocks a crane and changes state inside game.Do; game.Run then lets
 * time pass before the outcome is read. The models tell how many workers are assigned and free,
 * while Seen counts the worker entities in the world, so the books and the visible yard have to
 * agree.
 */
using Dazidiro.Entities;
using Dazidiro.Inventory;
using Dazidiro.Testing;

namespace Dazidiro.Simulation.Tests;

public sealed class StationWorkersTests
{
    [Fact]
    public async Task People_are_sent_to_stations_that_have_a_place_for_them()
    {
        await using var game = PlayedGame.Start();
        var (yard, stations) = (game.Resolve<IDazidiroWorkersModel>(), game.Resolve<IAllStationsCollectionModel>());
        var (crane, sorter) = (stations[StationType.PickUp, 0], stations[StationType.DropOff, 0]);
        game.Do(crane.UnlockModel.TryUnlock);
        Assert.Equal((1, 1, false), (yard.MaxWorkers.Value, yard.AvailableWorkers.Value, crane.WorkersModel!.CanAssign.Value)); // nobody can lead them yet

        // The crane's manager brings the first worker along.
        game.Do(() => game.Resolve<IGameItemCollectionModel>()[GameItemType.ManagerCard, crane.ManagerModel!.Id].AddAmount(1));
        game.Run(TimeSpan.FromSeconds(1));
        // The only worker has moved from free to assigned, and one second was enough for his
        // entity to appear.
        Assert.Equal((1, 0, 1), (crane.WorkersModel.AssignedWorkersCount.Value, yard.AvailableWorkers.Value, Seen(game)));
        Assert.Equal("No worker is free", crane.WorkersModel.GetCanNotAssignWorkerReasonText());

        game.Do(() => yard.ReceiveWorkers(5));
        // With five free workers the reason changes from a lack of workers to a lack of places.
        Assert.Equal("No place here yet", crane.WorkersModel.GetCanNotAssignWorkerReasonText());
        // The level is written straight into the stored state, so nothing has to be paid for it.
        // At 10 the obstacle is no longer the place but the manager's level, so the AssignWorker
        // below is refused and the count stays at 1.
        game.Do(() => game.Resolve<ILevelStatePersistence>().GetStations(StationType.PickUp)[0].FrictionLevel.Value = 10);
        Assert.Equal("Needs manager Lv 3", crane.WorkersModel.GetCanNotAssignWorkerReasonText());
        game.Do(crane.WorkersModel.AssignWorker);
        Assert.Equal(1, crane.WorkersModel.AssignedWorkersCount.Value);

        // Once all places are open, what is left to reach is the workers' own highest level.
        var upgrade = crane.UpgradeModel;
        game.Do(() => game.Resolve<ILevelStatePersistence>().GetStations(StationType.PickUp)[0].FrictionLevel.Value = upgrade.FrictionMaxLevel.Value);
        Assert.Equal((1, 0), (upgrade.FrictionMilestoneProgress.Value, upgrade.FrictionMilestoneReward.Value));

        game.Do(sorter.UnlockModel.TryUnlock);
        game.Do(sorter.WorkersModel!.AssignWorker);
        game.Run(TimeSpan.FromSeconds(1));
        // All 7 are accounted for: 5 are free and 2 are at work.
        Assert.Equal((7, 5, 2), (yard.MaxWorkers.Value, yard.AvailableWorkers.Value, Seen(game)));

        game.Restart();
        // The models are resolved again after the restart, and both numbers must be back without a
        // further Run.
        Assert.Equal((5, 2), (game.Resolve<IDazidiroWorkersModel>().AvailableWorkers.Value, Seen(game)));
        game.Do(game.Resolve<IAllStationsCollectionModel>()[StationType.DropOff, 0].WorkersModel!.RemoveWorker);
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal(1, Seen(game));
    }

    [Fact]
    public async Task Nobody_works_in_two_places_at_once()
    {
        await using var game = PlayedGame.Start();
        var crane = game.Resolve<IAllStationsCollectionModel>()[StationType.PickUp, 0];
        game.Do(crane.UnlockModel.TryUnlock);
        game.Do(() => game.Resolve<IGameItemCollectionModel>()[GameItemType.ManagerCard, crane.ManagerModel!.Id].AddAmount(1));
        game.Do(() => game.Resolve<ILevelStatePersistence>().GetStations(StationType.PickUp)[0].FrictionLevel.Value = 10);
        game.Do(() => game.Resolve<Dazidiro.Progression.IManagerCollectionPersistence>()[crane.ManagerModel!.Id].Level.Value = 3);
        game.Run(TimeSpan.FromSeconds(1));
        // Makes sure that places are not the limit here. Only then do the 1 and the 0 below show
        // that a second AssignWorker cannot use the same worker twice.
        Assert.True(crane.WorkersModel!.AvailableWorkerSlots.Value > 1);
        game.Do(crane.WorkersModel!.AssignWorker);
        Assert.Equal((1, 0), (crane.WorkersModel!.AssignedWorkersCount.Value, game.Resolve<IDazidiroWorkersModel>().AvailableWorkers.Value));
    }

    [Fact]
    public async Task A_worker_who_was_there_before_the_manager_can_be_called_back()
    {
        await using var game = PlayedGame.Start();
        var crane = game.Resolve<IAllStationsCollectionModel>()[StationType.PickUp, 0];
        game.Do(crane.UnlockModel.TryUnlock);
        // This call comes before the card of the manager, who brings a worker along himself.
        // Whichever of the two put somebody there, a single RemoveWorker has to leave the station
        // empty and open for a new assignment.
        game.Do(crane.WorkersModel!.AssignWorker);
        game.Do(() => game.Resolve<IGameItemCollectionModel>()[GameItemType.ManagerCard, crane.ManagerModel!.Id].AddAmount(1));
        game.Run(TimeSpan.FromSeconds(1));
        game.Do(crane.WorkersModel.RemoveWorker);
        game.Run(TimeSpan.FromSeconds(1));
        Assert.Equal((0, true), (crane.WorkersModel.AssignedWorkersCount.Value, crane.WorkersModel.CanAssign.Value));
    }

    static int Seen(PlayedGame game) => game.Resolve<EntityWorldRegistry>().World.All.Count(entity => entity.Has<WorkerAgentComponent>());
}
