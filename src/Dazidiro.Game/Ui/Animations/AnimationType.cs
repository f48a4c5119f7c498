namespace Dazidiro.Ui;

/// <summary>The built-in kinds of animation steps. Others have numbers of their own, see <see cref="CustomAnimationResolver"/>.</summary>
public enum AnimationType
{
    Interval = 0,
    SceneReference = 10,
    ResetAnimation = 11,
    ToggleGameObject = 20,
    PlayParticleEffect = 30,
    InvokeCallback = 40,
    FadeGraphic = 100,
    FadeCanvasGroup = 101,
    Rotate = 110,
    PunchRotate = 111,
    Scale = 120,
    PunchScale = 121,
    MoveAnchorPosition = 130,
}

public enum AnimationCombinationType
{
    /// <summary>After everything before it.</summary>
    Append = 0,

    /// <summary>Together with the step before it.</summary>
    JoinPrevious = 1,
}
