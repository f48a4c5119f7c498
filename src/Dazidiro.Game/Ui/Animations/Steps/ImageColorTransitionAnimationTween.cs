/*
 * Runs a graphic's tint from one colour to another. Colours and duration come from Values even
 * when a Config is set, while CreateAnimation in the base class picks the curve or ease through
 * Used.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Changes the tint of a box or picture. A shared configuration only gives its ease.</summary>
public sealed class ImageColorTransitionAnimationTween : AbstractAnimationTween<ColorTransitionAnimationConfig>, ICustomAnimationTween
{
    public int Id => CustomAnimationTweenIds.ImageColorTransitionAnimationId;
    public string DisplayName => "Color Transition";

    public Graphic Target { get; set; } = null!;

    public override void ResetAnimation() => Target.Tint = Values.From;

    public override IAnimationTween Copy() => new ImageColorTransitionAnimationTween { Values = Values };

    /// <summary>
    /// The values are read when the tween is made, so replacing Values later counts only for the
    /// next playing.
    /// </summary>
    protected override Tween Create() => Change.Run(Values.From, Values.To, Values.Duration, color => Target.Tint = color);
}

/// <summary>
/// Unless both colours are set, at least one end of the change is white.
/// </summary>
public sealed record ColorTransitionAnimationConfig : AbstractAnimationConfig
{
    public Rgba From { get; init; } = Rgba.White;
    public Rgba To { get; init; } = Rgba.White;
}
