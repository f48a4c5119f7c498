/*
 * Draws download progress as a green strip along a road, with a truck at its front end and a text
 * on top. The constructor builds the nodes once, and Show then moves them by anchors alone, so the
 * bar fits whatever width its parent gives it. Value and Text keep what was shown last, so that
 * another bar can be set to the same state.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Remote;

/// <summary>A road on which a truck brings what is being fetched.</summary>
public sealed class DownloadBar : UiNode
{
    const float RoadHeight = 56, TruckSize = 170;

    readonly Picture truck = new(PictureKeys.Truck(TruckArchetype.None, 0), TruckSize) { Rotation = new(0, 180, 0) };
    readonly Box done = new(UiStyle.Green, RoadHeight / 2) { AnchorMin = new(0, 1), AnchorMax = new(0, 1), Pivot = new(0, 1), Height = RoadHeight,
        TakesTouches = false };

    readonly Label label = new("", UiStyle.Bright(32)) { Anchor = Anchor.FillBottom, Height = RoadHeight, Align = Align.Centre };

    /// <param name="isStuck">It has stopped and waits for help.</param>
    public DownloadBar(bool isStuck = false)
    {
        Height = 186;
        var road = new Box(Rgba.Of(0x858B98), RoadHeight / 2) { Anchor = Anchor.FillBottom, Height = RoadHeight, TakesTouches = false };
        var dashes = new Row { Anchor = Anchor.Fill, Padding = new(40, 0), Justify = Align.Centre, Spacing = 34 };
        for (var i = 0; i < 9; i++) dashes.Add(new Box(Rgba.White.Fade(0.8f), 3) { Size = new(40, 6), TakesTouches = false });
        road.Add(dashes);
        (truck.Pivot, truck.Position) = (new(0.5f, 1), new(0, -22));
        if (isStuck)
        {
            done.Gradient = UiStyle.Red;
            truck.Rotation = new(0, 180, -13);
            truck.Add(new Box(UiStyle.Panel, 32) { Anchor = Anchor.TopLeft, Position = new(-2, 22), Size = new(64), Shadow = UiStyle.PillShadow,
                TakesTouches = false, Children = { new Picture(PictureKeys.Wrench, 42) { Anchor = Anchor.Centre, Tint = UiStyle.Bad } } });
        }
        Children.Add([road, done, label, truck]);
    }

    /// <summary>From 0 to 1.</summary>
    public float Value { get; private set; }

    public string Text => label.Text;

    /// <summary>
    /// Counts in thousands, not 1024, and cuts kB down to whole numbers: 999,999 bytes give 999 kB,
    /// 7,440,000 give 7.4 MB. Anything under 2,000 bytes, even 0, reads 1 kB.
    /// </summary>
    public static string SizeOf(long bytes) => bytes < 1_000_000
        ? string.Create(LocalizationService.Culture, $"{Math.Max(1, bytes / 1000)} kB") : string.Create(LocalizationService.Culture, $"{bytes / 1e6:0.#} MB");

    public void Show(float value, string text)
    {
        Value = value;
        // The left anchor stays at 0, so 0.62 fills 62 percent of the road; the truck's anchors
        // meet in the same point. Nothing is clamped here: callers keep the value between 0 and 1.
        done.AnchorMax = new(value, 1);
        truck.AnchorMin = truck.AnchorMax = new(value, 1);
        label.Text = text;
    }
}
