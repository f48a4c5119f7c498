/*
 * Draws the stages of opening a box: closed and hopping, one prize after the other rising out of
 * it, and the summary. Each stage starts with Prepare, which stops the last reveal, empties room
 * and lays a new background, so content has to be added after that call. Buttons and badge stand
 * beside room, outlast the stages and are only switched on or off. ShowClosed has to come first
 * for each box, because it stores the id and name that later stages read.
 */
using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using static Dazidiro.Ui.AnimationCombinationType;

namespace Dazidiro.Ui;

/// <summary>A box of prizes: it stands there closed, gives one thing after the other, and shows all of them at the end.</summary>
public sealed class ToolboxFeedbackPanelView : PanelView
{
    /// <summary>
    /// The last two tell how far the stage hangs over the lower edge: of 1500, the closed box keeps
    /// 1490 in view and the open one 940, which makes room for the prize.
    /// </summary>
    const float StageSize = 1500, ClosedBelow = 10, OpenBelow = 560;
    /// <summary>
    /// The hops rise by 18 from 50 to 68, 86, 104, 122 and 140; the next would be 158 and is held
    /// at 150, as are all after it.
    /// </summary>
    const float SecondsBetweenHops = 0.9f, FirstHop = 50, MoreWithEach = 18, HighestHop = 150;
    const float CrouchSeconds = 0.1f, RiseSeconds = 0.45f, SilenceSeconds = 0.5f;

    static readonly StageColors Dark = new(FourCornerColor.Of(0x33518F, 0x18244A), Rgba.Of(0xCFE4FF, 0.1f), Rgba.Of(0x86B4F2, 0.55f), Rgba.Of(0x6E8FCB),
        Rgba.Of(0x4A66A6));

    readonly UiNode room = new() { Anchor = Anchor.Fill };
    readonly Box insideBadge = new(UiStyle.Red, 52)
    {
        Anchor = Anchor.Centre, Size = new(104), Shadow = UiStyle.PillShadow, Outline = Rgba.White, OutlineWidth = 7, TakesTouches = false,
    };

    readonly Label inside = new("", UiStyle.Bright(60)) { Name = "Inside", Anchor = Anchor.Fill, Align = Align.Centre };
    /// <summary>
    /// Null until the first prize comes. Afterwards it keeps the latest animation, even when its
    /// node has already left the room.
    /// </summary>
    ITweenAnimationView? reveal;
    int box;
    string name = "";

    public ToolboxFeedbackPanelView()
    {
        insideBadge.Add(inside);
        CloseButton.Face.SetText(() => LocalizationService.Localize("Label.Claim"));
        // Later children lie above earlier ones. The box button covers the room and catches taps
        // on the prizes, while skip and close lie above it and get their own. The badge lies above
        // it too, but lets taps through.
        Children.Add([room, ToolboxButton, insideBadge, SkipButton, CloseButton]);
        CloseButtons.Add(CloseButton);
        OpenTransition = PanelTransitions.FadeIn(this);
        CloseTransition = PanelTransitions.FadeOut(this);
    }

    /// <summary>The whole screen: each tap takes the next thing out.</summary>
    public ReactiveButton ToolboxButton { get; } = new(Rgba.Clear) { Name = "Box", Anchor = Anchor.Fill };
    public PushButton SkipButton { get; } = new("", ButtonStyle.Gray, PictureKeys.Next)
    {
        Name = "Skip", Anchor = Anchor.TopRight, Margin = UiStyle.ScreenMargin, Size = new(110, UiStyle.TouchTarget),
    };

    public PushButton CloseButton { get; } = new("")
    {
        Name = "Close", Anchor = Anchor.Bottom, Margin = new(0, 0, 0, 160), Size = new(460, 132), Face = { TextStyle = new(56) },
    };

    /// <summary>A tap now only hurries what is on its way.</summary>
    public bool IsMoving => reveal is { IsPlaying: true };

