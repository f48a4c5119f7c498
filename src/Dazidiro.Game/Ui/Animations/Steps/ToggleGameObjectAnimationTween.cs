using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Switches a node on or off; until then it is the other way round.</summary>
public sealed class ToggleGameObjectAnimationTween : IAnimationTween
{
    public UiNode Target { get; set; } = null!;
    public bool FinalState { get; init; }

    public Tween CreateAnimation() => new Sequence().Call(() => Target.Active = FinalState);
    public void ResetAnimation() => Target.Active = !FinalState;
    public IAnimationTween Copy() => (IAnimationTween)MemberwiseClone();
}
