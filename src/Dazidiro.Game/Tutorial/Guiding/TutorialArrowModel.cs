using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;

namespace Dazidiro.Tutorial;

/// <summary>What the hand points at. As long as it does, the player can tap.</summary>
public interface ITutorialArrowModel
{
    /// <summary>Null while it is away.</summary>
    IReadOnlyReactiveProperty<TutorialArrowDto?> Target { get; }

    void ShowAt(UiNode target, TutorialArrowAnimation animation = TutorialArrowAnimation.Click);
    void ShowAt(Vector3 place);

    /// <summary>Waits for something on the screen, then points at it.</summary>
    /// <param name="id">Which one of several; any if not given.</param>
    /// <param name="animation">What he shall do there.</param>
    Task PointAt(Enum location, int? id, CancellationToken token, TutorialArrowAnimation animation = TutorialArrowAnimation.Click);

    void HideArrows();
}

/// <param name="Anchor">Where the fingertip lies.</param>
/// <param name="Target">What is meant; null for a place in the world.</param>
/// <param name="Animation">What the hand does there.</param>
public sealed record TutorialArrowDto(ScreenAnchor Anchor, UiNode? Target, TutorialArrowAnimation Animation);

public sealed class TutorialArrowModel(TutorialAnchors anchors, ITutorialInputBlockingModel inputBlocking, IDisposer disposer) : ITutorialArrowModel
{
    readonly ReactiveProperty<TutorialArrowDto?> target = new ReactiveProperty<TutorialArrowDto?>(null).AddTo(disposer);

    public IReadOnlyReactiveProperty<TutorialArrowDto?> Target => target;

    public void ShowAt(UiNode target, TutorialArrowAnimation animation) => Show(new(ScreenAnchor.Of(target), target, animation));
    public void ShowAt(Vector3 place) => Show(new(ScreenAnchor.Of(place), null, TutorialArrowAnimation.Click));

    public async Task PointAt(Enum location, int? id, CancellationToken token, TutorialArrowAnimation animation) =>
        ShowAt(await anchors.Find(location, id, token), animation);

    public void HideArrows()
    {
        inputBlocking.ToggleInputBlocking(true);
        target.Value = null;
    }

    void Show(TutorialArrowDto shown)
    {
        inputBlocking.ToggleInputBlocking(false);
        target.Value = shown;
    }
}
