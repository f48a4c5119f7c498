using System.Numerics;
using Dazidiro.Engine.Interface;
using Raylib_cs;

namespace Dazidiro.Desktop.Window;

/// <summary>Tells the game what the user has done since the last frame: the left mouse button is finger 0.</summary>
sealed class InputReader(UserInput input) : IDisposable
{
    static readonly (KeyboardKey Pressed, Key Means)[] Keys =
    [
        (KeyboardKey.Escape, Key.Escape), (KeyboardKey.Enter, Key.Enter), (KeyboardKey.KpEnter, Key.Enter), (KeyboardKey.Backspace, Key.Backspace),
        (KeyboardKey.Tab, Key.Tab),
        (KeyboardKey.Left, Key.Left), (KeyboardKey.Right, Key.Right), (KeyboardKey.Up, Key.Up), (KeyboardKey.Down, Key.Down),
        (KeyboardKey.PageUp, Key.PageUp), (KeyboardKey.PageDown, Key.PageDown), (KeyboardKey.F1, Key.F1), (KeyboardKey.F2, Key.F2),
        (KeyboardKey.F3, Key.F3), (KeyboardKey.F4, Key.F4),
    ];

    readonly ClickCounter? clicks = ClickCounter.Create();
    Vector2 last;
    int unseen; // presses of which the system knew at the last reading, and the window did not

    /// <summary>In the middle of a frame, so that on a slow computer the mouse is not a whole frame behind.</summary>
    public void ReadAgain()
    {
        Raylib.PollInputEvents();
        Read();
    }

    public void Read()
    {
        var mouse = Raylib.GetMousePosition() * new Vector2((float)Raylib.GetRenderWidth() / Raylib.GetScreenWidth(),
            (float)Raylib.GetRenderHeight() / Raylib.GetScreenHeight());
        if (mouse != last) input.Move(last = mouse);
        if (Raylib.IsMouseButtonPressed(MouseButton.Left)) input.Press(mouse);
        if (Raylib.IsMouseButtonReleased(MouseButton.Left)) input.Release(mouse);
        ReadQuickTaps(mouse);
        if (Raylib.GetMouseWheelMove() is var notches and not 0) input.TurnWheel(notches);

        // The queue also has what was pressed and let go between two frames.
        for (var key = Raylib.GetKeyPressed(); key != 0; key = Raylib.GetKeyPressed())
            foreach (var (pressed, means) in Keys)
                if ((int)pressed == key) input.PressKey(means);
        // Of keys that are held only what moves or deletes goes on: one Escape closes one panel.
        foreach (var (held, means) in Keys)
            if (means is not (Key.Escape or Key.Enter or >= Key.F1) && Raylib.IsKeyPressedRepeat(held)) input.PressKey(means);
        for (var letter = Raylib.GetCharPressed(); letter != 0; letter = Raylib.GetCharPressed())
            if (letter <= char.MaxValue)
                input.Type((char)letter);
    }

    public void Dispose() => clicks?.Dispose();

    /// <summary>A press that the window still doesn't know when it has looked again was over before.</summary>
    void ReadQuickTaps(Vector2 mouse)
    {
        if (clicks is null) return;
        if (Raylib.IsMouseButtonPressed(MouseButton.Left)) unseen--;
        for (; unseen > 0; unseen--)
        {
            if (!Raylib.IsCursorOnScreen() || Raylib.IsMouseButtonDown(MouseButton.Left)) continue;
            input.Press(mouse);
            input.Release(mouse);
        }
        unseen = Math.Max(unseen, -1) + clicks.Take();
    }
}