    /// <summary>
    /// Does nothing before the first prize, when there is no animation yet.
    /// </summary>
    public void Hurry() => reveal?.SkipAnimation();

    /// <summary>It cannot wait, and jumps: a little higher each time. Its shadow stays below.</summary>
    public void ShowClosed(int id, string boxName, int count)
    {
        (box, name) = (id, boxName);
        Prepare(Dark, light: 0, count, badgeAt: 270, isSummary: false);
        var stage = room.Add(Stage(Dark, ClosedBelow));
        stage.Add(new Picture(PictureKeys.StageDisc(0), StageSize));
        // Kept apart from the picture of the box, so that it can stay on the ground and shrink
        // while the box is in the air.
        var shadow = stage.Add(new Box(Rgba.Clear, 60) { Anchor = Anchor.Centre, Size = new(440, 120), Position = new(0, 355),
            Shadow = new(70, Rgba.Of(0x5A6C96, 0.75f)), TakesTouches = false });
        // The pivot for squash and tilt lies at 0.74 of 1500, which is 1110 from the top. The
        // shadow's centre is at 750 + 355 = 1105, so the box bends about the point where it
        // touches the ground.
        var picture = stage.Add(new Picture(PictureKeys.BoxAlone(id), StageSize) { Origin = new(0.5f, 0.74f) });
        room.Add(new Label(name, UiStyle.Bright(100) with { Color = UiStyle.Gold }) { Anchor = Anchor.FillTop, Margin = new(60, 250, 60, 0),
            Align = Align.Centre });
        room.Add(new Label(LocalizationService.Localize("Panel.Rewards.Continue"), UiStyle.Bright(42)) { Anchor = Anchor.FillBottom,
            Margin = new(0, 0, 0, 72), Align = Align.Centre });
        Hop(picture, shadow, FirstHop);
    }

    /// <summary>A card flies out, and the room takes its colour.</summary>
    /// <param name="about">Below it: what he is good for.</param>
    /// <param name="count">Of things that are still inside.</param>
    /// <param name="isFirst">The box opens for it.</param>
    public void ShowCard(CardFace card, UiNode about, int count, bool isFirst)
    {
        var big = new UiNode
        {
            Anchor = Anchor.Top, Margin = new(0, 240, 0, 0), Size = ManagerItemCardView.DesignSize * 2.15f,
            Children = { new ToolboxHighlightComponentView(), new ManagerItemCardView(card) { Anchor = Anchor.Fill } },
        };
        // Decides on the extra shine here, and in Reveal on the dark pause, the sound and the
        // sparks. ShowItem passes false whatever the rarity, so this is for cards alone.
        var isLegendary = card.Rarity is Rarity.Legendary;
        if (isLegendary) big.Add(new ShinyEffectAnimationView(86) { Looping = true, LoopingInterval = 0.6f });
        Reveal(big, about, StageColors.Of(card.Rarity), count, isFirst, isLegendary);
    }

    /// <summary>The same with anything else.</summary>
    public void ShowItem(GameItemView item, Rarity rarity, UiNode about, int count, bool isFirst)
    {
        // The tile comes from outside with its own placing; this stretches it over the square of
        // 480.
        item.Anchor = Anchor.Fill;
        var big = new UiNode { Anchor = Anchor.Top, Margin = new(0, 440, 0, 0), Size = new(480), Children = { item } };
        Reveal(big, about, StageColors.Of(rarity), count, isFirst, isLegendary: false);
    }

    /// <param name="cards">That were in it.</param>
    /// <param name="items">All the rest.</param>
    /// <param name="isMoreToCome">The way on is where it was, so that taps on one place lead through any number of boxes.</param>
    public void ShowSummary(IReadOnlyList<CardFace> cards, IReadOnlyList<GameItemView> items, bool isMoreToCome)
    {
        Prepare(Dark, light: 0, count: 0, badgeAt: 0, isSummary: true);
        // Has to follow Prepare, which switches the skip button off for a summary.
        SkipButton.Active = isMoreToCome;
        room.Add(new ToolboxRewardOverviewView(name, cards, items)).Fall();
    }

