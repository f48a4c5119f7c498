using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>What the crew has done flies to the bar, spark by spark; the bar grows with each.</summary>
sealed class PowerSparks : UiNode
{
    public PowerSparks()
    {
        Anchor = Anchor.Fill;
        var random = new Random(8);
        Vector2 from = new(880, 1010), over = new(1030, 520), to = new(730, 236);
        for (var i = 0; i < 11; i++)
        {
            var t = (i + 0.5f) / 11;
            var place = Vector2.Lerp(Vector2.Lerp(from, over, t), Vector2.Lerp(over, to, t), t) + new Vector2(random.Next(-60, 60),
                random.Next(-40, 40)) * (1 - t);
            Add(new Picture(PictureKeys.Star, 46 + random.Next(30)) { Position = place - new Vector2(30), Rotation = new(0, 0, random.Next(90)),
                Tint = i % 3 == 0 ? UiStyle.Gold : UiStyle.Mint });
        }
    }
}
