/*
 * Each frame Run turns the touches of UserInput into calls on the nodes beneath them. A finger
 * gets a Grip when it lands, which keeps what was hit, pressed and dragged until the finger lifts
 * or Cancel drops it. The node hit first stays the base for finding who takes a drag, while the
 * pressed target is looked up again as the finger moves. The last press is remembered across
 * fingers, so that a quick second tap can be withheld.
 */
using System.Numerics;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Engine.Interface;

/// <summary>Makes presses, clicks, drags and scrolls of what the fingers do.</summary>
sealed class PointerEvents(UiTree tree, UserInput input)
{
    static readonly TimeSpan SecondTapTime = TimeSpan.FromSeconds(0.5); // after the first

    readonly List<Grip> grips = [];
    readonly List<UiHit> hits = [];
    Tap last;

    public void Run()
    {
        for (var i = 0; i < input.Touches.Count; i++)
        {
            var touch = input.Touches[i];
            switch (touch.Phase)
            {
                case TouchPhase.Began:
                    Begin(touch);
                    break;
                case TouchPhase.Moved:
                    if (GripOf(touch.Id) is { } moved) Move(moved, touch.Position);
                    break;
                case TouchPhase.Ended:
                    if (GripOf(touch.Id) is { } ended) End(ended, touch.Position);
                    break;
            }
        }
        // Comes each frame, since a resting finger brings no change that could call it; one lifted
        // in this frame has already lost its grip.
        for (var i = 0; i < grips.Count; i++) HoldOn(grips[i]);
        if (input.Wheel != 0) TopAt(input.Pointer)?.GetAbove<IWheelTarget>()?.TurnWheel(input.Wheel);
    }

    /// <summary>Every finger lets go without a click.</summary>
    public void Cancel()
    {
        while (grips.Count > 0)
        {
            var grip = grips[^1];
            // Off the list before it is told, so a handler that calls Cancel again does not meet
            // the same grip.
            grips.RemoveAt(grips.Count - 1);
            Tell(grip.Pressed, static target => target.Cancelled());
            Tell(grip.Dragged, static target => target.DragEnded());
        }
    }

    void Begin(Touch touch)
    {
        var grip = new Grip(touch.Id, touch.Position, TopAt(touch.Position), tree.Clock.Monotonic);
        grips.Add(grip);
        // The grip stays listed even if the press is filtered out, so the finger can still drag.
        if (!TakesPresses(grip.Hit)) return;
        var target = grip.Hit?.GetAbove<IPressTarget>();
        if (IsMeantForAnother(target)) grip.Withheld = target;
        else Press(grip, target);
    }

    void Press(Grip grip, IPressTarget? target)
    {
        grip.Pressed = target;
        // HasPrice is noted as it is now, because the same target may have a price by the second
        // tap. A press on nothing is noted too, a withheld one is not, so more taps do not stretch
        // the wait.
        last = new(target, target is { HasPrice: true }, grip.Start, tree.Clock.Monotonic);
        if (target is UiNode pressed) grip.Spot = pressed.FromWindow(grip.Start);
        Tell(target, static target => target.Pressed());
    }

    /// <summary>A finger that stays was no second tap: it means what lies under it.</summary>
    void HoldOn(Grip grip)
    {
        // After a press at 10.0 s and a withheld one at 10.3 s, a finger that stays presses in the
        // first frame from 10.8 s on: the time counts from its own landing.
        if (grip.Withheld is not { } target || tree.Clock.Monotonic - grip.Time < SecondTapTime) return;
        grip.Withheld = null;
        if (!grip.IsDrag && TopAt(grip.Start) is { } hit && TakesPresses(hit) && hit.GetAbove<IPressTarget>() == target) Press(grip, target);
    }

    static bool TakesPresses(UiNode? hit) => hit?.GetAbove<IPressFilter>() is not { TakesPresses: false };

