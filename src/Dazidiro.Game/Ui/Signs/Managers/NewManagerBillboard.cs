using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>The face of a manager whom the player has not met yet. It sits in his station's sign, in the place of its arrow, and nods.</summary>
public sealed class NewManagerBillboard : WorldWidget
{
    const float Side = 92, Nod = 9, NodSeconds = 1.6f;

    public NewManagerBillboard(SceneNode place, int managerId) : base(ScreenAnchor.Of(place))
    {
        (FullSizeAt, Growth) = (StationSign.EyeDistance, StationSign.NearGrowth); // stays with the sign
        Size = new(0);
        Button = Add(new ReactiveButton(UiStyle.Panel, Side / 2)
        {
            Name = $"NewManager.{managerId}", Anchor = Anchor.Centre, Position = new(-StationSign.FaceWidth / 2 + 36, -34), Size = new(Side),
                Shadow = UiStyle.PillShadow, Outline = UiStyle.Gold, OutlineWidth = 7,
            Children = { new Mask { Anchor = Anchor.Fill, Margin = 6, Radius = Side / 2,
                Children = { new Picture(PictureKeys.Manager(managerId)) { Anchor = Anchor.Fill, Margin = new(2, 6, 2, -2) } } } },
        });
        Button.Scale = default;
        Button.ScaleTo(1, 0.35f).Ease(Ease.OutBack).Unscaled();
    }

    public ReactiveButton Button { get; }

    /// <summary>They have met.</summary>
    public void Leave() => Button.ScaleTo(0, 0.2f).Ease(Ease.InQuad).Unscaled().OnCompleted(Destroy);

    protected override void OnUpdate() => Button.Rotation = new(0, 0, Nod * MathF.Sin((float)(Tree!.Clock.UnscaledTime / NodSeconds % 1) * MathF.Tau));
}
