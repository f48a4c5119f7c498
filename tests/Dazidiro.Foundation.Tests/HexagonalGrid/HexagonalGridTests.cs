/*
 * Checks the arithmetic of a hexagonal grid with shifted rows: neighbours, conversion to world
 * positions and back, and storage in a flat array.
 */
using System.Numerics;

namespace Dazidiro.Foundation.Tests;

public class HexagonalGridTests
{
    [Fact]
    public void Cells_know_their_neighbours_and_their_place_in_the_world()
    {
        // From an even row RightBottom keeps X, from an odd one it adds 1. Row -1 has to count as
        // odd although its remainder in C# is negative.
        Assert.Equal(new(2, 1), new GridPosition(2, 2).GetNeighbour(HexagonDirection.RightBottom));
        Assert.Equal(new(3, 2), new GridPosition(2, 3).GetNeighbour(HexagonDirection.RightBottom));
        Assert.Equal(new(1, 0), new GridPosition(0, -1).GetNeighbour(HexagonDirection.RightTop));

        var centre = new GridPosition(0, 0);
        Assert.Equal([new(-1, -1), new(0, -1), new(-1, 0), centre, new(1, 0), new(-1, 1), new(0, 1)], centre.GetNeighboursInRadius(1));
        foreach (var cell in new GridPosition[] { new(0, 0), new(3, 1), new(-2, -3) })
        {
            // The centre, a ring of 6 and a ring of 12 make 19.
            Assert.Equal(19, cell.GetNeighboursInRadius(2).Count);
            Assert.All(cell.GetNeighboursInRadius(1), other => Assert.Equal(other != cell, cell.AreNeighbours(other)));
            Assert.Equal(cell, cell.GridToWorldPosition(4).WorldToGridPosition(4));
        }
        Assert.Equal(40, centre.GetNeighborhoodBinaryIndex([new(1, 0), new(0, 1)]));
        Assert.Equal(8, centre.GetNeighborhoodBinaryIndex([new(5, 5)]));
        Assert.Equal(new(2, 0), new Vector2(2.5f, 0).WorldToGridPosition(1));

        // With a width of 3, index 7 is 2 * 3 + 1: column 1, row 2.
        Assert.Equal(new(1, 2), 7.ToGridPosition(3));
        Assert.Equal(7, new GridPosition(1, 2).ToGridArrayIndex(3));
        // Cells keep their position, not their index: the second row is dropped and the new third
        // column is null.
        Assert.Equal(["a", "b", null], new[] { "a", "b", "c", "d" }.ResizeGridMap(new(2, 2), new(3, 1)));
    }
}
