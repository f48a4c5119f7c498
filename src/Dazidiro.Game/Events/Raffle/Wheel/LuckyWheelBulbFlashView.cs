using System.Numerics;
using Dazidiro.Engine.Interface;

namespace Dazidiro.Events;

/// <summary>The bulbs round the wheel.</summary>
public sealed class LuckyWheelBulbFlashView : UiNode
{
    const int Count = 24;

    /// <param name="side">Of the wheel with its ring.</param>
    public LuckyWheelBulbFlashView(float side)
    {
        Size = new(side);
        Bulbs = [.. Enumerable.Range(0, Count).Select(bulb =>
        {
            var (sin, cos) = MathF.SinCos((bulb + 0.5f) * MathF.Tau / Count);
            return Add(new LuckyWheelBulbView { Anchor = Anchor.Centre, Position = new Vector2(sin, -cos) * side * 0.4505f });
        })];
    }

    public IReadOnlyList<LuckyWheelBulbView> Bulbs { get; }

    /// <summary>Seconds for which they celebrate.</summary>
    public float FlashDuration { get; init; } = 2.5f;
}
