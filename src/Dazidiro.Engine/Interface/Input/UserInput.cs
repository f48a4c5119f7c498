using System.Numerics;

namespace Dazidiro.Engine.Interface;

/// <summary>
/// What the user does with mouse, fingers and keys, told by the window or by a test, frame by frame. Nothing gets lost
/// between two frames: a quick click begins in one and ends in the next.
/// </summary>
public sealed class UserInput
{
    readonly Queue<Change> pending = new();
    readonly List<Touch> touches = [];
    readonly List<Key> keys = [], keysNow = [];
    readonly List<char> typed = [], typedNow = [];
    float wheel;

    /// <summary>Fingers that are down, or were until this frame; the first came first.</summary>
    public IReadOnlyList<Touch> Touches => touches;

    /// <summary>Where the mouse was last, also without a button.</summary>
    public Vector2 Pointer { get; private set; }

    /// <summary>Notches turned in this frame; away from the user is positive.</summary>
    public float Wheel { get; private set; }

    /// <summary>Letters typed in this frame.</summary>
    public IReadOnlyList<char> Typed => typedNow;

    public bool WasPressed(Key key) => keysNow.Contains(key);

    /// <summary>Whoever comes later in this frame hears nothing of it.</summary>
    public void Keep(Key key) => keysNow.Remove(key);

    public void Press(Vector2 at, int finger = 0) => pending.Enqueue(new(finger, TouchPhase.Began, at));
    public void Move(Vector2 to, int finger = 0) => pending.Enqueue(new(finger, TouchPhase.Moved, to));
    public void Release(Vector2 at, int finger = 0) => pending.Enqueue(new(finger, TouchPhase.Ended, at));
    public void TurnWheel(float notches) => wheel += notches;
    public void PressKey(Key key) => keys.Add(key);
    public void Type(char letter) => typed.Add(letter);

    internal void BeginFrame()
    {
        Wheel = wheel;
        wheel = 0;
        Take(keys, keysNow);
        Take(typed, typedNow);
        for (var i = touches.Count - 1; i >= 0; i--)
            if (touches[i].Phase == TouchPhase.Ended) touches.RemoveAt(i);
            else touches[i] = touches[i] with { Phase = TouchPhase.Stationary, Delta = default };
        // A finger does one thing in a frame; what comes after it waits.
        while (pending.TryPeek(out var change) && Apply(change)) pending.Dequeue();
    }

    bool Apply(Change change)
    {
        if (change.Finger == 0) Pointer = change.Position;
        var index = 0;
        while (index < touches.Count && touches[index].Id != change.Finger) index++;
        if (index == touches.Count)
        {
            if (change.Phase == TouchPhase.Began) touches.Add(new(change.Finger, TouchPhase.Began, change.Position, default));
            return true;
        }
        var touch = touches[index];
        if (change.Phase == TouchPhase.Moved && change.Position == touch.Position) return true;
        if (touch.Phase != TouchPhase.Stationary && (touch.Phase, change.Phase) != (TouchPhase.Moved, TouchPhase.Moved)) return false;
        if (change.Phase == TouchPhase.Began) return true; // it is down already
        touches[index] = new(touch.Id, change.Phase, change.Position, touch.Delta + change.Position - touch.Position);
        return true;
    }

    static void Take<T>(List<T> waiting, List<T> now)
    {
        now.Clear();
        now.AddRange(waiting);
        waiting.Clear();
    }

    readonly record struct Change(int Finger, TouchPhase Phase, Vector2 Position);
}
