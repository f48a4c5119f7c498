using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>Something that the trucks of a garage can do. Green is where their classic helps, and by how much.</summary>
public sealed class TruckAssignmentStatView : Row
{
    readonly IconTile icon;
    readonly Picture brightIcon;
    readonly Label stat = new("", UiStyle.Dark(38)), boost = new("", UiStyle.Bright(32) with { Color = UiStyle.Gold });

    public TruckAssignmentStatView(TruckArchetype archetype)
    {
        Archetype = archetype;
        (Height, Padding, Spacing, Justify, Radius, Shadow) = (92, new(12, 0), 10, Align.Centre, UiStyle.RowRadius, SoftShadow.Of(8, 0.18f));
        var key = TruckArchetypeIconConfig.GetIcon(archetype);
        Children.Add([icon = new(key, 54), brightIcon = new(key, 50), stat, boost]);
        Boost = null;
    }

    public TruckArchetype Archetype { get; }
    public string StatText { set => stat.Text = value; }

    /// <summary>What the classic makes of it; null where it does not help.</summary>
    public string? Boost
    {
        set
        {
            var helps = value is not null;
            var isNew = helps && !boost.Active;
            (Gradient, stat.Style) = helps ? (UiStyle.Green, UiStyle.Bright(40)) : (UiStyle.Row, UiStyle.Dark(38));
            (Grow, Width) = (helps ? 0 : 1, helps ? null : 0); // the two numbers need their room, the others share the rest
            (icon.Active, brightIcon.Active, boost.Active, boost.Text) = (!helps, helps, helps, value ?? "");
            if (isNew && Tree is not null) this.PunchScale(0.06f, 0.3f);
        }
    }
}
