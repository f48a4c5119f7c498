/*
 * Turns the touches of a single finger into taps and swipes, and tells which interface layers lie
 * under the pointer. Tick notes time and place when a press begins and hands both to Judge when it
 * ends; Judge sends a tap, a swipe or nothing. The layer questions do not depend on the press:
 * they test the position at the moment of asking.
 */
using System.Numerics;
using System.Reactive;
using System.Reactive.Subjects;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Time;

namespace Dazidiro.Ui;

/// <summary>Judges a press when the finger is lifted: one that stays is a tap, a quick one sideways a swipe. A second finger spoils it.</summary>
public sealed class InputModel(UserInput input, UiTree tree, GameClock clock, IDisposer disposer) : IInputModel, ITickable
{
    const double LongestSwipe = 0.5; // seconds
    const float ShortestSwipe = 50; // pixels
    const double Moment = 1e-6; // what sums of frames may be off

    readonly Subject<Unit> onClick = new Subject<Unit>().AddTo(disposer);
    readonly Subject<SwipeDirection> onSwipe = new Subject<SwipeDirection>().AddTo(disposer);
    readonly List<UiHit> hits = [];
    /// <summary>
    /// Null while there is no press that may still count.
    /// </summary>
    double? pressedAt;
    Vector2 initialPosition;

    public IObservable<Unit> OnClick => onClick;
    public IObservable<SwipeDirection> OnSwipe => onSwipe;

    /// <summary>
    /// Asks for each layer but the backdrop: its bit is the only one missing from the mask.
    /// </summary>
    public bool IsPointerOverNothing => !IsPointerOverLayerMask(~(1 << (int)UiLayer.Backdrop));

    public Vector2 GetInputPosition() => input.Touches.Count > 0 ? input.Touches[0].Position : input.Pointer;

    public bool IsPointerOverLayerMask(int layerMask)
    {
        tree.HitsAt(GetInputPosition(), hits);
        foreach (var hit in hits)
            if ((1 << (int)hit.Layer & layerMask) != 0)
                return true;
        return false;
    }

    public void Tick()
    {
        // No finger, or more than one. Forgetting the press means that the finger left over from
        // two cannot finish it; a new one must begin first.
        if (input.Touches is not [var touch])
        {
            pressedAt = null;
            return;
        }
        if (touch.Phase == TouchPhase.Began) (pressedAt, initialPosition) = (clock.UnscaledTime, touch.Position);
        if (touch.Phase != TouchPhase.Ended || pressedAt is not { } start) return;
        pressedAt = null;
        // Start minus end: a finger going from 300 to 200 gives +100, which is a swipe to the
        // right. Moment makes a press whose frames add up to just under half a second count as too
        // long.
        Judge(clock.UnscaledTime - start + Moment, initialPosition - touch.Position);
    }

    void Judge(double seconds, Vector2 way)
    {
        // A tap may last any time. Beyond the threshold, 60 pixels sideways in 0.3 s is a swipe,
        // while 60 in 0.6 s or 40 in 0.3 s sends nothing.
        if (way.Length() <= UiTree.DragThreshold) onClick.OnNext(Unit.Default);
        else if (seconds < LongestSwipe && MathF.Abs(way.X) >= ShortestSwipe) onSwipe.OnNext(way.X > 0 ? SwipeDirection.Right : SwipeDirection.Left);
    }
}
