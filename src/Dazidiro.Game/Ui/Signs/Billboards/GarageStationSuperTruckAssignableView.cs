using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Ui;

/// <summary>Over a garage with a free place, while a classic waits to help. It hops.</summary>
public sealed class GarageStationSuperTruckAssignableView(SceneNode place, int garage) : StationBillboard(
    place, $"FreePlace.{garage}", new Picture(PictureKeys.Classics) { Anchor = Anchor.Fill, Margin = 6 })
{
    const float Hop = 12, HopsPerSecond = 0.8f;

    protected override void OnUpdate()
    {
        var height = Hop * MathF.Abs(MathF.Sin((float)(Tree!.Clock.UnscaledTime * HopsPerSecond % 1) * MathF.PI));
        Button.Children[0].Position = new(0, -height / 2);
        Button.Rotation = new(0, 0, height / 2 - Hop / 4);
    }
}