    /// <summary>Nothing goes on behind the scenes.</summary>
    public void Clear()
    {
        // Stopped before its node is removed: it is linked with CompleteOnDisable, and taking it
        // away while it plays could run it to its end, sound included.
        reveal?.StopAnimation();
        room.Children.Clear();
    }

    /// <summary>
    /// Builds the open box and plays one prize out of it. The order of adding is the order of
    /// drawing: stage, light, sparks, prize, text, and over them all the night. The prize starts
    /// 900 below its place, at a fifth of its size, and turns once on its way up.
    /// </summary>
    void Reveal(UiNode prize, UiNode about, StageColors colors, int count, bool isFirst, bool isLegendary)
    {
        Prepare(colors, light: -120, count, badgeAt: 760, isSummary: false);
        var stage = room.Add(Stage(colors, OpenBelow));
        var lid = stage.Add(new Picture(PictureKeys.BoxOnStage(box, isOpen: true), StageSize) { Origin = new(0.5f, 0.74f) });
        room.Add(new Box(Rgba.Clear, 90) { Anchor = Anchor.Bottom, Size = new(180, 420), Margin = new(0, 0, 0, 300),
            Shadow = new(190, Rgba.Of(0xFFFBE0, 0.9f)), TakesTouches = false }); // light out of the box, up to the card
        // Made for each prize, but started only by the callback below, and only for a legendary
        // card.
        var sparks = room.Add(new Particles(Confetti.Style with { Burst = 60, Rate = 34, Duration = 0, Speed = (200, 900), Direction = -90, Spread = 130,
            Gravity = new(0, 500) }) { Anchor = Anchor.Bottom, Size = new(420, 20), Margin = new(0, 0, 0, 420) });
        room.Add(prize);
        room.Add(new Row { Anchor = Anchor.FillTop, Margin = new(40, 1138, 40, 0), Justify = Align.Centre, Children = { about } });

        // Before a legendary one the room stays dark for a moment, and quiet.
        var night = room.Add(new Box(Rgba.Of(0x0B1430)) { Anchor = Anchor.Fill, TakesTouches = false, Active = isLegendary });
        // Comes first in the reveal and so holds back the rest: 0.5 s of full darkness and 0.12 s
        // of fading make 0.62 s before the lid moves. For other prizes the night is inactive and
        // this is not enabled.
        var silence = night.Add(new TweenAnimationView
        {
            Enabled = isLegendary,
            TweenData =
            {
                new IntervalAnimationTween { Duration = SilenceSeconds },
                new FadeGraphicAnimationTween { Target = night, Values = new() { StartAlpha = 1, EndAlpha = 0, Duration = 0.12f } },
            },
        });
        // The entries run one after the other, except those with JoinPrevious: move, scale and
        // turn share the same 0.45 s. The text fades in only when the prize has arrived.
        reveal = room.Add(new TweenAnimationView
        {
            LinkBehaviour = LinkBehaviour.CompleteOnDisable,
            TweenData =
            {
                new SceneReferenceAnimationTween { SceneReference = silence },
                new ScaleXYZAnimationTween { Target = lid,
                    Values = new() { StartScale = new(1.06f, 0.9f), Duration = CrouchSeconds, Ease = Ease.OutBack } },
                new InvokeCallbackAnimationTween
                {
                    AnimationEvent = () =>
                    {
                        // Legendary is asked first, so a legendary card that is also the first out
                        // of the box gets its own sound and not that of the opening chest.
                        SoundEffectService.Play(isLegendary ? SoundEffectId.LegendaryCard : isFirst ? SoundEffectId.ChestOpen : SoundEffectId.CardLevelUp);
                        if (isLegendary) sparks.Play();
                    },
                },
                new MoveAnchorPositionAnimationTween { Target = prize, StartPosition = new() { Position = new(0, 900) }, EndPosition = new(),
                    Values = new() { Duration = RiseSeconds, Ease = Ease.OutBack } },
                { JoinPrevious, new ScaleAnimationTween { Target = prize,
                    Values = new() { StartScale = 0.2f, Duration = RiseSeconds, Ease = Ease.OutBack } } },
                { JoinPrevious, new RotateAnimationTween { Target = prize,
                    Values = new() { EndRotation = new(0, 360, 0), RotateMode = RotateMode.FastBeyond360, Duration = RiseSeconds } } },
                new FadeCanvasGroupAnimationTween { Target = about, Values = new() { Duration = 0.15f } },
            },
        });
        reveal.PlayAnimation();
    }

