using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Simulation;

/// <summary>The face of a manager whom the player has not met yet, hopping over his station.</summary>
public sealed class NewManagerBillboard : WorldWidget
{
    const float EyeDistance = 550; // at which it has its own size
    const float Side = 132, Hop = 30, HopSeconds = 0.8f, AboveSign = 90;

    public NewManagerBillboard(SceneNode place, int managerId) : base(ScreenAnchor.Of(place))
    {
        FullSizeAt = EyeDistance;
        Size = new(Side, Side + AboveSign);
        Button = Add(new ReactiveButton(UiStyle.Panel, UiStyle.CardRadius)
        {
            Name = $"NewManager.{managerId}", Size = new(Side), Shadow = UiStyle.CardShadow, Outline = UiStyle.Gold, OutlineWidth = 6,
            Children = { new Picture(PictureKeys.Manager(managerId)) { Anchor = Anchor.Fill, Margin = 8 } },
        });
        Button.Scale = default;
        Button.ScaleTo(1, 0.35f).Ease(Ease.OutBack).Unscaled();
    }

    public ReactiveButton Button { get; }

    /// <summary>They have met.</summary>
    public void Leave() => Button.ScaleTo(0, 0.2f).Ease(Ease.InQuad).Unscaled().OnCompleted(Destroy);

    protected override void OnUpdate() => Button.Position = new(0, -Hop * MathF.Abs(MathF.Sin((float)(Tree!.Clock.UnscaledTime / HopSeconds % 1) * MathF.PI)));
}
