/*
 * Lays four strips along the edges of the screen, each fading inwards from half-transparent red to
 * nothing, and none of them taking touches.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.City;

/// <summary>The edges of the screen glow red while things fly.</summary>
sealed class AlarmFrame : UiNode
{
    const float Reach = 84;
    /// <summary>
    /// None is Glow faded out and must follow it; sharing the red, the gradient changes in opacity
    /// alone.
    /// </summary>
    static readonly Rgba Glow = Rgba.Of(0xE2473F, 0.5f), None = Glow.Fade(0);

    public AlarmFrame()
    {
        Anchor = Anchor.Fill;
        Children.Add([
            new Box(new FourCornerColor(Glow, Glow, None, None)) { Anchor = Anchor.FillTop, Height = Reach, TakesTouches = false },
            new Box(new FourCornerColor(None, None, Glow, Glow)) { Anchor = Anchor.FillBottom, Height = Reach, TakesTouches = false },
            new Box(new FourCornerColor(Glow, None, Glow, None)) { Anchor = Anchor.FillLeft, Width = Reach, TakesTouches = false },
            new Box(new FourCornerColor(None, Glow, None, Glow)) { Anchor = Anchor.FillRight, Width = Reach, TakesTouches = false },
        ]);
    }
}
