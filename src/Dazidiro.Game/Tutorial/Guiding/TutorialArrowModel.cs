using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;

namespace Dazidiro.Tutorial;

/// <summary>What the hand points at. As long as it does, the player can tap.</summary>
public interface ITutorialArrowModel
{
    /// <summary>Null while it is away.</summary>
    IReadOnlyReactiveProperty<TutorialArrowDto?> Target { get; }

    /// <summary>By which the player comes to what the hand points at, that itself on top.</summary>
    IReadOnlyReactiveStack<TutorialWaymark> Way { get; }

    void ShowAt(UiNode target, TutorialArrowAnimation animation = TutorialArrowAnimation.Click);
    void ShowAt(Vector3 place);

    /// <summary>Waits for something on the screen, then points at it.</summary>
    /// <param name="id">Which one of several; any if not given.</param>
    /// <param name="animation">What he shall do there.</param>
    Task PointAt(Enum location, int? id, CancellationToken token, TutorialArrowAnimation animation = TutorialArrowAnimation.Click);

    void HideArrows();

    /// <summary>Whoever has closed a panel too early is shown the way back, by what was pointed at before.</summary>
    void LookAgain();

    /// <summary>What comes next is reached by this, also if the player is there before the hand.</summary>
    void AddToWay(UiNode target, TutorialArrowAnimation animation = TutorialArrowAnimation.Click);

    /// <summary>What was pointed at so far is no way to anything that comes.</summary>
    void ForgetWay();
}

/// <param name="Find">Null while it is not on the screen.</param>
public sealed record TutorialWaymark(Func<UiNode?> Find, TutorialArrowAnimation Animation);

/// <param name="Anchor">Where the fingertip lies.</param>
/// <param name="Target">What is meant; null for a place in the world.</param>
/// <param name="Animation">What the hand does there.</param>
public sealed record TutorialArrowDto(ScreenAnchor Anchor, UiNode? Target, TutorialArrowAnimation Animation)
{
    static readonly List<UiHit> Hits = [];

    /// <summary>False while the player has opened something over it, where a tap would do something else.</summary>
    public bool IsReachableIn(UiTree tree)
    {
        if (Target is { IsLive: false } || !Anchor.IsThere) return false;
        tree.HitsAt(Anchor.In(tree), Hits);
        // A hint that lies there is about to make way, and signs in the yard pass each other.
        Hits.RemoveAll(hit => hit.Layer is UiLayer.Tutorial or <= UiLayer.World);
        if (Hits.Count == 0) return true;
        var above = Hits[0].Node;
        return Target is { } node && (node.IsAround(above) || above.GetAbove<IPressTarget>() == node.GetAbove<IPressTarget>());
    }
}

public sealed class TutorialArrowModel(ITutorialArrowResolver anchors, ITutorialInputBlockingModel inputBlocking, IDisposer disposer) : ITutorialArrowModel
{
    readonly ReactiveProperty<TutorialArrowDto?> target = new ReactiveProperty<TutorialArrowDto?>(null).AddTo(disposer);
    readonly ReactiveStack<TutorialWaymark> way = new();

    public IReadOnlyReactiveProperty<TutorialArrowDto?> Target => target;
    public IReadOnlyReactiveStack<TutorialWaymark> Way => way;

    public void ShowAt(UiNode target, TutorialArrowAnimation animation)
    {
        AddToWay(target, animation);
        Show(target, animation);
    }

    public void ShowAt(Vector3 place) => Show(new(ScreenAnchor.Of(place), null, TutorialArrowAnimation.Click));

    public async Task PointAt(Enum location, int? id, CancellationToken token, TutorialArrowAnimation animation)
    {
        var found = await anchors.WaitForAnchor(location, id, token);
        way.Push(new(() => anchors.GetAnchor(location, id), animation));
        Show(found, animation);
    }

    public void HideArrows()
    {
        inputBlocking.ToggleInputBlocking(true);
        target.Value = null;
    }

    public void LookAgain()
    {
        if (target.Value?.Target is not { } current) return;
        foreach (var (find, animation) in way)
        {
            if (find() is not { IsLive: true } next) continue;
            if (next != current) Show(next, animation);
            return;
        }
    }

    public void AddToWay(UiNode target, TutorialArrowAnimation animation) => way.Push(new(() => target, animation));

    public void ForgetWay()
    {
        while (way.Count > 0) way.Pop();
    }

    void Show(UiNode node, TutorialArrowAnimation animation) => Show(new(ScreenAnchor.Of(node), node, animation));

    void Show(TutorialArrowDto shown)
    {
        inputBlocking.ToggleInputBlocking(false);
        target.Value = shown;
    }
}
