using System.Numerics;

namespace Dazidiro.Engine.Interface;

/// <summary>Makes presses, clicks, drags and scrolls of what the fingers do.</summary>
sealed class PointerEvents(UiTree tree, UserInput input)
{
    readonly List<Grip> grips = [];
    readonly List<UiHit> hits = [];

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
        if (input.Wheel != 0) TopAt(input.Pointer)?.GetAbove<IWheelTarget>()?.TurnWheel(input.Wheel);
    }

    /// <summary>Every finger lets go without a click.</summary>
    public void Cancel()
    {
        while (grips.Count > 0)
        {
            var grip = grips[^1];
            grips.RemoveAt(grips.Count - 1);
            if (IsLive(grip.Pressed)) grip.Pressed.Cancelled();
            if (IsLive(grip.Dragged)) grip.Dragged.DragEnded();
        }
    }

    void Begin(Touch touch)
    {
        var grip = new Grip(touch.Id, touch.Position, TopAt(touch.Position));
        grips.Add(grip);
        grip.Pressed = grip.Hit?.GetAbove<IPressTarget>();
        grip.Pressed?.Pressed();
    }

    void Move(Grip grip, Vector2 to)
    {
        if (!grip.HasLeft && IsLive(grip.Pressed) && TopAt(to)?.GetAbove<IPressTarget>() != grip.Pressed)
        {
            grip.HasLeft = true;
            grip.Pressed.Cancelled();
        }
        var way = to - grip.Start;
        if (!grip.IsDrag && way.Length() > UiTree.DragThreshold)
        {
            grip.IsDrag = true;
            if (IsLive(grip.Pressed)) grip.Pressed.DragStarted();
            var taker = grip.Hit?.GetAbove<IDragTarget>();
            while (taker is not null && !taker.TakesDrag(way)) taker = ((UiNode)taker).Parent?.GetAbove<IDragTarget>();
            if (taker is not null && taker != grip.Pressed && !grip.HasLeft && IsLive(grip.Pressed))
            {
                grip.HasLeft = true;
                grip.Pressed.Cancelled();
            }
            grip.Dragged = taker;
            taker?.DragStarted(grip.Start);
        }
        if (IsLive(grip.Dragged)) grip.Dragged.Dragged(to);
    }

    void End(Grip grip, Vector2 at)
    {
        Move(grip, at);
        grips.Remove(grip);
        if (IsLive(grip.Dragged)) grip.Dragged.DragEnded();
        if (!IsLive(grip.Pressed)) return;
        grip.Pressed.Released();
        if (!grip.HasLeft && IsLive(grip.Pressed) && TopAt(at)?.GetAbove<IPressTarget>() == grip.Pressed) grip.Pressed.Clicked();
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

    static bool IsLive([System.Diagnostics.CodeAnalysis.NotNullWhen(true)] object? target) => target is UiNode { IsLive: true };

    sealed class Grip(int finger, Vector2 start, UiNode? hit)
    {
        public int Finger => finger;
        public Vector2 Start => start;
        public UiNode? Hit => hit;
        public IPressTarget? Pressed;
        public IDragTarget? Dragged;
        public bool IsDrag, HasLeft;
    }
}
