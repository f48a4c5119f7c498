/*
 * Checks lookups of a row by a column's value in arrays, lists and reactive collections. Rows are
 * a class in one table and a struct in the other, because a miss looks different for each.
 */
namespace Dazidiro.Foundation.Tests;

public class FindExtensionsTests
{
    sealed record Mission(int Stage, int Id, string Name);

    readonly record struct Price(int Level, double Cash);

    /// <summary>
    /// The last two missions share their key, so finding "hidden" would mean that the search didn't
    /// stop at the first match.
    /// </summary>
    static readonly Mission[] Missions = [new(1, 1, "first"), new(1, 2, "second"), new(1, 2, "hidden")];
    static readonly Price[] Prices = [new(1, 10), new(2, 25)];

    [Fact]
    public void The_first_row_with_the_key_is_found_in_any_kind_of_list()
    {
        Assert.Equal("second", Missions.FindByColumn(row => (row.Stage, row.Id), (1, 2))?.Name);
        Assert.Equal("second", Missions.ToList().FindByColumn(row => row.Id, 2)?.Name);
        Assert.Equal("second", new ReactiveCollection<Mission>(Missions).FindByColumn(row => row.Id, 2)?.Name);
        Assert.True(Missions.TryFindIndexByColumn(row => row.Id, 2, out var index));
        Assert.Equal(1, index);
        Assert.Equal(25, Prices.FindByColumn(2, row => row.Level)?.Cash);
    }

    [Fact]
    public void A_miss_leaves_nothing_behind()
    {
        Assert.Null(Missions.FindByColumn(row => row.Id, 9));
        // With the key first the result is a nullable Price, so a miss can't be mistaken for a row
        // of zeros.
        Assert.Null(Prices.FindByColumn(9, row => row.Level));
        Assert.Equal(default, Prices.FindByColumn(row => row.Level, 9));

        // Starts at 4 so that the null below proves the miss overwrote it.
        int? index = 4;
        Assert.False(Missions.TryFindByColumn(row => row.Id, 9, out var mission));
        Assert.False(Missions.TryFindIndexByColumn(row => row.Id, 9, out index));
        Assert.Null(mission);
        Assert.Null(index);
    }

    [Fact]
    public void A_rule_for_equality_sees_the_column_first()
    {
        // Id 1 fails 1 > 1 and Id 2 passes 2 > 1. With the arguments swapped no row would match.
        Assert.True(Missions.TryFindByColumn(row => row.Id, 1, (column, searched) => column > searched, out var found));
        Assert.Equal("second", found.Name);
    }
}
