/*
 * Pins down how stat keys compare and print, and how close two values must be to count as equal.
 * Keys are built from bare numbers so that the wildcard -1 can stand in any place.
 */
using static Dazidiro.Stats.StatCategories.Shared;
using static Dazidiro.Stats.StatNames.Shared;

namespace Dazidiro.Stats.Tests;

public sealed class StatKeyTests
{
    /// <summary>
    /// Takes the category before the name, the other way round than StatId. By default the key has
    /// no target.
    /// </summary>
    static StatId Key(int owner, int id, int category, int name, int target = 0, int targetId = -1) =>
        new((StatOwnerType)owner, id, (StatName)name, (StatCategory)category, (StatOwnerType)target, targetId);

    /// <summary>
    /// A pattern without a target does not match a key that has one; -1 as target type matches it.
    /// With target type 0 the target id is ignored, so 5 and 6 match.
    /// </summary>
    public static TheoryData<StatId, StatId, bool> Matches => new()
    {
        { Key(4, 2, 2, 6), Key(4, -1, 2, 6), true },
        { Key(4, 2, 2, 6), Key(-1, -1, -1, -1), true },
        { Key(4, 2, 2, 6), Key(4, 3, 2, 6), false },
        { Key(4, 2, 2, 6), Key(4, 2, 2, 6, 1, 7), false },
        { Key(12, 3, 4, 1, 1, 9), Key(12, -1, -1, 1, 1, -1), true },
        { Key(12, 3, 4, 1, 1, 9), Key(12, 3, 4, 1, -1, -1), true },
        { Key(12, 3, 4, 1, 1, 9), Key(12, 3, 4, 1), false },
        { Key(12, 3, 4, 1, 0, 5), Key(12, 3, 4, 1, 0, 6), true },
    };

    [Theory, MemberData(nameof(Matches))]
    public void A_key_matches_patterns_with_any(StatId key, StatId pattern, bool expected)
    {
        Assert.Equal(expected, key.Matches(pattern));
        Assert.Equal(expected, pattern.Matches(key));
    }

    [Fact]
    public void A_key_is_written_in_the_words_of_its_owner()
    {
        Assert.Equal("[PickUpStation.2:UpgradeCost.Current]", new StatId(StatOwner.PickUpStation, 2, UpgradeCost, Current).ToString());
        Assert.Equal("[Manager.1:ProfitBoost.Total]", new StatId(StatOwner.Manager, 1, StatNames.Manager.ProfitBoost, Total).ToString());
        Assert.Equal("*(SuperTruck.3:Speed.Current) -> [Truck.9]]", new StatId(StatOwner.SuperTruck, 3, Speed, Current, StatOwner.Truck, 9).ToString());
        // Owner 9 has no words of its own, so type and category are printed as numbers.
        Assert.Equal("[9.-1:Any.2]", new StatId((StatOwnerType)9, -1, StatName.Any, Current).ToString());
    }

    /// <summary>
    /// The tolerance grows with the values, 10 at a million, but near 0 it stays at 0.00001, bound
    /// included.
    /// </summary>
    [Theory]
    [InlineData(1e6, 1e6 + 9, true)]
    [InlineData(1e6, 1e6 + 11, false)]
    [InlineData(0, 0.00001, true)]
    [InlineData(0, 0.00002, false)]
    [InlineData(double.NaN, double.NaN, false)]
    [InlineData(double.PositiveInfinity, double.PositiveInfinity, true)]
    public void Values_are_the_same_within_a_hundred_thousandth(double x, double y, bool expected) =>
        Assert.Equal(expected, DoubleExtensions.AlmostEqual(x, y));
}
