using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

public sealed class UpgradeFloaterView : Row, IPooledView
{
    const float IconSize = 72, RiseSeconds = 0.3f, RestSeconds = 1, LeaveSeconds = 0.35f, Way = 90;

    readonly IconTile statIcon = new(null, IconSize);
    readonly Label header = new("", UiStyle.Small), previous = new("", UiStyle.Text), current = new("", UiStyle.Strong),
        delta = new("", UiStyle.Strong with { Color = UiStyle.Good });
    readonly Picture arrow = new(PictureKeys.Next, 26) { Tint = UiStyle.Good };

    public UpgradeFloaterView()
    {
        Name = "UpgradeFloater";
        Touchable = false;
        IsBelowHint = false;
        (Gradient, Radius, Shadow) = (UiStyle.Paper, UiStyle.CardRadius, UiStyle.CardShadow);
        (Padding, Spacing) = (new(20, 14, 32, 14), 18);
        Children.Add([
            statIcon,
            new Column { Align = Align.Start, Spacing = 2, Children = { header, new Row { Spacing = 12, Children = { previous, arrow, current, delta } } } },
        ]);
    }

    /// <summary>Makes room for whoever gives the player a hint, under the counters.</summary>
    public bool IsBelowHint { set => Anchor = Anchor.At(0.5f, value ? 0.295f : 0.245f); }

    /// <param name="dto">What it says.</param>
    /// <param name="icon">Key of a picture.</param>
    public void Show(UpgradeFloaterDto dto, string? icon)
    {
        (statIcon.Key, statIcon.Active) = (icon, icon is not null);
        (header.Text, previous.Text, current.Text) = (dto.Header, dto.Previous, dto.Current);
        previous.Active = arrow.Active = dto.Previous.Length > 0;
        (delta.Text, delta.Active) = (dto.Delta, dto.ShowDelta);
    }

    /// <summary>Not to be seen yet, and a little below its place.</summary>
    public void ResetView() => (Alpha, Position, Scale) = (0, new(0, Way), new(0.8f));

    /// <summary>Its whole appearance: from wherever it is to its place, and away upwards after a while.</summary>
    public Tween Play() => new Sequence()
        .Append(this.FadeTo(1, RiseSeconds / 2))
        .Join(this.MoveYTo(0, RiseSeconds).Ease(Ease.OutBack))
        .Join(this.ScaleTo(1, RiseSeconds).Ease(Ease.OutBack))
        .Wait(RestSeconds)
        .Append(this.FadeTo(0, LeaveSeconds).Ease(Ease.InQuad))
        .Join(this.MoveYTo(-Way, LeaveSeconds).Ease(Ease.InQuad))
        .Unscaled().TieTo(this);
}
