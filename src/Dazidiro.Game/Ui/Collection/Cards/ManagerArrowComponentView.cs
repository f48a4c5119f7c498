using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>Says that something can be done for this card: green for the next level, gold for the next star.</summary>
public sealed class ManagerArrowComponentView : Box
{
    const float Hop = 0.12f, HopsPerSecond = 0.8f;

    readonly float side;

    public ManagerArrowComponentView(CardMark mark, float side = 78) : base(mark == CardMark.Promote ? UiStyle.Amber : UiStyle.Green, side / 2)
    {
        this.side = side;
        (TakesTouches, InLayout) = (false, false);
        Size = new(side);
        (Outline, OutlineWidth) = (Rgba.White, side * 0.08f);
        Shadow = UiStyle.PillShadow;
        Add(new Picture(mark == CardMark.Promote ? PictureKeys.Star : PictureKeys.Up, side * 0.64f) { Anchor = Anchor.Centre });
    }

    protected override void OnUpdate() =>
        Position = new(0, -Hop * side * MathF.Abs(MathF.Sin((float)(Tree!.Clock.UnscaledTime * HopsPerSecond % 1) * MathF.PI)));
}
