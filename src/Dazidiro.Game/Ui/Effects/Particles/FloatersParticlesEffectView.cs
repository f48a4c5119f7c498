/*
 * Lets pictures fly from a point to a goal and calls back as each arrives. Throw adds particles to
 * one list, OnUpdate ages them, follows their goals and removes those that have arrived, and Paint
 * works out each place afresh from the age. A particle first drifts to a random point near its
 * origin, then turns into the way to its goal. Origins and goals come in window pixels; start and
 * turning point are kept in the node's own coordinates.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Interface.Drawing;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>For debug tools.</summary>
public interface IDebugParticlesEffectModifier
{
    /// <summary>Marks from where to where the last ones flew.</summary>
    bool ShowDebugImages { get; set; }
}

/// <summary>The air over all panels through which small pictures fly. Hundreds of them cost no more than their drawing.</summary>
public sealed class FloatersParticlesEffectView : UiNode, IDebugParticlesEffectModifier
{
    const float MarkSize = 40;

    readonly List<Particle> flying = [];
    /// <summary>
    /// Filled and emptied within OnUpdate; something stays in it only if a callback throws.
    /// </summary>
    readonly List<Action> arrived = [];
    Vector2 lastOrigin, lastGoal; // in window pixels

    public FloatersParticlesEffectView(UiTree tree, IDisposer disposer)
    {
        Anchor = Anchor.Fill;
        Touchable = false;
        tree[UiLayer.Effects].Add(this).AddTo(disposer);
    }

    public bool ShowDebugImages { get; set; }

    /// <param name="sprite">Key of the picture.</param>
    /// <param name="amount">How many.</param>
    /// <param name="origin">Where they are now, in window pixels.</param>
    /// <param name="target">Where they will be. It may move; when it goes, they fly to where it was.</param>
    /// <param name="config">How they fly.</param>
    /// <param name="onGoalReached">For each of them.</param>
    public void Throw(string sprite, int amount, Vector2 origin, ScreenAnchor target, FloatersParticlesAnimationConfig config, Action onGoalReached)
    {
        (lastOrigin, lastGoal) = (origin, target.In(Tree!));
        // Converted once, as the origin stays fixed; the goal stays in window pixels and is
        // converted at each painting, because it may move.
        var start = FromWindow(origin);
        for (var i = 0; i < amount; i++)
            flying.Add(new()
            {
                Sprite = sprite,
                Config = config,
                OnGoalReached = onGoalReached,
                Start = start,
                Turn = start + InCircle() * config.RadiusFactor,
                Target = target,
                Goal = lastGoal,
                Beside = InCircle() * config.EndTargetRadius,
                CircleDuration = config.CircleDuration + Between(config.CircleDurationRange),
                MoveDuration = config.MoveDuration + Between(config.MoveDurationRange),
            });
    }

    protected override void OnUpdate()
    {
        // Particles are structs, so they are changed in place through the span; a plain loop over
        // the list would change copies. The list must not grow or shrink while the span is in use,
        // which is why removal has its own loop.
        foreach (ref var particle in CollectionsMarshal.AsSpan(flying))
        {
            particle.Age += Tree!.Clock.UnscaledDeltaTime;
            // Once the target is gone, Goal keeps its last place and the flight ends there.
            if (particle.Target.IsThere) particle.Goal = particle.Target.In(Tree);
        }
        // Backwards, so that a removal shifts only particles already looked at. The callbacks are
        // thus collected last to first, and taking them from the end below calls them in the order
        // of the throws.
        for (var i = flying.Count - 1; i >= 0; i--)
        {
            if (flying[i].Age < flying[i].ArrivesAt) continue;
            arrived.Add(flying[i].OnGoalReached);
            flying.RemoveAt(i);
        }
        // What an arrival causes may throw new ones, or fail.
        while (arrived.Count > 0)
        {
            var onGoalReached = arrived[^1];
            // Taken out before the call: if the callback throws, it is not called again, and the
            // rest get their turn at the next update.
            arrived.RemoveAt(arrived.Count - 1);
            onGoalReached();
        }
    }

    protected override void Paint(UiPainter painter, Vector2 size)
    {
        foreach (ref readonly var particle in CollectionsMarshal.AsSpan(flying))
        {
            var (place, scale) = particle.Now(FromWindow(particle.Goal));
            var side = scale * particle.Config.BaseSize;
            painter.Picture(particle.Sprite, new(place.X - side / 2, place.Y - side / 2, side, side), Rgba.White);
        }
        // Without a throw there is nothing to mark.
        if (!ShowDebugImages || lastGoal == default) return;
        Mark(painter, FromWindow(lastOrigin), UiStyle.Good);
        Mark(painter, FromWindow(lastGoal), UiStyle.Bad);
    }

    /// <summary>
    /// A square whose corner radius is half its side, so a disc 40 across, centred on the place.
    /// </summary>
    static void Mark(UiPainter painter, Vector2 place, Rgba color) =>
        painter.Shape(new(place.X - MarkSize / 2, place.Y - MarkSize / 2, MarkSize, MarkSize), color, MarkSize / 2);

    static float Between((float Min, float Max) range) => float.Lerp(range.Min, range.Max, Random.Shared.NextSingle());

    /// <summary>
    /// A random point in a circle of radius 1. The root spreads the points evenly over the area: a
    /// quarter of them fall within half the radius, as the root of 0.25 is 0.5. Without it they
    /// would crowd in the middle.
    /// </summary>
    static Vector2 InCircle()
    {
        var (sin, cos) = MathF.SinCos(Random.Shared.NextSingle() * MathF.Tau);
        return new Vector2(cos, sin) * MathF.Sqrt(Random.Shared.NextSingle());
    }

    struct Particle
    {
        public string Sprite;
        public FloatersParticlesAnimationConfig Config;
        public Action OnGoalReached;
        /// <summary>
        /// Beside is an offset from the goal, so that not all pictures land on the same spot; it
        /// moves along with the goal.
        /// </summary>
        public Vector2 Start, Turn, Beside;
        public ScreenAnchor Target;
        public Vector2 Goal; // where the target was last seen, in window pixels
        public float CircleDuration, MoveDuration, Age;

        public readonly float ArrivesAt => LeavesAt + MoveDuration;
        /// <summary>
        /// The way to the goal begins InsertPosition seconds before the drift ends. With a drift of
        /// 0.8, an insert of 0.3 and a move of 0.5, the particle leaves at 0.5 and arrives at 1.0.
        /// </summary>
        readonly float LeavesAt => CircleDuration - Config.InsertPosition;

        public readonly (Vector2 Place, float Scale) Now(Vector2 target)
        {
            // The drift goes on under the second move and rests at the turning point once its time
            // is up. In the example above, both overlap from 0.5 to 0.8, so the particle swings
            // round instead of stopping.
            var (place, scale) = Circling(MathF.Min(Age, CircleDuration));
            if (Age <= LeavesAt) return (place, scale);
            // Capped at 1, so a late frame does not carry the particle past its goal; at age 0.75
            // in the same example the ease is asked for 0.5.
            var way = Config.EndMoveEase.At(MathF.Min(1, (Age - LeavesAt) / MoveDuration));
            return (Vector2.Lerp(place, target + Beside, way), float.Lerp(scale, Config.ScaleDownEndValue, way));
        }

        readonly (Vector2, float) Circling(float time)
        {
            var t = time / CircleDuration;
            // X and Y have their own eases: where these differ, the path to the turning point
            // bends; with equal ones it would be straight.
            var place = new Vector2(float.Lerp(Start.X, Turn.X, Config.XMoveEase.At(t)), float.Lerp(Start.Y, Turn.Y, Config.YMoveEase.At(t)));
            return (place, float.Lerp(1, Config.ScaleUpEndValue, Ease.OutQuad.At(t)));
        }
    }
}
