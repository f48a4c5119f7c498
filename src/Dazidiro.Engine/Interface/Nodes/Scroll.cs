using System.Numerics;

namespace Dazidiro.Engine.Interface;

/// <summary>
/// A window on something larger that follows the finger and the wheel, glides on, and comes back softly when it went too
/// far.
/// </summary>
public class Scroll : Mask, IDragTarget, IWheelTarget
{
    const float Friction = 4; // a glide loses so much of its speed in a second, and covers a quarter of it
    const float WheelStep = 160;
    const float Pull = 12; // back to the limits

    readonly bool isHorizontal;
    float speed, grip;
    bool isDragged;

    /// <param name="content">As wide as the window, or as high in a horizontal one; usually a column or a row.</param>
    /// <param name="isHorizontal">Moves sideways in place of up and down.</param>
    public Scroll(UiNode content, bool isHorizontal = false)
    {
        this.isHorizontal = isHorizontal;
        Content = Add(content);
        TakesTouches = true;
    }

    public UiNode Content { get; }

    /// <summary>How far the content is pushed up or to the left; 0 shows its beginning.</summary>
    public float Offset
    {
        get;
        set
        {
            field = value;
            Content.Position = isHorizontal ? new(-value, 0) : new(0, -value);
        }
    }

    /// <summary>The offset that shows the content's end.</summary>
    public float MaxOffset => MathF.Max(0, isHorizontal ? Content.Size.X - Size.X : Content.Size.Y - Size.Y);

    /// <summary>Off, only code moves it.</summary>
    public bool TakesDrags { get; set; } = true;

    /// <summary>Off, it goes as far as anybody wants.</summary>
    public bool IsLimited { get; set; } = true;

    public void Stop() => speed = 0;

    /// <summary>The offset that shows a node in the content, in the middle if possible.</summary>
    public float OffsetOf(UiNode node)
    {
        var away = FromWindow(node.WindowCentre) - Size / 2;
        return Math.Clamp(Offset + (isHorizontal ? away.X : away.Y), 0, MaxOffset);
    }

    protected override float MeasureWidth() => Content.NaturalWidth;
    protected override float MeasureHeight(float width) => Content.NaturalHeight(isHorizontal ? Content.NaturalWidth : width);

    protected override void Arrange(Vector2 size)
    {
        if (isHorizontal) Place(Content, 0, 0, MathF.Max(Content.NaturalWidth, size.X), size.Y);
        else Place(Content, 0, 0, size.X, Content.NaturalHeight(size.X));
    }

    protected override void OnDisabled() => (speed, isDragged) = (0, false);

    protected override void OnUpdate()
    {
        var seconds = Tree!.Clock.UnscaledDeltaTime;
        if (isDragged)
        {
            speed *= MathF.Exp(-10 * seconds); // a finger that rests before it lets go does not throw
            return;
        }
        var beyond = IsLimited ? Offset - Math.Clamp(Offset, 0, MaxOffset) : 0;
        if (speed == 0 && beyond == 0) return;
        Offset += speed * seconds - beyond * MathF.Min(Pull * seconds, 1);
        speed *= MathF.Exp(-(beyond == 0 ? Friction : 4 * Friction) * seconds);
        if (MathF.Abs(speed) < 5) speed = 0;
        if (speed == 0 && MathF.Abs(beyond) < 0.5f) Offset -= beyond;
    }

    bool IDragTarget.TakesDrag(Vector2 direction) => TakesDrags && isHorizontal == MathF.Abs(direction.X) > MathF.Abs(direction.Y);

    void IDragTarget.DragStarted(Vector2 at) => (isDragged, speed, grip) = (true, 0, Along(at));

    void IDragTarget.Dragged(Vector2 to)
    {
        var way = grip - Along(to);
        grip = Along(to);
        // Beyond its end it follows reluctantly.
        if (IsLimited && (Offset < 0 && way < 0 || Offset > MaxOffset && way > 0)) way /= 2;
        Offset += way;
        var seconds = MathF.Max(Tree!.Clock.UnscaledDeltaTime, 0.001f);
        speed = float.Lerp(speed, way / seconds, 0.4f);
    }

    void IDragTarget.DragEnded() => isDragged = false;

    void IWheelTarget.TurnWheel(float notches)
    {
        if (TakesDrags && MaxOffset > 0) speed -= notches * WheelStep * Friction;
    }

    /// <summary>In units, so that the content stays under the finger at every window size.</summary>
    float Along(Vector2 window) => (isHorizontal ? window.X : window.Y) / Tree!.Scale;
}
