/*
 * Keeps a list of balls in flight, ages them on each update and paints them from their age. Throw
 * appends a ball with a fixed start and a random bow, while the target is looked up anew at each
 * paint, so that a ball follows a goal that moves. When its time is up, a ball leaves the list and
 * its callback runs.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Interface.Drawing;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Glowing balls with a tail, on their way from buttons to what they have upgraded. They fly in a bow.</summary>
public sealed class ComponentLevelUpEffectView : UiNode
{
    const float FlightSeconds = 0.42f, BallSize = 46, Bow = 0.35f;
    const int TailLength = 9;
    const float TailSeconds = 0.11f;

    static readonly Rgba Core = Rgba.Of(0xFFFDE8), Glow = Rgba.Of(0xFFD35A, 0.55f);

    readonly List<Ball> flying = [];

    public ComponentLevelUpEffectView(UiTree tree, IDisposer disposer)
    {
        Anchor = Anchor.Fill;
        Touchable = false;
        tree[UiLayer.Effects].Add(this).AddTo(disposer);
    }

    /// <summary>
    /// The node must be in a tree by now, as the start is worked out at once. Side lies between -1
    /// and 1 and gives the bow its direction and width.
    /// </summary>
    public void Throw(ScreenAnchor origin, ScreenAnchor target, Action? onReached) =>
        flying.Add(new() { Start = FromWindow(origin.In(Tree!)), Side = Random.Shared.NextSingle() * 2 - 1, Target = target, OnReached = onReached });

    protected override void OnUpdate()
    {
        foreach (ref var ball in CollectionsMarshal.AsSpan(flying)) ball.Age += Tree!.Clock.UnscaledDeltaTime;
        // New balls go to the end and all fly equally long, so the oldest is in front and no other
        // needs a look. Removal comes before the callback, which may then throw another ball.
        while (flying is [{ Age: >= FlightSeconds } ball, ..])
        {
            flying.RemoveAt(0);
            ball.OnReached?.Invoke();
        }
    }

    protected override void Paint(UiPainter painter, Vector2 size)
    {
        foreach (ref readonly var ball in CollectionsMarshal.AsSpan(flying))
        {
            var target = FromWindow(ball.Target.In(Tree!));
            for (var i = TailLength - 1; i >= 0; i--)
            {
                // For i = 8 the dot is 0.098 s behind and 46 × 0.211 = 9.7 wide; for i = 0 it is
                // level with the ball and 50.6 wide.
                var behind = (float)i / TailLength;
                Dot(painter, ball.At(ball.Age - behind * TailSeconds, target), BallSize * (1.1f - behind), Glow.Fade(1 - behind));
            }
            Dot(painter, ball.At(ball.Age, target), BallSize * 0.6f, Core);
        }
    }

    static void Dot(UiPainter painter, Vector2 place, float side, Rgba color) =>
        painter.Shape(new(place.X - side / 2, place.Y - side / 2, side, side), color, side / 2, softness: side / 4);

    struct Ball
    {
        public Vector2 Start;
        public float Side, Age;
        public ScreenAnchor Target;
        public Action? OnReached;

        public readonly Vector2 At(float time, Vector2 target)
        {
            var t = Math.Clamp(time / FlightSeconds, 0, 1);
            var way = target - Start;
            // At right angles to the way, zero at both ends and widest at half time: a way of 400
            // with Side 1 gives 140.
            var aside = new Vector2(way.Y, -way.X) * (Side * Bow * MathF.Sin(t * MathF.PI));
            return Vector2.Lerp(Start, target, Ease.InQuad.At(t)) + aside;
        }
    }
}
