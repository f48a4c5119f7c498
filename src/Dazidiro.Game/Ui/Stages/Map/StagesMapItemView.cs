/*
 * Builds one stop of the map and shows it in one of four states. The constructor lays out the
 * path, picture, lock, name plate and button, and sorts the changing parts into groups for
 * completed, locked and active. SetVisualState is the one place that switches these groups, the
 * button and the tint together. Unlock plays the opening of the lock and then ends in
 * SetVisualState, so that the item is left in the same state as if it had been set directly.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>A junkyard on the map: its picture, its name, and a sign that says how far it is.</summary>
public sealed class StagesMapItemView : UiNode
{
    /// <summary>
    /// The panel turns scroll offsets into indices and back with this height, so every item must be
    /// exactly this high.
    /// </summary>
    public const float ItemHeight = 760;

    const float UndefinedScale = 0.55f; // what is there is no land yet

    /// <summary>
    /// Measured from the top of the item: the picture reaches from 40 to 600 and the name plate
    /// begins at 560, so the plate covers the lowest 40 of the picture. Sway is how far an item
    /// stands to the left or right of the middle.
    /// </summary>
    const float PictureSize = 560, PictureTop = 40, NameTop = PictureTop + PictureSize - 40, NameHeight = 92, Sway = 130;
    const float DimColorTransitionDuration = 0.5f, LockShakeRotation = 20, LockShakeDuration = 0.3f, LockShackleAnimDuration = 0.2f,
        LockOutroScaleDelay = 0.3f, LockOutroScaleDuration = 0.3f;

    static readonly Vector2 OpenShackle = new(0, -46);
    static readonly Rgba
        DazidiroImageUnlockedColor = Rgba.White, DazidiroImageLockedColor = Rgba.Of(0x6F7C9E), DazidiroImageUndefinedColor = Rgba.Of(0xB4C0E6, 0.85f);

    /// <summary>
    /// Kept in a field, unlike the other parts of the lock, because Unlock moves it alone.
    /// </summary>
    readonly Box lockShackle = new(Rgba.Clear, 44) { Anchor = Anchor.Top, Size = new(88, 110), Outline = Rgba.Of(0xE3E9F7), OutlineWidth = 18,
        TakesTouches = false };
    /// <summary>
    /// What is seen only in one state. Undefined has no group, so all three are hidden then.
    /// </summary>
    readonly UiNode[] completedObjects, lockedObjects, activeObjects;

    /// <param name="stageId">None for a place that nobody knows yet.</param>
    /// <param name="index">From the beginning of the way, which winds from side to side.</param>
    public StagesMapItemView(StageId stageId, int index)
    {
        StageId = stageId;
        Name = stageId.ToString();
        Height = ItemHeight;

        // At index 0 the side is -130, and the path runs from (-130, 80) to (130, -78). Its end is
        // negative because the next item lies above this one: 560 + 92 + 30 - 760.
        var side = SideOf(index);
        // The way to the next one, whose name stands above this picture. Nothing is known of the way beyond the last one.
        PathView = Add(new StagesMapItemPathView(new(side, PictureTop + 40),
            new(SideOf(index + 1), NameTop + NameHeight + 30 - ItemHeight)) { Anchor = Anchor.Top, Active = stageId != StageId.None });
        var place = Add(new UiNode { Anchor = Anchor.Top, Position = new(side, 0), Size = new(PictureSize, ItemHeight) });
        var rays = place.Add(new UiNode { Anchor = Anchor.Top, Margin = new(0, PictureTop), Size = new(PictureSize),
            Children = { new RaysImage(PictureSize * 0.62f) } });
        DazidiroImage = place.Add(new Picture(null, PictureSize) { Anchor = Anchor.Top, Margin = new(0, PictureTop), Origin = new(0.5f, 0.8f) });

        LockParent = place.Add(new UiNode
        {
            Anchor = Anchor.Top,
            Margin = new(0, PictureTop + PictureSize * 0.32f),
            Size = new(140, 170),
            Children =
            {
                lockShackle,
                new Box(UiStyle.Amber, 28) { Anchor = Anchor.Bottom, Size = new(140, 108), Shadow = UiStyle.CardShadow, TakesTouches = false },
                new Box(Rgba.Of(0x7A4A10), 15) { Anchor = Anchor.Bottom, Margin = new(0, 40), Size = new(30), TakesTouches = false },
            },
        });

        var plate = place.Add(new UiNode { Anchor = Anchor.Top, Margin = new(0, NameTop), Height = NameHeight });
        var here = new Box(UiStyle.Green, NameHeight / 2) { Anchor = Anchor.Fill, TakesTouches = false, InLayout = false };
        var check = new Box(UiStyle.Green, 32) { Size = new(64), TakesTouches = false,
            Children = { new Picture(PictureKeys.Check, 44) { Anchor = Anchor.Centre } } };
        plate.Children.Add([new Box(UiStyle.Night, NameHeight / 2) { Anchor = Anchor.Fill, Shadow = UiStyle.CardShadow, TakesTouches = false }, here,
            new Row { Height = NameHeight, MinWidth = 320, Padding = new(44, 0), Spacing = 18, Justify = Align.Centre, Children = { check, DazidiroName } }]);

        // Covers the picture and the name plate, from 40 down to 652, which makes it 612 high.
        Button = place.Add(new ReactiveButton(Rgba.Clear) { Name = "Dazidiro", Anchor = Anchor.Top, Margin = new(0, PictureTop),
            Size = new(PictureSize, NameTop + NameHeight - PictureTop) });
        (completedObjects, lockedObjects, activeObjects) = ([check], [LockParent], [rays, here]);
    }

    public StageId StageId { get; }
    public Label DazidiroName { get; } = new("", UiStyle.Heading) { Align = Align.Centre };
    public Picture DazidiroImage { get; }

    /// <summary>Can only be pressed while the junkyard is locked, to hear why.</summary>
    public ReactiveButton Button { get; }

    /// <summary>To the next one.</summary>
    public StagesMapItemPathView PathView { get; }

    public UiNode LockParent { get; }

    /// <summary>
    /// Sets everything that depends on the state, so it can be called in any order and more than
    /// once. A state without a colour throws, but only after the groups and the scale have been
    /// changed.
    /// </summary>
    public void SetVisualState(StageState state)
    {
        // The assignment within the argument also lights or dulls the stones of the path to the
        // next item.
        Show(completedObjects, PathView.IsGone = state == StageState.Completed);
        Show(lockedObjects, state == StageState.Locked);
        Show(activeObjects, state == StageState.Active);
        Button.Active = state == StageState.Locked;
        DazidiroImage.Scale = new(state == StageState.Undefined ? UndefinedScale : 1);
        DazidiroImage.Tint = state switch
        {
            StageState.Completed or StageState.Active => DazidiroImageUnlockedColor,
            StageState.Locked => DazidiroImageLockedColor,
            StageState.Undefined => DazidiroImageUndefinedColor,
            _ => throw new ArgumentOutOfRangeException(nameof(state), state, $"Dazidiro color for state {state} is not defined!"),
        };
    }

    /// <summary>The lock shakes, springs open and is gone.</summary>
    public async Task Unlock()
    {
        // The tint takes 0.5 seconds and the shaking the first 0.3 of them; the shackle springs up
        // from 0.3 to 0.5. With the wait and the shrinking that follow, the lock is gone after
        // about 1.1 seconds.
        await new Sequence()
            .Append(DazidiroImage.TintTo(DazidiroImageUnlockedColor, DimColorTransitionDuration))
            .Join(LockParent.PunchRotation(new(0, 0, LockShakeRotation), LockShakeDuration))
            .Insert(LockShakeDuration, lockShackle.MoveTo(OpenShackle, LockShackleAnimDuration).Ease(Ease.OutBounce))
            .Unscaled().TieTo(this);
        await Wait.Seconds(LockOutroScaleDelay);
        await LockParent.ScaleTo(0, LockOutroScaleDuration).Ease(Ease.InBack);
        // Must come last: it hides the lock and takes the button away, which would cut the
        // animation short if it were done earlier.
        SetVisualState(StageState.Active);
    }

    static float SideOf(int index) => index.IsEven() ? -Sway : Sway;

    static void Show(UiNode[] objects, bool visible)
    {
        foreach (var one in objects) one.Active = visible;
    }
}
