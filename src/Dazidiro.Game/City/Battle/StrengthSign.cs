using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>
/// How much a classic can still take, over its roof; wider while it is its turn. What a hit has taken stays white for a
/// moment, under its number.
/// </summary>
sealed class StrengthSign : WorldWidget
{
    const float BarHeight = 38;

    public StrengthSign(SceneNode truck, float strength, bool isTurn, float lost = 0, string damage = "") : base(ScreenAnchor.Of(truck, new(0, 7.8f, 0)))
    {
        Size = new(isTurn ? 236 : 188, BarHeight);
        var fill = strength > 0.5f ? UiStyle.Green : strength > 0.25f ? UiStyle.Amber : UiStyle.Red;
        var bar = Add(new Box(Rgba.Of(0x2B3A63), BarHeight / 2) { Anchor = Anchor.Fill, Outline = Rgba.White, OutlineWidth = 5, Shadow = UiStyle.PillShadow });
        if (lost > 0) bar.Add(new Box(Rgba.Of(0xFFF3D0), BarHeight / 2 - 7) { AnchorMax = new(MathF.Min(1, strength + lost), 1), Margin = 7 });
        bar.Add(new Box(fill, BarHeight / 2 - 7) { AnchorMax = new(MathF.Max(0.14f, strength), 1), Margin = 7 });
        if (damage.Length > 0)
            Add(new Label(damage, UiStyle.Bright(70) with { Outline = Rgba.Of(0xC9302A), OutlineWidth = 0.16f }) { Anchor = Anchor.Top,
                Position = new(0, -86) });
    }
}
