/*
 * Checks the arithmetic behind a truck's speed and wear on bare components, without a yard: how
 * boosts combine and run out, which limit holds on which road, and how damage, breakdown and
 * slowing down depend on each other.
 */
namespace Dazidiro.Simulation.Tests;

public sealed class TruckSpeedTests
{
    /// <summary>
    /// The two paths differ only in the kind of point they lead to, which is what makes the speed
    /// differ.
    /// </summary>
    static readonly NavigationPath Road = new() { To = new() { VertexType = NavigationVertexType.DriveThroughPoint }, IsSetup = true };
    static readonly NavigationPath IntoStation = new() { To = new() { VertexType = NavigationVertexType.InteractionPoint }, IsSetup = true };

    [Fact]
    public void Boosts_multiply_until_each_has_ended()
    {
        var boosts = new TruckSpeedBoostEffectComponent();
        // A boost that lasts no time leaves the factor at 1.
        boosts.ApplyBoostNow(0.25f, 0);
        Assert.Equal(1, boosts.CurrentTotalFactor);
        boosts.ApplyBoostNow(0.25f, 10); // counts twice, as the balance expects
        boosts.ApplyBoostNow(0.5f, 20);
        // Each boost gives 1 + 2 * factor, and the results are multiplied: 1.5 * 2 = 3. After 10.1
        // seconds only the 2 is left, and after 20.1 nothing.
        Assert.Equal(3, boosts.CurrentTotalFactor);
        boosts.Advance(10.1f);
        Assert.Equal(2, boosts.CurrentTotalFactor);
        boosts.Advance(10);
        Assert.Equal(1, boosts.CurrentTotalFactor);
    }

    [Fact]
    public void A_worn_truck_is_half_as_fast_and_every_truck_creeps_into_a_station()
    {
        Assert.Equal(30, TruckSpeed.On(Road, 20, 1.5f, isSlowed: false));
        Assert.Equal(15, TruckSpeed.On(Road, 20, 1.5f, isSlowed: true));
        // Neither the boost nor the wear changes the 4; on the open road the same truck would do
        // 20 * 1.5 / 2 = 15.
        Assert.Equal(4, TruckSpeed.On(IntoStation, 20, 1.5f, isSlowed: true));
    }

    [Fact]
    public void Help_ends_the_slow_down_but_only_a_repair_ends_the_damage()
    {
        var truck = new DurabilityComponent { Durability = 10 };
        truck.Wear(25);
        // Wear of 25 on a durability of 10 is capped at 10.
        Assert.Equal((10, true, true), (truck.AccumulatedDamage, truck.IsBroken, truck.IsSlowed));
        truck.IsSlowed = false;
        Assert.True(truck.IsBroken);
        truck.IsBroken = false;
        truck.AllowDamage = false;
        truck.Wear(5);
        Assert.False(truck.IsBroken);
    }
}
