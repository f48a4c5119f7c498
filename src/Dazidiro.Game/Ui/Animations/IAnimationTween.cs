using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>One step of an animation: makes its tween anew for each playing, and can put its target back.</summary>
public interface IAnimationTween
{
    Tween CreateAnimation();

    /// <summary>Puts the target into the state in which the step begins.</summary>
    void ResetAnimation();

    /// <summary>The same settings in a new step; targets are shared.</summary>
    IAnimationTween Copy();
}

/// <summary>A kind of step that the game adds. It needs a constructor without arguments.</summary>
public interface ICustomAnimationTween : IAnimationTween
{
    int Id { get; }
    string DisplayName { get; }
}
