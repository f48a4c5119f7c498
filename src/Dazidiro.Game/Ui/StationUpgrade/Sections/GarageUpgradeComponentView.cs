using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The trucks of a garage, and when the next one comes.</summary>
public sealed class GarageUpgradeComponentView : Row
{
    const float PlaceWidth = 132;

    readonly Picture classic = new(null, 104) { Anchor = Anchor.Centre }, plus = new(PictureKeys.Plus, 50) { Anchor = Anchor.Centre };
    readonly AlertBadge someoneIsFree = new() { Active = false };

    /// <param name="hasClassic">Whether its classic shows here, too.</param>
    public GarageUpgradeComponentView(bool hasClassic = true)
    {
        Name = "Trucks";
        Spacing = UiStyle.Gap;
        TruckTooltipButton.Add(TruckStatsTooltipView.TooltipComponentView);
        MaxReachedContainer.SetText(LocalizationService.Max);
        Children.Add([
            new Row
            {
                Grow = 1,
                MinHeight = UiStyle.TouchTarget,
                Padding = new(12, 0, 20, 0),
                Spacing = 12,
                Radius = UiStyle.RowRadius,
                Gradient = UiStyle.Row,
                Children = { TruckIconImage, TrucksCountText, NextUnlockText, MaxReachedContainer },
            },
            AssignSuperTruckButton,
            TruckTooltipButton,
        ]);
        AssignSuperTruckButton.Face.Content.Add(new UiNode { Size = new(PlaceWidth - 24, 76), Children = { classic, plus } });
        AssignSuperTruckButton.KnownAs(ArrowLocation.SuperTruckAssignmentButton);
        AssignSuperTruckButton.Add(someoneIsFree);
        AssignSuperTruckButton.Active = false;
        HasPlaceForClassic = hasClassic;
    }

    /// <summary>Where the panel does not show it in large anyway.</summary>
    public bool HasPlaceForClassic { get; }

    /// <summary>Leads to the choice of a classic.</summary>
    public PushButton AssignSuperTruckButton { get; } = new("", ButtonStyle.Blue) { Name = "AssignClassic", Width = PlaceWidth };

    /// <summary>Who works here; null for a free place.</summary>
    public string? SuperTruck
    {
        set => (classic.Key, plus.Active, AssignSuperTruckButton.Face.ButtonStyle) =
            (value, value is null, value is null ? ButtonStyle.Green : ButtonStyle.Blue);
    }

    /// <summary>The place is free, and somebody has nothing to do.</summary>
    public bool HasNotification { set => someoneIsFree.Active = value; }

    public Picture TruckIconImage { get; } = new(null, 84);
    public Label TrucksCountText { get; } = new("", UiStyle.Dark(42)) { Name = "Count" };
    public Label NextUnlockText { get; } = new("", UiStyle.Text) { Align = Align.End, Grow = 1 };

    /// <summary>No more trucks will come.</summary>
    public Label MaxReachedContainer { get; } = new("", UiStyle.Strong with { Color = UiStyle.Good }) { Align = Align.End, Grow = 1 };

    public PushButton TruckTooltipButton { get; } = new("", ButtonStyle.Blue, PictureKeys.Info) { Name = "Info", Width = UiStyle.TouchTarget };
    public TruckStatsTooltipView TruckStatsTooltipView { get; } = new();
}
