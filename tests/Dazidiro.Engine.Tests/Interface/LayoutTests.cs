/*
 * Checks sizes and places of interface nodes, from the scaling of the whole screen to anchors,
 * rows, columns and grids. The expected numbers follow from widths, margins, padding and spacing,
 * and are read back through WindowBounds or Size. Nodes are measured without an explicit layout
 * call, so a change has to show in the next reading.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Engine.Tests;

public class LayoutTests
{
    /// <summary>
    /// The smaller of width / 1080 and height / 1920 sets the scale. For 1920 x 1080 that is
    /// 0.5625, which gives 3413 x 1920 units.
    /// </summary>
    [Theory]
    [InlineData(1080, 1920, 1080, 1920)]
    [InlineData(1080, 2340, 1080, 2340)] // a tall phone has more height
    [InlineData(1920, 1080, 3413, 1920)] // a wide window more width
    [InlineData(360, 640, 1080, 1920)]
    public void The_reference_screen_fits_into_every_window(float width, float height, float unitsWide, float unitsHigh)
    {
        var size = new TestScreen(width, height).Hud.Size;
        Assert.Equal((unitsWide, unitsHigh), (MathF.Round(size.X), MathF.Round(size.Y)));
    }

    [Fact]
    public void Nodes_hang_on_their_anchors()
    {
        var screen = new TestScreen();
        // Right: 1080 - 100 - 10 = 970. Bottom: 1920 - 50 - 10, moved up by 20, gives 1840.
        Expect(new() { Anchor = Anchor.BottomRight, Size = new(100, 50), Margin = 10, Position = new(0, -20) }, 970, 1840, 100, 50);
        Expect(new() { Anchor = Anchor.Fill, Margin = new(10, 20, 30, 40) }, 10, 20, 1040, 1860);
        Expect(new() { Anchor = Anchor.FillTop, Height = 96, Margin = 24 }, 24, 24, 1032, 96);
        Expect(new() { Anchor = Anchor.Centre, Size = new(100, 100), Scale = new(2) }, 440, 860, 200, 200);
        // Turned by 90 degrees about its top left corner, the node swaps width and height and
        // swings out to the left, to x = -40.
        Expect(new() { Anchor = Anchor.TopLeft, Size = new(100, 40), Rotation = new(0, 0, 90), Origin = default }, -40, 0, 40, 100);

        void Expect(UiNode node, float x, float y, float width, float height)
        {
            screen.Hud.Add(node);
            var found = node.WindowBounds;
            Assert.Equal((x, y, width, height), (MathF.Round(found.X), MathF.Round(found.Y), MathF.Round(found.Width), MathF.Round(found.Height)));
        }
    }

    [Fact]
    public void A_row_gives_its_room_to_those_that_grow()
    {
        var row = new Row { Width = 500, Spacing = 10, Padding = 20, Children = { Fixed(100), Fixed(50), Fixed(30) } };
        row.Children[1].Grow = 1;
        row.Children[1].Margin = new(5, 0);
        // Of 500, padding takes 40, spacing 20, the fixed nodes 130 and the margins 10, which
        // leaves 300 for the growing one. It starts at 20 + 100 + 10 + 5 = 135.
        Assert.Equal([(20, 100), (135, 300), (450, 30)], Places(row));
        Assert.Equal(60 + 40, row.Size.Y);

        row.Children[0].Active = false;
        // An inactive node gives up its width and its spacing: 300 + 100 + 10 = 410.
        Assert.Equal([(25, 410), (450, 30)], Places(row).Skip(1));

        static (float, float)[] Places(Row row) => [.. row.Children.Select(child => (child.WindowBounds.X, child.WindowBounds.Width))];
    }

    [Fact]
    public void Where_room_is_missing_texts_give_way_and_fixed_sizes_stay()
    {
        var text = new Label("A rather long name for a button");
        var row = new Row { Width = 200, Children = { Fixed(60), text, Fixed(60) } };
        // The fixed nodes keep 120 of the 200, so the label shrinks to 80.
        Assert.Equal(80, text.Size.X, 3);
        Assert.Equal(140, row.Children[2].WindowBounds.X, 3);
    }

    [Fact]
    public void A_column_is_as_high_as_its_wrapped_text_and_follows_its_changes()
    {
        var text = new Label("one") { Wraps = true };
        var column = new Column { Width = 120, Padding = 10, Children = { text, Fixed(20) } };
        var screen = new TestScreen();
        screen.Hud.Add(new Column { Children = { column } });
        var oneLine = column.Size.Y;
        text.Text = "one two three four";
        Assert.True(column.Size.Y > oneLine * 1.4f, $"{column.Size.Y} after {oneLine}");
        // Below the start of the fixed node come its height of 60 and the padding of 10.
        Assert.Equal(column.Size.Y - 70, column.Children[1].WindowBounds.Y, 3);
        Assert.Equal(100, text.Size.X);
    }

    [Fact]
    public void A_grid_breaks_after_its_columns()
    {
        var grid = new Grid { Columns = 2, Width = 210, Spacing = new(10, 5), Children = { Enumerable.Range(0, 3).Select(_ => Fixed(10)) } };
        // Each column is (210 - 10) / 2 = 100 wide, so the second starts at 110. The third child
        // opens a new row at 60 + 5 = 65.
        Assert.Equal([new(0, 0), new(110, 0), new(0, 65)], grid.Children.Select(child => new Vector2(child.WindowBounds.X, child.WindowBounds.Y)));
        Assert.Equal(125, grid.Size.Y);
    }

    static UiNode Fixed(float width) => new() { Width = width, Height = 60 };
}
