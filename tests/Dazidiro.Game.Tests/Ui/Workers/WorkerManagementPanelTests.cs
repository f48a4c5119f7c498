/*
 * Plays a whole game through its interface to check that the worker panel still moves workers when
 * it is opened a second time. The test grants a manager, unlocks the cranes, and then compares the
 * panel's text after each tap.
 */
using Dazidiro.Inventory;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public sealed class WorkerManagementPanelTests
{
    [Fact]
    public async Task Workers_can_be_moved_each_time_the_panel_opens()
    {
        await using var game = PlayedGame.Start();
        // The manager occupies one worker, so the panel starts at one at work and two free; Minus
        // makes that 0 and 3, and Plus restores it.
        game.Resolve<IGameItemProcessorFacade>().Process(new(RewardFeedbackType.Silent, new RewardItem(GameItemType.ManagerCard, 0, 1)));
        foreach (var crane in game.Resolve<ILevelStatePersistence>().GetStations(StationType.PickUp).All)
            (crane.IsUnlocked.Value, crane.Level.Value, crane.FrictionLevel.Value) = (true, 1, 1);
        game.Run(TimeSpan.FromSeconds(1));

        // The new manager has brought one worker to his crane.
        Assert.Equal("At work 0 Free 3 Crane 0/3 Crane 1 0/1 Crane 2 0/1 Crane 3 0/1", Tap("Minus"));
        Assert.Equal("At work 1 Free 2 Crane 1/3 Crane 1 1/1 Crane 2 0/1 Crane 3 0/1", Tap("Plus"));

        // Opens and closes the panel on every call, so the second call meets a reopened panel. The
        // text is read before closing, and the waits let the panel settle.
        string Tap(string button)
        {
            game.Tap("OpenWorkers");
            game.Run(TimeSpan.FromSeconds(1));
            game.Tap("WorkerManagement/Expand"); // three stations of a kind are folded up
            game.Run(TimeSpan.FromSeconds(1));
            game.Tap($"WorkerManagement/{button}");
            var text = game.TextOf("WorkerManagement").Replace("Workers × ", "").Replace(" › ", "");
            game.Tap("WorkerManagement/Close");
            game.Run(TimeSpan.FromSeconds(1));
            return text;
        }
    }
}
