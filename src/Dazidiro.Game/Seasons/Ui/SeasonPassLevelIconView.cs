using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Seasons;

/// <summary>The number of a level on a stamp. Once it is reached it has its postmark; those of the last stretch have a star.</summary>
public sealed class SeasonPassLevelIconView : StampView
{
    const float Mark = 0.74f;

    static readonly FourCornerColor Ahead = FourCornerColor.Of(0xC3CCDF, 0xA4B0CA);

    readonly SeasonTheme theme;
    readonly Picture postmark, star;
    readonly AlertBadge badge = new() { Active = false };

    public SeasonPassLevelIconView(SeasonTheme theme, float size) : base(size, Ahead)
    {
        this.theme = theme;
        star = Add(new Picture(PictureKeys.Star, size * 0.24f) { Position = new(size * 0.17f, size * 0.15f), Tint = UiStyle.Gold, Active = false });
        postmark = Add(new Picture("Flat.Postmark", size * Mark) { Anchor = Anchor.Centre, Position = new(size * 0.34f, size * 0.3f), Rotation = new(0, 0, -18),
            Tint = Rgba.Of(0x26305A, 0.62f), Active = false });
        Add(badge);
    }

    /// <summary>Whether it belongs to the levels before the last stretch.</summary>
    public bool IsDefault { set => star.Active = !value; }
    public string Level { set => Text = value; }

    public bool IsReached
    {
        set => (postmark.Active, Ground) = (value, value ? theme.Accent : Ahead);
    }

    /// <summary>A prize of this level waits, which may be out of sight.</summary>
    public bool IsClaimable { set => badge.Active = value; }

    /// <summary>The mark comes down on it.</summary>
    public void PlayPostmark()
    {
        (postmark.Scale, postmark.Alpha) = (new(2.2f), 0);
        postmark.FadeTo(1, 0.1f).Unscaled();
        postmark.ScaleTo(1, 0.25f).Ease(Ease.InCubic).Unscaled().OnCompleted(() => this.PunchScale(0.12f, 0.25f, 4).Unscaled());
    }
}
