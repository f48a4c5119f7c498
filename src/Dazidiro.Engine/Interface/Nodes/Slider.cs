using System.Numerics;

namespace Dazidiro.Engine.Interface;

/// <summary>A value from 0 to 1, shown by a part that fills and a handle that moves; each is optional.</summary>
public class Slider : Box, IPressTarget, IDragTarget
{
    /// <summary>After each change, by the user or by code.</summary>
    public event Action<float>? Changed;

    public float Value
    {
        get;
        set
        {
            value = Math.Clamp(value, 0, 1);
            if (field == value) return;
            field = value;
            Show();
            Changed?.Invoke(value);
        }
    }

    /// <summary>Off, it only shows a value.</summary>
    public bool TakesInput { get; set; } = true;

    /// <summary>Grows from the left with the value.</summary>
    public UiNode? Bar
    {
        get;
        init
        {
            field = Add(value!);
            Show();
        }
    }

    /// <summary>Its middle stands at the value.</summary>
    public UiNode? Handle
    {
        get;
        init
        {
            field = Add(value!);
            Show();
        }
    }

    void IPressTarget.Pressed()
    {
        if (TakesInput && Tree is not null) Follow(Tree.Input.Pointer);
    }

    void IPressTarget.Released() => OnLetGo();
    void IPressTarget.Clicked() { }
    void IPressTarget.DragStarted() { }
    void IPressTarget.Cancelled() { }

    bool IDragTarget.TakesDrag(Vector2 direction) => TakesInput && MathF.Abs(direction.X) >= MathF.Abs(direction.Y);
    void IDragTarget.DragStarted(Vector2 at) { }
    void IDragTarget.Dragged(Vector2 to) => Follow(to);
    void IDragTarget.DragEnded() { }

    /// <summary>The finger has left it.</summary>
    protected virtual void OnLetGo() { }

    void Follow(Vector2 finger) => Value = FromWindow(finger).X / Size.X;

    void Show()
    {
        if (Bar is not null) (Bar.Active, Bar.AnchorMin, Bar.AnchorMax) = (Value > 0, Vector2.Zero, new(MathF.Max(Value, 0.001f), 1));
        if (Handle is not null) Handle.Anchor = new(new(Value, 0.5f), new(Value, 0.5f), new(0.5f));
    }
}
