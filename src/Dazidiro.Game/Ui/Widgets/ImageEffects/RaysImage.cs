using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Rays that come from behind something great and turn slowly. Put it under that thing; a mask keeps them on a card.</summary>
public sealed class RaysImage : UiNode
{
    const int Count = 12;
    const float DegreesPerSecond = 8;

    readonly Box[] rays;
    float angle;

    /// <param name="reach">Length of a ray.</param>
    public RaysImage(float reach)
    {
        InLayout = false;
        Anchor = Anchor.Centre;
        rays = [.. Enumerable.Range(0, Count).Select(i => new Box(Rgba.White)
        {
            Anchor = new(new(0.5f), new(0.5f), new(0.5f, 1)),
            Origin = new(0.5f, 1),
            Size = new(reach * MathF.PI / Count * 0.8f, reach),
            Rotation = new(0, 0, 360f / Count * i),
            TakesTouches = false,
        })];
        Children.Add([.. rays]);
        Color = Rgba.White.Fade(0.4f);
    }

    /// <summary>Where they begin; they end in nothing.</summary>
    public Rgba Color
    {
        set
        {
            foreach (var ray in rays) ray.Gradient = FourCornerColor.Vertical(value.Fade(0), value);
        }
    }

    /// <summary>How many times as fast they turn; for moments of joy.</summary>
    public float Pace { get; set; } = 1;

    protected override void OnUpdate() => Rotation = new(0, 0, angle = (angle + Tree!.Clock.UnscaledDeltaTime * DegreesPerSecond * Pace) % 360);
}
