/*
 * Builds tweens from a getter, a setter, a target and a time in seconds, then chains TieTo and
 * Unscaled onto them. TieTo names the node as owner with KillOnDestroy as the link, and Unscaled
 * makes TweenRunner advance the tween by the unscaled step. The To methods travel to an absolute
 * value, while the Punch methods hand Change.Punch a strength. The tween is returned, so a caller
 * can go on to chain an ease, a delay or a loop.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Engine.Tweens;

/// <summary>Movement of the interface, at its own pace whatever the game's time does. Each tween ends with its node.</summary>
public static class UiNodeTweens
{
    public static Tween MoveTo(this UiNode node, Vector2 to, float seconds) =>
        Change.To(() => node.Position, value => node.Position = value, to, seconds).TieTo(node).Unscaled();

    /// <summary>
    /// The setter reads the position afresh at each step and replaces only X, so a MoveYTo running
    /// at the same time keeps its progress. A MoveTo alongside would write both axes.
    /// </summary>
    public static Tween MoveXTo(this UiNode node, float to, float seconds) =>
        Change.To(() => node.Position.X, value => node.Position = node.Position with { X = value }, to, seconds).TieTo(node).Unscaled();

    public static Tween MoveYTo(this UiNode node, float to, float seconds) =>
        Change.To(() => node.Position.Y, value => node.Position = node.Position with { Y = value }, to, seconds).TieTo(node).Unscaled();

    /// <summary>
    /// Both axes get the same target: 1.5 becomes (1.5, 1.5).
    /// </summary>
    public static Tween ScaleTo(this UiNode node, float to, float seconds) => node.ScaleTo(new Vector2(to), seconds);

    public static Tween ScaleTo(this UiNode node, Vector2 to, float seconds) =>
        Change.To(() => node.Scale, value => node.Scale = value, to, seconds).TieTo(node).Unscaled();

    /// <param name="node">What turns.</param>
    /// <param name="to">Degrees; Z turns clockwise.</param>
    /// <param name="seconds">Until it is there.</param>
    public static Tween RotateTo(this UiNode node, Vector3 to, float seconds) =>
        Change.To(() => node.Rotation, value => node.Rotation = value, to, seconds).TieTo(node).Unscaled();

    public static Tween FadeTo(this UiNode node, float alpha, float seconds) =>
        Change.To(() => node.Alpha, value => node.Alpha = value, alpha, seconds).TieTo(node).Unscaled();

    public static Tween HeightTo(this UiNode node, float to, float seconds) =>
        Change.To(() => node.Size.Y, value => node.Height = value, to, seconds).TieTo(node).Unscaled();

    public static Tween TintTo(this Graphic node, Rgba to, float seconds) =>
        Change.To(() => node.Tint, value => node.Tint = value, to, seconds).TieTo(node).Unscaled();

    public static Tween FillTo(this Slider slider, float to, float seconds) =>
        Change.To(() => slider.Value, value => slider.Value = value, to, seconds).TieTo(slider).Unscaled();

    /// <summary>
    /// Change.Punch is given three numbers here, so the scale is widened with a Z of 1, which the
    /// setter drops again. One strength serves both axes: 0.2 becomes (0.2, 0.2, 0.2).
    /// </summary>
    public static Tween PunchScale(this UiNode node, float punch, float seconds, int vibrato = 10, float elasticity = 1) =>
        Change.Punch(() => new(node.Scale, 1), value => node.Scale = new(value.X, value.Y), new(punch), seconds, vibrato, elasticity).TieTo(node).Unscaled();

    public static Tween PunchRotation(this UiNode node, Vector3 punch, float seconds, int vibrato = 10, float elasticity = 1) =>
        Change.Punch(() => node.Rotation, value => node.Rotation = value, punch, seconds, vibrato, elasticity).TieTo(node).Unscaled();

    /// <summary>
    /// Z is filled with 0 on the way in and dropped on the way out.
    /// </summary>
    public static Tween PunchPosition(this UiNode node, Vector2 punch, float seconds, int vibrato = 10, float elasticity = 1) =>
        Change.Punch(() => new(node.Position, 0), value => node.Position = new(value.X, value.Y), new(punch, 0), seconds, vibrato, elasticity)
            .TieTo(node).Unscaled();
}
