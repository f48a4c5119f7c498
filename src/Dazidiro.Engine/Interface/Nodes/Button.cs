namespace Dazidiro.Engine.Interface;

/// <summary>
/// A box that can be pressed. This is the engine's part: it hears of presses, releases and clicks. What counts as a click
/// for the game, and what it does, is decided by those who derive from it.
/// </summary>
public class Button : Box, IPressTarget
{
    public Button() { }

    public Button(FourCornerColor fill, float radius = 0) : base(fill, radius) { }

    /// <summary>Off, it is dead to the touch, but still keeps touches from what lies behind.</summary>
    public bool TakesInput { get; set; } = true;

    /// <inheritdoc/>
    public bool HasPrice { get; set; }

    /// <summary>Released over the button after a press.</summary>
    protected virtual void OnClicked() { }
    protected virtual void OnPressed() { }

    /// <summary>The finger was lifted, wherever that was.</summary>
    protected virtual void OnReleased() { }

    /// <summary>The finger has moved too far for a click.</summary>
    protected virtual void OnDragStarted() { }

    /// <summary>The finger has left the button, something above scrolls with it, or the game leaves the screen.</summary>
    protected virtual void OnCancelled() { }

    void IPressTarget.Pressed() => OnPressed();
    void IPressTarget.Released() => OnReleased();
    void IPressTarget.Clicked() => OnClicked();
    void IPressTarget.DragStarted() => OnDragStarted();
    void IPressTarget.Cancelled() => OnCancelled();
}
