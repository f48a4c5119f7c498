using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Ui;

/// <summary>The face of a manager whom the player has not met yet. He nods.</summary>
public sealed class StationNewManagerBillboardView(SceneNode place, int managerId) : StationBillboard(place, $"NewManager.{managerId}", new Mask
{
    Anchor = Anchor.Fill, Margin = 6, Radius = Side / 2,
    Children = { new Picture(PictureKeys.Manager(managerId)) { Anchor = Anchor.Fill, Margin = new(2, 6, 2, -2) } },
})
{
    const float Nod = 9, NodSeconds = 1.6f;

    protected override void OnUpdate() => Button.Rotation = new(0, 0, Nod * MathF.Sin((float)(Tree!.Clock.UnscaledTime / NodSeconds % 1) * MathF.Tau));
}
