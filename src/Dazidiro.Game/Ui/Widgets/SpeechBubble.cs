using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>What somebody says. A corner of it points at him.</summary>
public sealed class SpeechBubble : Row
{
    const float Tail = 66;

    /// <param name="text">Its width is that of the bubble.</param>
    /// <param name="side">Where he is: <see cref="Anchor.Left"/> or below, at <see cref="Anchor.BottomRight"/>. Null if he can be seen behind it.</param>
    /// <param name="colour">White, if he is calm.</param>
    public SpeechBubble(Label text, Anchor? side = null, FourCornerColor? colour = null)
    {
        (Padding, Radius, Gradient, Shadow) = (new(36, 22), 44, colour ?? UiStyle.Panel, UiStyle.CardShadow);
        text.Grow = 1;
        if (side is { } at)
            Add(new Box(Gradient.At(0, at == Anchor.Left ? 0.5f : 1), 8)
            {
                InLayout = false, Anchor = at, Size = new(Tail), Rotation = new(0, 0, 45), TakesTouches = false,
                Position = at == Anchor.Left ? new(-Tail * 0.38f, 0) : new(-40, Tail * 0.3f),
            });
        Add(text);
    }
}