    /// <summary>What costs something has come under the finger since the first of two quick taps.</summary>
    bool IsMeantForAnother(IPressTarget? target) =>
        target is { HasPrice: true } && tree.Clock.Monotonic - last.Time < SecondTapTime && (target != last.Target || !last.HadPrice)
        && TopAt(last.Place)?.GetAbove<IPressTarget>() == target;

    void Move(Grip grip, Vector2 to)
    {
        // HasLeft is not taken back, so sliding off and on again gives no click.
        if (!grip.HasLeft && grip.Pressed is not null && !IsOn(grip, to))
        {
            grip.HasLeft = true;
            Tell(grip.Pressed, static target => target.Cancelled());
        }
        var way = to - grip.Start;
        if (!grip.IsDrag && way.Length() > UiTree.DragThreshold)
        {
            grip.IsDrag = true;
            Tell(grip.Pressed, static target => target.DragStarted());
            var taker = grip.Hit is { IsLive: true } hit ? hit.GetAbove<IDragTarget>() : null; // what was hit may have gone meanwhile
            while (taker is not null && !taker.TakesDrag(way)) taker = ((UiNode)taker).Parent?.GetAbove<IDragTarget>();
            // A pressed node that takes the drag itself stays pressed; any other taker ends the
            // press.
            if (taker is not null && taker != grip.Pressed && !grip.HasLeft)
            {
                grip.HasLeft = true;
                Tell(grip.Pressed, static target => target.Cancelled());
            }
            grip.Dragged = taker;
            taker?.DragStarted(grip.Start);
        }
        // Runs also in the call that starts the drag, so the way up to the threshold is passed on.
        if (grip.Dragged is UiNode { IsLive: true }) grip.Dragged.Dragged(to);
    }

    void End(Grip grip, Vector2 at)
    {
        // The place of lifting counts as a move first, so a finger that jumps and lifts at once
        // can still start a drag or leave its target before the click is decided.
        Move(grip, at);
        grips.Remove(grip);
        Tell(grip.Dragged, static target => target.DragEnded());
        if (grip.Pressed is null) return;
        Tell(grip.Pressed, static target => target.Released());
        if (!grip.HasLeft && IsOn(grip, at)) Tell(grip.Pressed, static target => target.Clicked());
    }

    /// <summary>Also if the button slides away under a finger that rests.</summary>
    bool IsOn(Grip grip, Vector2 at)
    {
        if (TopAt(at)?.GetAbove<IPressTarget>() == grip.Pressed) return true;
        // Spot is in the node's own units, so ToWindow tells where that point is now; something
        // else on top there still prevents the click.
        return !grip.IsDrag && (at - grip.Start).Length() <= UiTree.DragThreshold && grip.Pressed is UiNode { IsLive: true } pressed
            && TopAt(Vector2.Transform(grip.Spot, pressed.ToWindow))?.GetAbove<IPressTarget>() == grip.Pressed;
    }

    UiNode? TopAt(Vector2 point)
    {
        tree.HitsAt(point, hits);
        return hits.Count > 0 ? hits[0].Node : null;
    }

    Grip? GripOf(int finger)
    {
        foreach (var grip in grips)
            if (grip.Finger == finger)
                return grip;
        return null;
    }

    /// <summary>What has gone meanwhile hears nothing more; one that fails is reported, and the others go on.</summary>
    static void Tell<T>(T? target, Action<T> call) where T : class
    {
        if (target is UiNode { IsLive: true }) LiveList<T>.Guard(target, call);
    }

    readonly record struct Tap(IPressTarget? Target, bool HadPrice, Vector2 Place, TimeSpan Time);

    sealed class Grip(int finger, Vector2 start, UiNode? hit, TimeSpan time)
    {
        public int Finger => finger;
        public Vector2 Start => start;
        public UiNode? Hit => hit;
        public TimeSpan Time => time;
        public IPressTarget? Pressed, Withheld;
        public Vector2 Spot; // where it was pressed, in its own units
        public IDragTarget? Dragged;
        public bool IsDrag, HasLeft;
    }
}
