/*
 * Shows a round, tappable picture in a garage's sign that grows when made, hops while it is there
 * and shrinks away when told to leave.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Over a garage with a free place, while a classic waits to help. It hops.</summary>
public sealed class ClassicBillboard : WorldWidget
{
    const float Side = 92, Hop = 12, HopsPerSecond = 0.8f;

    public ClassicBillboard(SceneNode place, int garage) : base(ScreenAnchor.Of(place))
    {
        (FullSizeAt, Growth) = (StationSign.EyeDistance, StationSign.NearGrowth); // stays with the sign
        Size = new(0);
        Button = Add(new ReactiveButton(UiStyle.Panel, Side / 2)
        {
            Name = $"FreePlace.{garage}", Anchor = Anchor.Centre, Position = new(-StationSign.FaceWidth / 2 + 36, -34), Size = new(Side),
            Shadow = UiStyle.PillShadow, Outline = UiStyle.Gold, OutlineWidth = 7, Children = { new Picture(PictureKeys.Classics) { Anchor = Anchor.Fill, Margin = 6 } },
        });
        Button.Scale = default;
        Button.ScaleTo(1, 0.35f).Ease(Ease.OutBack).Unscaled();
    }

    public ReactiveButton Button { get; }

    /// <summary>
    /// The widget is destroyed only when the shrinking is over, 0.2 seconds later, so the caller
    /// can just drop its reference.
    /// </summary>
    public void Leave() => Button.ScaleTo(0, 0.2f).Ease(Ease.InQuad).Unscaled().OnCompleted(Destroy);

    /// <summary>
    /// The absolute sine gives one hop every 1.25 seconds; at its top the origin's Y is 0.5 + 12 /
    /// 92, about 0.63.
    /// </summary>
    protected override void OnUpdate() =>
        Button.Origin = new(0.5f, 0.5f + Hop / Side * MathF.Abs(MathF.Sin((float)Tree!.Clock.UnscaledTime * MathF.PI * HopsPerSecond)));
}
