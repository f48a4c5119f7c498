/*
 * Covers the upper and lower insets with translucent bars and outlines what lies between them. The
 * insets are read anew at each update, so a change shows by itself.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Shows over everything which part of the window is safe.</summary>
public sealed class SafeAreaOverlayView : UiNode
{
    static readonly Rgba Unsafe = Rgba.Of(0xE8334A, 0.45f), Line = Rgba.Of(0xE8334A);

    readonly Box top = new(Unsafe) { Anchor = Anchor.FillTop }, bottom = new(Unsafe) { Anchor = Anchor.FillBottom };
    readonly Box safe = new(Rgba.Clear) { Anchor = Anchor.Fill, Outline = Line, OutlineWidth = 4 };

    public SafeAreaOverlayView()
    {
        (Name, Anchor, Touchable) = ("SafeArea", Anchor.Fill, false);
        Children.Add([top, bottom, safe]);
    }

    public bool IsVisible { get => Active; set => Active = value; }

    protected override void OnUpdate()
    {
        // Insets are window pixels and node sizes are not: at a scale of 2, an inset of 100 gives
        // a bar 50 high.
        var (insets, scale) = (Tree!.Insets, Tree.Scale);
        (top.Height, bottom.Height) = (insets.Top / scale, insets.Bottom / scale);
        safe.Margin = new(0, top.Height.Value, 0, bottom.Height.Value);
    }
}
