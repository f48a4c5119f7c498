using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>A round picture that sits in a station's sign, in the place of its arrow, as long as somebody waits there for the player.</summary>
public abstract class StationBillboard : WorldWidget
{
    protected const float Side = 92;

    protected StationBillboard(SceneNode place, string name, UiNode picture) : base(ScreenAnchor.Of(place))
    {
        (FullSizeAt, Growth) = (StationSign.EyeDistance, StationSign.NearGrowth); // stays with the sign
        Size = new(0);
        Button = Add(new ReactiveButton(UiStyle.Panel, Side / 2)
        {
            Name = name, Anchor = Anchor.Centre, Position = new(-StationSign.FaceWidth / 2 + 36, -34), Size = new(Side),
            Shadow = UiStyle.PillShadow, Outline = UiStyle.Gold, OutlineWidth = 7, Children = { picture },
        });
        Button.Scale = default;
        Button.ScaleTo(1, 0.35f).Ease(Ease.OutBack).Unscaled();
    }

    public ReactiveButton Button { get; }

    /// <inheritdoc cref="StationSign.IsBlocked"/>
    public bool IsBlocked { set => Button.FadeTo(value ? StationSign.BlockedAlpha : 1, StationSign.BlockedSeconds); }

    /// <summary>Nobody waits any more.</summary>
    public void Leave() => Button.ScaleTo(0, 0.2f).Ease(Ease.InQuad).Unscaled().OnCompleted(Destroy);
}
