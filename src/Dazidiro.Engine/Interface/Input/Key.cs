namespace Dazidiro.Engine.Interface;

/// <summary>The keys that mean something. Letters come as typed text.</summary>
public enum Key
{
    Escape,
    Enter,
    Backspace,
    Tab,
    Left,
    Right,
    Up,
    Down,
    PageUp,
    PageDown,
    F1,
    F2,
    F3,
    F4,
}
