using System.Numerics;

namespace Dazidiro.Engine.Interface;

public enum TouchPhase
{
    Began,
    Moved,
    Stationary,
    Ended,
}

/// <summary>A finger on the screen, or the left mouse button as finger 0. Places are window pixels, y down.</summary>
/// <param name="Id">Stays the same as long as the finger is down.</param>
/// <param name="Phase">What it did in this frame.</param>
/// <param name="Position">Where it is.</param>
/// <param name="Delta">How far it has moved since the last frame.</param>
public readonly record struct Touch(int Id, TouchPhase Phase, Vector2 Position, Vector2 Delta);
