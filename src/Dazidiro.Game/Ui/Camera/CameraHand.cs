using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Time;

namespace Dazidiro.Ui;

/// <summary>
/// The player's hand on the camera. The ground under his finger stays under it, a quick release lets the camera glide on,
/// and two fingers or the wheel bring it nearer.
/// </summary>
public sealed class CameraHand(CameraStand stand, WorldCamera camera, IGameCameraConfig config, UserInput input, UiTree tree, GameClock clock)
{
    const float SpeedSharpness = 20; // a finger that rests before it leaves has no speed; one late frame is no rest
    const float SlowestGlide = 0.01f;

    readonly List<UiHit> hits = [];
    Grip start, last;
    Vector3 targetAtStart, speed, glide;
    bool isHolding, isDragging;

    /// <param name="canDrag">False while the camera is held at a place; it can still come nearer.</param>
    public void Run(bool canDrag)
    {
        if (input.Wheel != 0 && IsWorld(input.Pointer)) stand.Zoom(stand.CameraDistance - input.Wheel * config.MouseZoomSpeed);
        var now = Grip.Of(input.Touches);
        if (now.Fingers != last.Fingers) TakeHold(now);
        else if (isHolding && now.Fingers == 2 && now.Spread > 0) stand.Zoom(stand.CameraDistance * last.Spread / now.Spread);
        last = now;
        if (!canDrag) return;
        if (isHolding) DragTarget(now.Middle);
        else if (now.Fingers == 0) ApplyDeceleration();
    }

    /// <summary>Forgets a drag that is under way. A glide goes on when the player has the camera again.</summary>
    public void LetGo()
    {
        isHolding = isDragging = false;
        speed = default;
        last = Grip.Of(input.Touches); // these fingers do something else
    }

    public void StopGliding() => glide = default;

    /// <summary>Fingers that come or go begin a new drag where they are.</summary>
    void TakeHold(Grip now)
    {
        if (now.Fingers == 0)
        {
            if (isHolding) glide = speed;
            isHolding = isDragging = false;
            return;
        }
        isHolding = last.Fingers > 0 ? isHolding : IsWorld(now.Middle);
        isDragging = false;
        (start, targetAtStart, speed, glide) = (now, stand.CameraTargetPosition, default, default);
    }

    void DragTarget(Vector2 to)
    {
        if (!isDragging)
        {
            var length = Vector2.Distance(start.Middle, to);
            if (length < UiTree.DragThreshold) return;
            isDragging = true;
            start = start with { Middle = Vector2.Lerp(start.Middle, to, UiTree.DragThreshold / length) }; // so that it begins without a jump
        }
        var move = (targetAtStart + GroundBetween(to, start.Middle) - stand.CameraTargetPosition).Clamp(config.MaxSpeed * clock.DeltaTime);
        stand.CameraTargetPosition += move;
        speed += (move / clock.UnscaledDeltaTime - speed) * (1 - MathF.Exp(-SpeedSharpness * clock.UnscaledDeltaTime));
    }

    void ApplyDeceleration()
    {
        glide *= MathF.Pow(config.DecelerationFactor, clock.UnscaledDeltaTime);
        if (glide.Length() < SlowestGlide) glide = default;
        stand.CameraTargetPosition += glide * clock.UnscaledDeltaTime;
    }

    /// <summary>Whether nothing lies there that takes drags and the wheel itself.</summary>
    bool IsWorld(Vector2 point)
    {
        tree.HitsAt(point, hits);
        return hits.Count == 0 || hits[0].Layer <= UiLayer.Hud && hits[0].Node.GetAbove<IDragTarget>() is null;
    }

    Vector3 GroundBetween(Vector2 from, Vector2 to) =>
        camera.ScreenRay(from).OnGround() is { } a && camera.ScreenRay(to).OnGround() is { } b ? b - a : default;

    /// <summary>What one or two fingers do together.</summary>
    readonly record struct Grip(int Fingers, Vector2 Middle, float Spread)
    {
        public static Grip Of(IReadOnlyList<Touch> touches)
        {
            Vector2 first = default, second = default;
            var count = 0;
            for (var i = 0; i < touches.Count && count < 2; i++)
            {
                if (touches[i].Phase == TouchPhase.Ended) continue;
                (first, second) = count == 0 ? (touches[i].Position, touches[i].Position) : (first, touches[i].Position);
                count++;
            }
            return new(count, (first + second) / 2, Vector2.Distance(first, second));
        }
    }
}
