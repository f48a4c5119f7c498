/*
 * Slides a button in from the right and out again by tweens, with taps allowed only between a
 * finished SlideIn and the next SlideOut. Both go through Play, which keeps a single slide alive.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

public interface ISlidingBubbleView
{
    IButton Button { get; }
    void SlideIn();
    void SlideOut();
}

/// <summary>A bubble that slides in from the side and can only be tapped once it is there.</summary>
public sealed class SlidingBubbleView : BubbleView, ISlidingBubbleView
{
    const float SlideInDuration = 0.5f, SlideOutDuration = 0.3f;

    readonly UiNode bubbleParent;
    Tween? sliding;

    public SlidingBubbleView(ReactiveButton button) : base(button)
    {
        bubbleParent = button;
        Button.Interactable = false;
        IsVisible = false;
    }

    public void SlideIn()
    {
        // If it is still sliding out, it is active and turns back from where it stands.
        if (!Active)
        {
            IsVisible = true; // it has no size before
            bubbleParent.Position = new(bubbleParent.Size.X, 0);
        }
        Play(new Sequence().Append(bubbleParent.MoveXTo(0, SlideInDuration).Ease(Ease.OutBack)).Call(() => Button.Interactable = true));
    }

    public void SlideOut() =>
        Play(new Sequence().Call(() => Button.Interactable = false)
            .Append(bubbleParent.MoveXTo(bubbleParent.Size.X, SlideOutDuration).Ease(Ease.InQuad)).Call(() => IsVisible = false));

    void Play(Sequence slide)
    {
        // The old slide must go first, or two would move the same button.
        sliding?.Kill();
        sliding = slide.Unscaled().TieTo(this);
    }
}
