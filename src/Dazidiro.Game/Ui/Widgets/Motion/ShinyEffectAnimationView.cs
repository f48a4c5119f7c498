/*
 * Sweeps a slanted band of light across a mask, once for each Trigger or repeatedly when Looping
 * is set. The sweep value holds the state: below 1, OnUpdate moves the band; from 1 on, it only
 * counts the rest for a looping one. Both run on unscaled time.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A band of light that sweeps over what it lies on. Put it among the children, last.</summary>
public sealed class ShinyEffectAnimationView : Mask
{
    public enum Direction
    {
        Right = 0,
        Left = 1,
    }

    const float BandWidth = 90, Lean = 20; // units, degrees

    static readonly Rgba Light = Rgba.White.Fade(0.5f);

    readonly UiNode band = new()
    {
        Anchor = Anchor.FillLeft,
        Width = BandWidth,
        Margin = new(0, -60),
        Rotation = new(0, 0, Lean),
        Active = false,
        Children =
        {
            new Box(FourCornerColor.Horizontal(Rgba.Clear, Light)) { AnchorMax = new(0.5f, 1), TakesTouches = false },
            new Box(FourCornerColor.Horizontal(Light, Rgba.Clear)) { AnchorMin = new(0.5f, 0), AnchorMax = new(1, 1), TakesTouches = false },
        },
    };

    /// <summary>
    /// Starts at 1, which means finished: nothing moves until Trigger sets it to 0 or the first
    /// rest is over.
    /// </summary>
    float sweep = 1, intervalTimer;

    public ShinyEffectAnimationView(float radius = 0)
    {
        Radius = radius;
        InLayout = false;
        Anchor = Anchor.Fill;
        Add(band);
    }

    public bool Looping { get; init; }
    public Direction Towards { get; init; }

    /// <summary>Seconds of a sweep, and of the rest before the next one.</summary>
    public float AnimationDuration { get; init; } = 1;
    public float LoopingInterval { get; init; } = 2;

    public void Trigger() => sweep = 0;

    protected override void OnUpdate()
    {
        var seconds = Tree!.Clock.UnscaledDeltaTime;
        if (sweep < 1)
        {
            sweep += seconds / AnimationDuration;
            band.Active = sweep < 1;
            var way = Towards == Direction.Right ? sweep : 1 - sweep;
            // Both ends lie outside the area, with room for the lean: at a width of 300 it runs
            // from -180 to 390, halfway at 105.
            band.Position = new(float.Lerp(-2 * BandWidth, Size.X + BandWidth, way), 0);
        }
        else if (Looping && (intervalTimer += seconds) > LoopingInterval)
        {
            intervalTimer = 0;
            Trigger();
        }
    }
}
