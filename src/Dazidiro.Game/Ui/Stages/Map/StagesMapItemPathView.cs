using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>The way from one junkyard to the next: stepping stones in a soft bend, which light up when it has been gone.</summary>
public sealed class StagesMapItemPathView : UiNode
{
    const int Stones = 7;
    const float StoneSize = 38, Bend = -16, StepSeconds = 0.12f;

    static readonly FourCornerColor Dull = Rgba.White.Fade(0.35f), Bright = FourCornerColor.Of(0xFFFFFF, 0xFFE27A);

    readonly Box[] stones = new Box[Stones];

    /// <param name="from">Where it begins, in the space of what it is put into.</param>
    /// <param name="to">Where it ends.</param>
    public StagesMapItemPathView(Vector2 from, Vector2 to)
    {
        InLayout = false;
        for (var i = 0; i < Stones; i++)
        {
            var t = i / (Stones - 1f);
            var place = Vector2.Lerp(from, to, t) + new Vector2(0, Bend * MathF.Sin(t * MathF.Tau));
            stones[i] = Add(new Box(Dull, StoneSize / 2) { Pivot = new(0.5f), Size = new(StoneSize, StoneSize * 0.7f), Position = place,
                TakesTouches = false });
        }
    }

    /// <summary>Whether somebody has gone it.</summary>
    public bool IsGone
    {
        get;
        set
        {
            field = value;
            foreach (var stone in stones) stone.Gradient = value ? Bright : Dull;
        }
    }

    /// <summary>Lights one stone after the other.</summary>
    public Tween CreateTween()
    {
        IsGone = false;
        var sequence = new Sequence();
        for (var i = 0; i < Stones; i++)
        {
            var stone = stones[i];
            sequence.InsertCall(i * StepSeconds, () => stone.Gradient = Bright).Insert(i * StepSeconds, stone.PunchScale(0.5f, 2 * StepSeconds, vibrato: 2));
        }
        return sequence.Unscaled().TieTo(this);
    }
}
