using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Slides the handle of a switch to its side and shows the icon of its state.</summary>
public sealed class ToggleAnimationComponentView : UiBehaviour
{
    Tween? tween;

    public ReactiveToggle Toggle { get; init; } = null!;
    public UiNode AnimationTarget { get; init; } = null!;
    public Vector2 OnPosition { get; init; }
    public Vector2 OffPosition { get; init; }
    public float SlideDuration { get; init; } = 0.18f;

    /// <summary>Each shows in its state only.</summary>
    public UiNode? OnIcon { get; init; }
    public UiNode? OffIcon { get; init; }

    public Box? SliderImage { get; init; }
    public FourCornerColor OnImageColor { get; init; }
    public FourCornerColor OffImageColor { get; init; }

    /// <summary>Moves the handle; the icons stay as they are.</summary>
    public void PlayToggleTween(bool isOn)
    {
        tween?.Kill();
        AnimationTarget.Position = isOn ? OffPosition : OnPosition;
        tween = new Sequence()
            .Append(AnimationTarget.MoveTo(isOn ? OnPosition : OffPosition, SlideDuration).Ease(Ease.InOutCubic))
            .Call(() => Paint(isOn))
            .Unscaled()
            .TieTo(this);
    }

    protected override void OnCreated()
    {
        // It stands where it is when it is first seen, and slides from then on.
        Show(Toggle.IsOn);
        AnimationTarget.Position = Toggle.IsOn ? OnPosition : OffPosition;
        Paint(Toggle.IsOn);
        Toggle.Changed += isOn =>
        {
            Show(isOn);
            PlayToggleTween(isOn);
        };
    }

    void Show(bool isOn)
    {
        if (OnIcon is not null) OnIcon.Active = isOn;
        if (OffIcon is not null) OffIcon.Active = !isOn;
    }

    void Paint(bool isOn)
    {
        if (SliderImage is not null) SliderImage.Gradient = isOn ? OnImageColor : OffImageColor;
    }
}
