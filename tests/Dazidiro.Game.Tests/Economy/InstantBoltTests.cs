/*
 * Checks that minutes of bolts given before the city cleanup is unlocked stay in the inventory,
 * and that the unlock alone turns them into bolts.
 */
using Dazidiro.Inventory;
using Dazidiro.Testing;

namespace Dazidiro.Economy.Tests;

public sealed class InstantBoltTests
{
    [Fact]
    public async Task Minutes_of_bolts_wait_until_the_city_brings_some()
    {
        await using var yard = await PlayedYard.Start();
        var bolts = yard.Resolve<IStageCurrencyProvider>()[CurrencyType.SuperTruckCurrency].Amount;
        var minutes = yard.Resolve<IGameItemCollectionModel>()[GameItemType.InstantSuperTruckCurrency, StageConstants.MainProgressionStageSubtype];
        yard.Game.Do(() => minutes.AddAmount(10));
        Assert.Equal((10, 0), (minutes.Amount.Value, bolts.Value));
        Assert.Contains("10", yard.Resolve<IInstantBoltModel>().FormatMinutes(10));

        yard.Game.Do(yard.Resolve<IFeatureUnlockCollectionModel>()[FeatureId.CityCleanup].Unlock);
        Assert.Equal(0, minutes.Amount.Value);
        // Ten minutes are 600 seconds, each worth IdleBolts, so the item must be empty and the
        // bolts stand at 600 times that rate.
        Assert.Equal(600 * yard.Resolve<ICityCleanupDataProvider>().Data.Value.IdleBolts, bolts.Value, 9);
    }
}
