/*
 * Checks how DrawOrder gives layers to overlapping rectangles of two kinds, using a panel with
 * rows, a badge and a number.
 */
using Dazidiro.Desktop.Graphics;

namespace Dazidiro.Desktop.Tests;

public class DrawOrderTests
{
    [Fact]
    public void What_overlaps_keeps_its_order_and_the_rest_shares_few_layers()
    {
        var order = new DrawOrder(kinds: 2);
        order.Begin(new(1080, 1920));
        int Layer(float x, float y, float width, float height, int kind) => order.LayerOf(new(x, y), new(x + width, y + height), kind);

        var panel = Layer(0, 0, 1080, 800, kind: 0);
        var rows = Enumerable.Range(0, 5)
            .Select(row => (Box: Layer(40, row * 100, 1000, 80, kind: 0), Text: Layer(60, row * 100 + 20, 300, 40, kind: 1))).ToArray();
        var badge = Layer(300, 10, 60, 60, kind: 0);
        var number = Layer(310, 20, 40, 40, kind: 1);

        Assert.Equal(0, panel);
        Assert.All(rows, row => Assert.Equal((0, 1), row));
        // The badge covers part of the first row's text in layer 1, so it needs layer 2, and its
        // number 3.
        Assert.Equal((2, 3), (badge, number));
        // This one lies below y 800 and touches nothing, so it can go back to layer 0.
        Assert.Equal(0, Layer(0, 1000, 1080, 900, kind: 0));
    }
}
