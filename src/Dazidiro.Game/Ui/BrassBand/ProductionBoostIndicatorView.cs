using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A small tuba beside what the yard earns, as long as the band plays. It can be seen over panels, too.</summary>
public sealed class ProductionBoostIndicatorView : UiNode
{
    const float Side = 62;

    public ProductionBoostIndicatorView(ProductionTimedBoostButtonController band)
    {
        Name = "BandPlays";
        (Size, InLayout) = (new(Side), false);
        (Anchor, Position) = (new(new(0, 0.5f), new(0, 0.5f), new(1, 0.5f)), new(-4, 0));
        var tuba = Add(new Picture(PictureKeys.BrassBand, Side) { Anchor = Anchor.Centre });
        Add(new WiggleRotationView(tuba) { WiggleSpeed = 4 * MathF.PI, WiggleStrength = 7, HoldDuration = 0 });
        band.RemainingTime.Subscribe(time => Active = time > TimeSpan.Zero).AddTo(Lifetime);
    }
}
