/*
 * Unlocks the first crane, sorter, workshop and garage of a new game and lets a minute pass, after
 * which there must be more cash than before.
 */
using Dazidiro.Economy;
using Dazidiro.Testing;

namespace Dazidiro.Simulation.Tests;

public sealed class FirstMinuteTests
{
    [Fact]
    public async Task A_new_game_earns_its_first_cash_within_a_minute()
    {
        await using var game = await PlayedGame.Start();
        var stations = game.Resolve<IAllStationsCollectionModel>();
        var cash = game.Resolve<IStageCurrencyProvider>()[CurrencyType.Cash];
        foreach (var type in new[] { StationType.PickUp, StationType.DropOff, StationType.Recycle, StationType.Garage }) stations[type, 0].UnlockModel.TryUnlock();
        // Read after the unlocking, so that whatever it does to the cash is left out.
        var before = cash.Amount.Value;
        // Runs in steps of a second to print cash and trucks for each, which shows where a failing
        // yard got stuck.
        for (var i = 0; i < 60; i++) { game.Run(TimeSpan.FromSeconds(1)); System.Console.WriteLine($"{i} {cash.Amount.Value} trucks {game.Resolve<ITruckCollectionModel>().All.Count}"); }
        Assert.True(cash.Amount.Value > before);
    }
}
