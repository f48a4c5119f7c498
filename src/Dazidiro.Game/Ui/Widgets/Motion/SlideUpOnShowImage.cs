using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>A place in which a picture slides up when it is shown, and down again.</summary>
/// <param name="targetContainer">What moves.</param>
/// <param name="targetImages">Where the picture shows.</param>
/// <param name="hiddenY">Position of the container when there is nothing to see.</param>
/// <param name="shownY">And when there is.</param>
public sealed class SlideUpOnShowImage(UiNode targetContainer, IReadOnlyList<Picture> targetImages, float hiddenY, float shownY = 0)
{
    const float AnimationDuration = 0.2f;

    Tween? animationSequence;

    public void Show(string sprite)
    {
        SetSprite(sprite);
        Play(new Sequence().Append(targetContainer.MoveYTo(shownY, AnimationDuration)));
    }

    /// <param name="animate">False hides it at once.</param>
    /// <param name="hideCallback">When it is hidden; not if it is shown again before.</param>
    public void Hide(bool animate, Action? hideCallback = null)
    {
        if (animate)
        {
            Play(new Sequence().Append(targetContainer.MoveYTo(hiddenY, AnimationDuration)).Call(End));
            return;
        }
        animationSequence?.Kill();
        targetContainer.Position = targetContainer.Position.WithY(hiddenY);
        End();

        void End()
        {
            SetSprite(null);
            hideCallback?.Invoke();
        }
    }

    void Play(Sequence sequence)
    {
        animationSequence?.Kill();
        animationSequence = sequence.Unscaled().TieTo(targetContainer);
    }

    void SetSprite(string? sprite)
    {
        foreach (var image in targetImages) image.Key = sprite;
    }
}
