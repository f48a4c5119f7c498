/*
 * Draws the manager as a portrait on a coloured card, with round badges on the upper corners and
 * his boost on the right. The constructor stacks the parts and builds the debut animation; the
 * setters then switch single aspects and do not check one another, so the controller has to
 * combine conditions such as unlocked and upgradeable. A transparent button fills the card and
 * takes the clicks.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using static Dazidiro.Ui.AnimationCombinationType;

namespace Dazidiro.Ui;

/// <summary>Who runs the station: he looks over the edge of the panel, with what he is worth.</summary>
public sealed class StationManagerComponentView : UiNode
{
    public const float Side = 200;

    static readonly Rgba Locked = Rgba.Of(0x2B3A63); // only his outline is known

    /// <summary>
    /// 192 units against a mask of 188, which is 200 less a margin of 6 on both sides: the portrait
    /// fills the window without a gap.
    /// </summary>
    readonly Picture portrait = new(null, Side * 0.96f) { Anchor = Anchor.Bottom };
    readonly Box backdrop = new(UiStyle.Blue, UiStyle.CardRadius) { Anchor = Anchor.Fill, Shadow = UiStyle.CardShadow, Outline = Rgba.White, OutlineWidth = 6,
        TakesTouches = false };
    readonly Box levelBadge = Badge(UiStyle.Amber, Anchor.TopLeft), upgradeArrow = Badge(UiStyle.Green, Anchor.TopRight);

    public StationManagerComponentView()
    {
        Name = "Manager";
        Size = new(Side);
        var slide = new UiNode { Anchor = Anchor.Fill, Children = { portrait } };
        // The portrait moves inside the mask. A shift of 200 is more than the 188 of the window,
        // so in hiding it is cut off completely.
        ManagerImage = new(slide, [portrait], hiddenY: Side);
        // Attached to the right side of the card by its own left edge, so a longer text grows away
        // from the portrait.
        Boost = new()
        {
            Anchor = new(new(1, 1), new(1, 1), new(0, 1)),
            Margin = new(12, 0, 0, 24),
            Height = 64,
            Padding = new(16, 0),
            Spacing = 6,
            Radius = 32,
            Gradient = UiStyle.Night,
            TakesTouches = false,
            Children = { StatIcon, BoostText },
        };
        levelBadge.Add(LevelText);
        upgradeArrow.Add(new Picture(PictureKeys.Up, 40) { Anchor = Anchor.Centre });
        // Later children lie on top. The button follows the mask so that clicks on the portrait
        // reach it, and the arrow above it takes no touches. Badges and boost are outside the
        // mask, which would cut them off.
        Children.Add([
            backdrop,
            new Mask { Anchor = Anchor.Fill, Margin = 6, Radius = UiStyle.CardRadius - 6, Children = { slide } },
            levelBadge,
            Boost,
            Button,
            upgradeArrow,
        ]);
        // The card swells to 1.3 while it shakes, then shrinks back. Completing on disable keeps a
        // panel closed halfway from leaving it enlarged or tilted.
        DebutAnimation = Add(new TweenAnimationView
        {
            LinkBehaviour = LinkBehaviour.CompleteOnDisable,
            TweenData =
            {
                new ScaleAnimationTween { Target = this, Values = new() { StartScale = 1, EndScale = 1.3f, Duration = 0.25f, Ease = Ease.OutBack } },
                { JoinPrevious, new PunchRotateAnimationTween { Target = this,
                    Values = new() { PunchRotation = new(0, 0, 12), Duration = 0.7f, Vibrato = 5 } } },
                new ScaleAnimationTween { Target = this, Values = new() { StartScale = 1.3f, Duration = 0.3f, Ease = Ease.InOutCubic } },
            },
        });
    }

    public ReactiveButton Button { get; } = new(Rgba.Clear) { Name = "Open", Anchor = Anchor.Fill };
    public SlideUpOnShowImage ManagerImage { get; }
    public Label LevelText { get; } = new("", UiStyle.Bright(30)) { Anchor = Anchor.Fill, Align = Align.Centre };
    public Label BoostText { get; } = new("", UiStyle.Bright(40) with { Color = UIColors.Green });
    public Picture StatIcon { get; } = new(null, 48);

    /// <summary>Behind him, in the colours of his faction.</summary>
    public FourCornerColor ManagerFaction { set => backdrop.Gradient = value; }

    /// <summary>What he is worth, beside him.</summary>
    public Row Boost { get; }

    /// <summary>His first appearance at the station.</summary>
    public ITweenAnimationView DebutAnimation { get; }

    public bool IsVisible { set => Active = value; }

    public bool IsUnlocked
    {
        set
        {
            // The button stays active when locked, so a click can still be answered, by the banner
            // of the controller.
            Button.Interactable = value;
            portrait.Tint = value ? Rgba.White : Locked;
            // Level and boost go with the lock, but the upgrade arrow does not: it follows
            // CanUpgrade alone.
            Boost.Active = levelBadge.Active = value;
        }
    }

    public bool CanUpgrade { set => upgradeArrow.Active = value; }

    /// <summary>
    /// A side of 52 with a radius of 26 makes a circle, and the negative margin pushes it 12 units
    /// out over its corner.
    /// </summary>
    static Box Badge(FourCornerColor color, Anchor corner) => new(color, 26)
    {
        Size = new(52), Anchor = corner, Margin = -12, Outline = Rgba.White, OutlineWidth = 4, TakesTouches = false,
    };
}
