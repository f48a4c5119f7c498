/*
 * Shows two effects from one node: balls that fly from a button to a thing, and sparks at a thing.
 * Throw adds to a list that OnUpdate ages and Paint draws, while Sparkle starts the next of
 * sixteen particle nodes made in the constructor. A burst and its place share an index, by which
 * OnUpdate moves the burst along. Neither effect starts the other, so a caller who wants sparks on
 * landing has to ask for them in the callback.
 */
using System.Numerics;
using System.Runtime.InteropServices;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Interface.Drawing;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Glowing balls with a tail, on their way from buttons to what they have upgraded. They fly in a bow.</summary>
public sealed class UpgradeEffectsView : UiNode
{
    const float FlightSeconds = 0.42f, BallSize = 46, Bow = 0.35f;
    const int TailLength = 9;
    const float TailSeconds = 0.11f;

    static readonly Rgba Core = Rgba.Of(0xFFFDE8), Glow = Rgba.Of(0xFFD35A, 0.55f);

    static readonly ParticleStyle Upgrade = new()
    {
        Burst = 12, Colors = [UiStyle.Gold, Core, UiStyle.Mint], Size = (10, 22), Speed = (180, 420), Drag = 3, Lifetime = (0.3f, 0.6f),
    };

    /// <summary>
    /// Takes over from Upgrade what it does not name, such as the Drag of 3.
    /// </summary>
    static readonly ParticleStyle RankUp = Upgrade with
    {
        Burst = 46, Colors = [UiStyle.Gold, Core, UiStyle.Bad, UiStyle.Mint], Roundness = 0.3f, Spin = 360, Size = (12, 28), Speed = (300, 900),
            Gravity = new(0, 700), Lifetime = (0.7f, 1.4f),
    };

    readonly List<Ball> flying = [];
    readonly Particles[] bursts = new Particles[16]; // used in turn: when the first is needed again, it is over, also while an upgrade button is held
    readonly ScreenAnchor[] places = new ScreenAnchor[16]; // of the bursts, which stay with what sparkles while the camera moves
    int nextBurst;

    public UpgradeEffectsView(UiTree tree, IDisposer disposer)
    {
        Anchor = Anchor.Fill;
        Touchable = false;
        for (var i = 0; i < bursts.Length; i++) bursts[i] = Add(new Particles(Upgrade));
        tree[UiLayer.Effects].Add(this);
        disposer.OnDisposal(Destroy);
    }

    /// <summary>
    /// The start is fixed now; the target stays an anchor and is resolved at each paint, so the way
    /// bends after a goal that moves.
    /// </summary>
    public void Throw(ScreenAnchor origin, ScreenAnchor target, Action? onReached) =>
        flying.Add(new() { Start = FromWindow(origin.In(Tree!)), Side = Random.Shared.NextSingle() * 2 - 1, Target = target, OnReached = onReached });

    public void Sparkle(ScreenAnchor place, ComponentUpgradeEffectType type)
    {
        var burst = bursts[nextBurst];
        places[nextBurst] = place;
        // After index 15 comes 0 again. The turn moves on before the type is checked, so an
        // unknown type has used up a burst by the time it throws.
        nextBurst = (nextBurst + 1) % bursts.Length;
        // Comes before the new position and style, so that nothing left from the last turn is
        // carried into them.
        burst.Clear();
        burst.Position = FromWindow(place.In(Tree!));
        burst.Style = type switch
        {
            ComponentUpgradeEffectType.Upgrade => Upgrade,
            ComponentUpgradeEffectType.RankUp => RankUp,
            _ => throw new ArgumentOutOfRangeException(nameof(type), type, null),
        };
        burst.Play();
    }

    protected override void OnUpdate()
    {
        // A burst whose place has gone plays to its end where it last was.
        for (var i = 0; i < bursts.Length; i++)
            if (bursts[i].IsPlaying && places[i].IsThere)
                bursts[i].Position = FromWindow(places[i].In(Tree!));
        // The ref reaches the structs inside the list itself. The list must not grow or shrink
        // while the span is in use, so callbacks wait for the loop below.
        foreach (ref var ball in CollectionsMarshal.AsSpan(flying)) ball.Age += Tree!.Clock.UnscaledDeltaTime;
        // Equal flight times keep the list sorted with the oldest in front. Several balls may land
        // in one update, and each is off the list before its callback runs.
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
                var behind = (float)i / TailLength;
                // At clamps its time, so just after a throw the whole tail lies on the start and
                // draws out only as the ball ages.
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
            // Swapping the parts and turning one sign gives a right angle to the way. With a way
            // of 400, Side -0.5 and t = 0.25 the ball is 0.5 × 0.35 × 0.707 × 400 = 49 off the
            // line.
            var aside = new Vector2(way.Y, -way.X) * (Side * Bow * MathF.Sin(t * MathF.PI));
            // The ball gathers speed: at half time, when the bow is widest, it has done a quarter
            // of the way.
            return Vector2.Lerp(Start, target, Ease.InQuad.At(t)) + aside;
        }
    }
}