    /// <summary>
    /// One hop lasts 0.9 s: 0.1 crouching, 0.198 up, 0.198 down, and the remaining 0.404 waiting.
    /// Tilt and shadow follow the height: at 50 the shadow shrinks to 0.9, at 150 to 0.7. On
    /// completion it calls itself with the next height, without end; being tied to the picture, it
    /// stops when Clear takes that away.
    /// </summary>
    void Hop(Picture picture, Box shadow, float height)
    {
        var up = SecondsBetweenHops * 0.22f;
        var hop = new Sequence()
            .Append(picture.ScaleTo(new Vector2(1.04f, 0.94f), CrouchSeconds))
            .Append(picture.ScaleTo(1, up)).Join(picture.MoveYTo(-height, up).Ease(Ease.OutQuad)).Join(picture.RotateTo(new(0, 0, -height / 18), up))
            .Join(shadow.ScaleTo(1 - height / 500, up))
            .Append(picture.MoveYTo(0, up).Ease(Ease.InQuad)).Join(picture.RotateTo(default, up)).Join(shadow.ScaleTo(1, up))
            .Wait(SecondsBetweenHops - 2 * up - CrouchSeconds);
        hop.Unscaled().TieTo(picture).OnCompleted(() => Hop(picture, shadow, MathF.Min(HighestHop, height + MoreWithEach)));
    }

    /// <summary>
    /// Every stage begins here. The badge stands 40 above badgeAt, so 270 puts it at 230, and it is
    /// hidden at a count of 0, which is the case with the last prize and in the summary. Either box
    /// and skip button are active or the close button is; ShowSummary may turn skip on again
    /// afterwards.
    /// </summary>
    void Prepare(StageColors colors, float light, int count, float badgeAt, bool isSummary)
    {
        Clear();
        room.Add(new Box(colors.Wall) { Anchor = Anchor.Fill });
        var behind = room.Add(new UiNode { Anchor = Anchor.Centre, Position = new(0, light) });
        behind.Add(new RaysImage(1500) { Color = colors.Ray });
        room.Add(new Box(Rgba.Clear, 180) { Anchor = Anchor.Centre, Size = new(360), Position = new(0, light - 250), Shadow = new(520, colors.Glow),
            TakesTouches = false });
        (insideBadge.Active, insideBadge.Position, inside.Text) = (count > 0, new(330, badgeAt - 40), $"{count}");
        (ToolboxButton.Active, SkipButton.Active, CloseButton.Active) = (!isSummary, !isSummary, isSummary);
    }

    /// <summary>
    /// Holds only the two discs; the callers add the box afterwards, so that it stands on top of
    /// them.
    /// </summary>
    static UiNode Stage(StageColors colors, float below) => new()
    {
        Anchor = Anchor.Bottom, Margin = new(0, 0, 0, -below), Size = new(StageSize),
        Children =
        {
            new Picture(PictureKeys.StageDisc(2), StageSize) { Tint = colors.LargeDisc },
            new Picture(PictureKeys.StageDisc(1), StageSize) { Tint = colors.MiddleDisc },
        },
    };
}
