using System.Numerics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Light behind a card that has just come out of its box, with sparks that dance round the edges.</summary>
sealed class ToolboxHighlightComponentView : UiNode
{
    /// <summary>Of the sparks, as shares of the card.</summary>
    static readonly Vector2[] Places = [new(0.02f, 0.14f), new(0.98f, 0.3f), new(0, 0.62f), new(1, 0.82f), new(0.34f, 0), new(0.2f, 1)];

    public ToolboxHighlightComponentView()
    {
        Anchor = Anchor.Fill;
        var halo = new Box(Rgba.Clear, 90) { Anchor = Anchor.Fill, Shadow = new(150, Rgba.Of(0xFFFBE0, 0.95f)), Margin = new(10, -60, 10, 80),
            TakesTouches = false };
        UiNode[] sparks = [.. Places.Select(place => new Box(Rgba.Clear, 25) { Anchor = Anchor.At(place.X, place.Y), Size = new(50),
            Shadow = new(60, Rgba.Of(0xFFFBE0, 0.9f)), TakesTouches = false })];
        Children.Add([halo, .. sparks, new BlinkingAnimationView(halo, Rgba.White.Fade(0.6f)),
            new GlowParticlesAnimationView(sparks) { OffsetMultiplier = 2 }]);
    }
}
