using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>A number that runs to its next value, whatever the game's time does.</summary>
public sealed class AnimatedValueView(TextStyle style) : Label("", style)
{
    const float PunchScaleFactor = 0.25f, PunchSeconds = 0.4f;
    const int PunchVibration = 1;

    float animationSeconds = 0.5f;
    double previousValue;
    Tween? bounceTween, valueTween;

    /// <summary>It hops when the next value is higher.</summary>
    public bool BouncesOnIncrease { get; init; }

    public void SetAnimationSeconds(float time) => animationSeconds = time;

    /// <summary>From what it shows now, also on the way to another value.</summary>
    public void DoValueAnimation(double value, Func<double, string> textGetter)
    {
        if (BouncesOnIncrease && value > previousValue) (bounceTween ??= SetupBounceTween()).Restart();
        valueTween?.Kill();
        valueTween = Change.Run(previousValue, value, animationSeconds, amount => SetText(amount, textGetter)).Unscaled().TieTo(this);
    }

    /// <summary>At once.</summary>
    public void SetText(double amount, Func<double, string> textGetter)
    {
        previousValue = amount;
        Text = textGetter(amount);
    }

    Tween SetupBounceTween() => this.PunchScale(PunchScaleFactor, PunchSeconds, PunchVibration);
}
