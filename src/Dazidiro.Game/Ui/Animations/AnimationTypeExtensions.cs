/*
 * Maps a kind of step to its class, to a new instance and to a name. Built-in kinds are listed in
 * the switch; other numbers go to CustomAnimationResolver, which reports an unknown one and gives
 * the dummy class. A new step is looked for among the custom kinds first, and only when that gives
 * null is the class created through its constructor without arguments.
 */
namespace Dazidiro.Ui;

public static class AnimationTypeExtensions
{
    /// <summary>The class of steps of this kind.</summary>
    public static Type GetAnimationTweenType(this AnimationType type) => type switch
    {
        AnimationType.Interval => typeof(IntervalAnimationTween),
        AnimationType.SceneReference => typeof(SceneReferenceAnimationTween),
        AnimationType.ResetAnimation => typeof(ResetAnimationTween),
        AnimationType.ToggleGameObject => typeof(ToggleGameObjectAnimationTween),
        AnimationType.PlayParticleEffect => typeof(PlayParticleEffectAnimationTween),
        AnimationType.InvokeCallback => typeof(InvokeCallbackAnimationTween),
        AnimationType.FadeGraphic => typeof(FadeGraphicAnimationTween),
        AnimationType.FadeCanvasGroup => typeof(FadeCanvasGroupAnimationTween),
        AnimationType.Rotate => typeof(RotateAnimationTween),
        AnimationType.PunchRotate => typeof(PunchRotateAnimationTween),
        AnimationType.Scale => typeof(ScaleAnimationTween),
        AnimationType.PunchScale => typeof(PunchScaleAnimationTween),
        AnimationType.MoveAnchorPosition => typeof(MoveAnchorPositionAnimationTween),
        _ => CustomAnimationResolver.GetCustomAnimationTweenType((int)type),
    };

    /// <summary>A new step of this kind, without targets.</summary>
    public static IAnimationTween GetAnimationTween(this AnimationType type) =>
        CustomAnimationResolver.GetCustomAnimationTween((int)type) ?? (IAnimationTween)Activator.CreateInstance(type.GetAnimationTweenType())!;

    /// <summary>
    /// Enum.GetName gives null for a number without a member, so a custom kind, such as 1000131 for
    /// the id 131, takes its display name from the resolver.
    /// </summary>
    public static string GetAnimationTypeName(this AnimationType type) =>
        Enum.GetName(type) ?? CustomAnimationResolver.GetCustomAnimationDisplayName((int)type);
}
