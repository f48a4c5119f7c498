using System.Numerics;

namespace Dazidiro.Engine.Interface;

/// <summary>A node that can be pressed. A touch reaches the nearest one at or above what it hits.</summary>
public interface IPressTarget
{
    /// <summary>
    /// Pressing it costs something, or leads away from where the player has just gone back to. A quick second tap that was meant
    /// for what stood in its place before, or for itself when it still was free, does not reach it; a finger that stays there does
    /// after a moment.
    /// </summary>
    bool HasPrice => false;

    void Pressed();

    /// <summary>The finger was lifted, wherever that was.</summary>
    void Released();

    /// <summary>Released over what was pressed; follows <see cref="Released"/>.</summary>
    void Clicked();

    /// <summary>The finger has moved too far for a click.</summary>
    void DragStarted();

    /// <summary>The finger has left it, something above scrolls with it, or the game leaves the screen. No click follows.</summary>
    void Cancelled();
}

/// <summary>A node that may be deaf for a while, with all that is in it. It still keeps touches from what lies behind.</summary>
public interface IPressFilter
{
    bool TakesPresses { get; }
}

/// <summary>A node that follows a finger. The nearest one that wants to takes the drag. Places are window pixels.</summary>
public interface IDragTarget
{
    bool TakesDrag(Vector2 direction);
    void DragStarted(Vector2 at);
    void Dragged(Vector2 to);
    void DragEnded();
}

/// <summary>A node that the mouse wheel moves.</summary>
public interface IWheelTarget
{
    void TurnWheel(float notches);
}
