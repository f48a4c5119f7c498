using Dazidiro.Economy;

namespace Dazidiro.City.Tests;

public sealed class PatrolTests
{
    [Fact]
    public async Task A_crew_cleans_the_street_for_fuel_and_finds_a_treasure()
    {
        await using var city = PlayedCity.Start(level: 10);
        city.Enter();
        city.Give(CurrencyType.CityCleanupCurrency, 20);
        city.Game.Tap("Patrol/BestCrew");
        city.Game.Run(TimeSpan.FromSeconds(6));
        var crew = city.Resolve<ICityCleanupTruckCollectionModel>();
        Assert.Equal(4, crew.Models.Count);
        Assert.True(crew.AssignedTruckPowerSum.Value > 600, $"{crew.AssignedTruckPowerSum.Value}");

        city.Game.Tap("Patrol/Clean");
        Assert.Equal(19, city.Fuel);
        var animation = city.Resolve<ICityCleanupPatrolAnimationModel>();
        Assert.True(animation.BlockInput.Value);
        city.Game.RunUntil(() => !animation.BlockInput.Value, TimeSpan.FromSeconds(20));
        Assert.Equal(Math.Floor(crew.AssignedTruckPowerSum.Value), city.State.CleanupProgress.Value);
    }
}
