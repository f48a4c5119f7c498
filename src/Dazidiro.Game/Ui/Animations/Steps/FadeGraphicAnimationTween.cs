using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Fades a box, picture or text; what is in it stays.</summary>
public sealed class FadeGraphicAnimationTween : AbstractAnimationTween<FadeAnimationConfig>
{
    public Graphic Target { get; set; } = null!;

    public override void ResetAnimation() => Fade(Used.StartAlpha);

    protected override Tween Create() => Change.Run(Used.StartAlpha, Used.EndAlpha, Used.Duration, Fade);

    void Fade(float alpha) => Target.Tint = Target.Tint with { A = alpha };
}
