using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>A tile that shows something one can get: its picture in the colours of its rarity, and how much of it. It looks the same in every size.</summary>
public sealed class GameItemView : UiNode
{
    /// <summary>Two lines under the tile.</summary>
    public const float CaptionHeight = 68;

    const float DesignSize = 200, Radius = 44, Rim = 9, CaptionGap = 8;

    readonly Box face, outerGlow, claimed;
    readonly Label text;
    readonly Picture lockSign, check;
    readonly AlertBadge notification;
    Label? caption;

    /// <param name="icon">Key of the picture.</param>
    /// <param name="rarity">Gives the colours.</param>
    /// <param name="size">Width and height; 0 leaves them to the layout.</param>
    public GameItemView(string icon, Rarity rarity, float size = 0)
    {
        if (size > 0) Size = new(size);
        var colors = ItemCardColorsConfig.GetSettings(rarity);
        face = Add(new Box(colors.Frame, Radius) { Size = new(DesignSize), TakesTouches = false, Shadow = UiStyle.CardShadow });
        outerGlow = new Box(Rgba.Clear, Radius) { Anchor = Anchor.Fill, Margin = -14, Shadow = new(44, colors.Glow), TakesTouches = false, Active = false };
        face.Children.Add([
            outerGlow,
            new Box(colors.Background, Radius - Rim) { Anchor = Anchor.Fill, Margin = Rim, TakesTouches = false },
            new Box(Rgba.Clear, 60) { Anchor = Anchor.Centre, Size = new(70), Shadow = new(64, colors.Glow.Fade(0.8f)), TakesTouches = false },
            new Picture(icon) { Anchor = Anchor.Fill, Margin = new(26, 16, 26, 36) },
            text = new Label("", UiStyle.Bright(46)) { Anchor = Anchor.FillBottom, Margin = new(14, 8), Align = Align.Centre },
            lockSign = new Picture(PictureKeys.Lock, 84) { Anchor = Anchor.Centre, Active = false },
            claimed = new Box(Rgba.Of(0x1F2B4E, 0.55f), Radius)
            {
                Anchor = Anchor.Fill, TakesTouches = false, Active = false,
                Children = { (check = new(PictureKeys.Check, 110) { Anchor = Anchor.Centre, Tint = UiStyle.Mint }) },
            },
            notification = new AlertBadge { Active = false },
        ]);
        if (rarity is Rarity.Legendary or Rarity.Unique or Rarity.Event)
            face.Children.Insert(4, new ShinyEffectAnimationView(Radius) { Looping = true, LoopingInterval = 2.5f });
    }

    /// <summary>How much; empty for nothing.</summary>
    public string Text { get => text.Text; set => text.Text = value; }

    /// <summary>Writes a name under it, for which the layout leaves <see cref="CaptionHeight"/>.</summary>
    public void SetCaption(string name, TextStyle style) => caption = Add(new Label(name, style) { Wraps = true, Align = Align.Centre });

    public bool IsClaimed { set => claimed.Active = value; }
    public bool IsLocked { set => lockSign.Active = value; }
    public bool ShowNotificationHigh { set => notification.Active = value; }
    public bool ShowOuterGlow { set => outerGlow.Active = value; }

    /// <summary>The check mark comes down on it.</summary>
    public void PlayClaimed(float seconds)
    {
        IsClaimed = true;
        (claimed.Alpha, check.Scale) = (0, new(2));
        claimed.FadeTo(1, 0.2f);
        check.ScaleTo(1, seconds).Ease(Ease.InCubic);
    }

    protected override float MeasureWidth() => DesignSize;
    protected override float MeasureHeight(float width) => width;

    protected override void Arrange(Vector2 size)
    {
        var corner = (size - new Vector2(DesignSize)) / 2;
        Place(face, corner.X, corner.Y, DesignSize, DesignSize);
        face.Scale = new(MathF.Min(size.X, size.Y) / DesignSize);
        if (caption is not null) Place(caption, -CaptionGap, size.Y + CaptionGap, size.X + 2 * CaptionGap, CaptionHeight - CaptionGap);
    }
}
