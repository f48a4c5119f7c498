using Dazidiro.Desktop.Interface;

namespace Dazidiro.Desktop.Tests;

public class DistanceFieldTests
{
    [Fact]
    public void A_field_tells_how_far_the_edge_is()
    {
        const int side = 16, reach = 8;
        var (field, width, height) = DistanceField.Of(Enumerable.Repeat((byte)255, side * side).ToArray(), side, side, reach, shrink: 1);

        Assert.Equal((side + 2 * reach, side + 2 * reach), (width, height));
        int At(int x, int y) => field[y * width + x];
        var middle = height / 2;
        // Pixels have their centre half a pixel from the edge between them.
        Assert.InRange(At(reach - 1, middle) + At(reach, middle), 254, 258);
        for (var x = 1; x < reach + side / 2; x++) Assert.InRange(At(x, middle) - At(x - 1, middle), 14, 33);
        Assert.InRange(At(reach - 4, middle), 62, 66);
        // Beyond a corner the way is longer than beside it.
        Assert.True(At(reach - 3, reach - 3) < At(reach - 3, middle));
    }
}
