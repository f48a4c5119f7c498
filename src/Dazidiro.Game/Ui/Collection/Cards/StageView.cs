using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>A manager or a classic on a small stage, in the light of his rarity. Its lower edge is for something to lie over it.</summary>
public sealed class StageView : Mask
{
    /// <summary>Where the feet stand in the picture, from its top.</summary>
    const float Ground = 0.74f;

    const float Fall = 60, JoySeconds = 1, JoyPace = 14;

    Picture? hero;
    RaysImage? rays;

    public StageView() => Radius = UiStyle.PanelRadius;

    /// <param name="picture">His usual picture.</param>
    /// <param name="rarity">Gives the light.</param>
    /// <param name="size">Of the pictures, which may be wider than the stage.</param>
    /// <param name="below">How far they reach below the stage's edge.</param>
    public void Show(string picture, Rarity rarity, float size, float below)
    {
        Children.Clear();
        var colors = StageColors.Of(rarity);
        Add(new Box(colors.Wall) { Anchor = Anchor.Fill });
        var stage = Add(new UiNode { Anchor = Anchor.Bottom, Size = new(size), Margin = new(0, 0, 0, -below) });
        rays = stage.Add(new RaysImage(1100) { Color = colors.Ray, Position = new(0, -60) });
        stage.Add(new Box(Rgba.Clear, 150) { Anchor = Anchor.Centre, Size = new(300), Position = new(0, -260), Shadow = new(380, colors.Glow),
            TakesTouches = false });
        stage.Add(new Picture(PictureKeys.StageDisc(2), size) { Tint = colors.LargeDisc });
        stage.Add(new Picture(PictureKeys.StageDisc(1), size) { Tint = colors.MiddleDisc });
        hero = stage.Add(new Picture(PictureKeys.Hero(picture), size) { Origin = new(0.5f, Ground) });
    }

    /// <summary>He comes last, from above.</summary>
    public void PlayLanding(float delay = 0)
    {
        if (hero is null) return;
        hero.Position = new(0, -Fall);
        hero.MoveYTo(0, 0.25f).Ease(Ease.OutBounce).Delay(delay);
    }

    /// <summary>He jumps for joy.</summary>
    public void PlayUpgrade()
    {
        if (hero is null) return;
        hero.Scale = new(1);
        hero.PunchScale(0.05f, 0.3f);
    }

    /// <summary>Everything turns for a moment.</summary>
    public void PlayPromotion()
    {
        if (rays is not { } turning) return;
        turning.Pace = JoyPace;
        new Sequence().Wait(JoySeconds).Call(() => turning.Pace = 1).Unscaled().TieTo(turning);
        PlayUpgrade();
    }
}

/// <summary>The light and the discs of the stage.</summary>
sealed record StageColors(FourCornerColor Wall, Rgba Ray, Rgba Glow, Rgba MiddleDisc, Rgba LargeDisc)
{
    public static StageColors Of(Rarity rarity) => rarity switch
    {
        Rarity.Rare => Of(0x7CCBF7, 0x2F7FCB, 0xE6F7FF, 0x8FD0F6, 0x4A9BE0),
        Rarity.Epic => Of(0xBB92F2, 0x6C3FC0, 0xF6E9FF, 0xBE95F5, 0x8A58DC),
        Rarity.Legendary => Of(0xFFD768, 0xE88A1C, 0xFFFAD8, 0xFFD25E, 0xF0A02C),
        Rarity.Event => Of(0xF79ACB, 0xA63F8E, 0xFFEAF6, 0xF49ACB, 0xCB5BA4),
        _ => Of(0xB7C6E0, 0x6F83AC, 0xFFFFFF, 0xC3CEE4, 0x93A4C8),
    };

    static StageColors Of(uint top, uint bottom, uint glow, uint middle, uint large) =>
        new(FourCornerColor.Of(top, bottom), Rgba.Of(glow, 0.3f), Rgba.Of(glow, 0.85f), Rgba.Of(middle), Rgba.Of(large));
}
