using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>All junkyards on one long way that leads upwards from the first one.</summary>
public sealed class StagesMapPanelView : PanelView
{
    const float BelowTheMiddle = 340; // where the first one may lie and still be the nearest to it
    const float AnimationStartDelay = 0.6f, CompletionAnimationDuration = 0.8f, AnimationEndDelay = 1; // seconds

    static readonly ParticleStyle Unlocked = new()
    {
        Burst = 70, Rate = 0, Roundness = 0.2f, Spin = 400, Size = (18, 34), Speed = (300, 1100), Gravity = new(0, 1100), Lifetime = (0.8f, 1.6f),
        Colors = [UiStyle.Gold, UiStyle.Mint, UiStyle.Bad, Rgba.White],
    };

    readonly ReactiveProperty<int> selectedStageIndex = new(0);
    readonly Column itemsContainer;
    readonly Scroll scroll;
    readonly Particles unlockParticle = new(Unlocked) { InLayout = false };

    public StagesMapPanelView(StagesConfig stagesConfig)
    {
        var stages = stagesConfig.Stages.Where(stage => stage.IsEnabled).Select(stage => stage.StageId).ToArray();
        DazidiroViews = [.. stages.Select((stage, i) => new StagesMapItemView(stage, i))];
        UnknownDazidiro = new(StageId.None, stages.Length);

        Background = Add(new AnimatedLitBackgroundComponent());
        itemsContainer = new() { Children = { DazidiroViews.Append(UnknownDazidiro).Reverse() } };
        scroll = Add(new Scroll(itemsContainer) { Anchor = Anchor.Fill });
        BackButton = PushButton.Close();
        BackButton.Anchor = Anchor.TopRight;
        BackButton.Margin = UiStyle.ScreenMargin;
        Add(BackButton);
        CloseButtons.Add(BackButton.KnownAs(ArrowLocation.FullScreenPanelBackButton));
        OpenTransition = PanelTransitions.FadeIn(this);
        CloseTransition = PanelTransitions.FadeOut(this);
    }

    /// <summary>In the order of the way: the junkyard at an index is the stage with that id.</summary>
    public IReadOnlyList<StagesMapItemView> DazidiroViews { get; }
    public StagesMapItemView UnknownDazidiro { get; }
    public AnimatedLitBackgroundComponent Background { get; }
    public PushButton BackButton { get; }

    /// <summary>The one that is nearest to the middle of the screen.</summary>
    public IReadOnlyReactiveProperty<int> SelectedStageIndex => selectedStageIndex;

    public void SetScrollRectToStage(int stageIndex)
    {
        scroll.Stop();
        scroll.Offset = MathF.Min(IndexToOffset(stageIndex), scroll.MaxOffset);
    }

    /// <summary>The offset that shows a junkyard in the middle. The first one lies at the bottom.</summary>
    public float IndexToOffset(int index) => (DazidiroViews.Count - index) * StagesMapItemView.ItemHeight;

    public void PrepareToAnimateCompletion(int indexFrom, int indexTo)
    {
        DazidiroViews[indexFrom].SetVisualState(StageState.Active);
        DazidiroViews[indexTo].SetVisualState(StageState.Locked);
        SetScrollRectToStage(indexFrom);
    }

    /// <summary>Walks to the next junkyard and opens its lock. Cancelled if the game ends on the way, as another savegame makes it.</summary>
    public async Task AnimateCompletion(int indexFrom, int indexTo)
    {
        var end = Lifetime.CreateCancellationTokenSource().Token;
        (scroll.TakesDrags, scroll.IsLimited, BackButton.Interactable) = (false, false, false);
        try
        {
            var (from, to) = (DazidiroViews[indexFrom], DazidiroViews[indexTo]);
            await Wait.Seconds(AnimationStartDelay, end);
            from.SetVisualState(StageState.Completed);
            await Wait.Seconds(CompletionAnimationDuration, end);

            var path = from.PathView.CreateTween();
            await Change.Run(scroll.Offset, IndexToOffset(indexTo), (float)path.TotalDuration, offset => scroll.Offset = offset)
                .Ease(Ease.InOutCubic).TieTo(this).Unscaled();

            end.ThrowIfCancellationRequested();
            PlayUnlockParticle(to.LockParent.Parent!);
            await to.Unlock();
            await Wait.Seconds(AnimationEndDelay, end);
        }
        finally
        {
            (scroll.TakesDrags, scroll.IsLimited, BackButton.Interactable) = (true, true, true);
        }
    }

    public void PlayUnlockParticle(UiNode parent)
    {
        unlockParticle.Anchor = Anchor.Centre;
        parent.Add(unlockParticle);
        unlockParticle.Play();
    }

    protected override void Arrange(Vector2 size)
    {
        // Room for the last one to stand in the middle. There is nothing to see below the first.
        var room = MathF.Max(0, (size.Y - StagesMapItemView.ItemHeight) / 2);
        itemsContainer.Padding = new(0, room, 0, MathF.Max(0, room - BelowTheMiddle));
        base.Arrange(size);
    }

    protected override void OnUpdate() =>
        selectedStageIndex.Value = DazidiroViews.Count - (int)MathF.Round(scroll.Offset / StagesMapItemView.ItemHeight);
}
