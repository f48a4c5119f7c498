using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Who runs the station: he looks over the edge of the panel, with what he is worth.</summary>
public sealed class StationManagerComponentView : UiNode
{
    public const float Side = 200;

    readonly Picture portrait = new(null, Side * 0.96f) { Anchor = Anchor.Bottom };
    readonly Box backdrop = new(UiStyle.Blue, UiStyle.CardRadius) { Anchor = Anchor.Fill, Shadow = UiStyle.CardShadow, Outline = Rgba.White, OutlineWidth = 6, TakesTouches = false };
    readonly Picture managerIcon = new(PictureKeys.Person, 120) { Anchor = Anchor.Centre };
    readonly Row boostContainer;
    readonly AlertBadge upgradeArrow = new("↑");

    public StationManagerComponentView()
    {
        Name = "Manager";
        Size = new(Side);
        var slide = new UiNode { Anchor = Anchor.Fill, Children = { portrait } };
        ManagerImage = new(slide, [portrait], hiddenY: Side);
        boostContainer = new()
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
        Children.Add([
            backdrop,
            new Mask { Anchor = Anchor.Fill, Margin = 6, Radius = UiStyle.CardRadius - 6, Children = { managerIcon, slide } },
            new Box(UiStyle.Amber, 26) { Size = new(52), Anchor = Anchor.TopLeft, Margin = new(-12, -12, 0, 0), Outline = Rgba.White, OutlineWidth = 4, TakesTouches = false, Children = { LevelText } },
            boostContainer,
            Button,
            upgradeArrow,
        ]);
    }

    public ReactiveButton Button { get; } = new(Rgba.Clear) { Name = "Open", Anchor = Anchor.Fill };
    public SlideUpOnShowImage ManagerImage { get; }
    public Label LevelText { get; } = new("", UiStyle.Bright(30)) { Anchor = Anchor.Fill, Align = Align.Centre };
    public Label BoostText { get; } = new("", UiStyle.Bright(40) with { Color = UIColors.Green });
    public Picture StatIcon { get; } = new(null, 48);

    /// <summary>Behind him, in the colours of his faction.</summary>
    public FourCornerColor Faction { set => backdrop.Gradient = value; }

    /// <summary>His first appearance at the station.</summary>
    public void PlayDebut() => new Sequence()
        .Append(this.ScaleTo(1.3f, 0.25f).Ease(Ease.OutBack))
        .Join(this.PunchRotation(new(0, 0, 12), 0.7f, vibrato: 5))
        .Append(this.ScaleTo(1, 0.3f).Ease(Ease.InOutCubic))
        .Unscaled().TieTo(this, LinkBehaviour.CompleteOnDisable);

    public bool IsVisible { set => Active = value; }

    public bool IsUnlocked
    {
        set
        {
            Button.Interactable = value;
            managerIcon.Tint = value ? Rgba.White : Rgba.White.Fade(0.45f);
            boostContainer.Active = value;
        }
    }

    public bool CanUpgrade { set => upgradeArrow.Active = value; }
}
