using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The trucks of a garage, and when the next one comes.</summary>
public sealed class GarageUpgradeComponentView : Row
{
    public GarageUpgradeComponentView()
    {
        Name = "Trucks";
        Spacing = UiStyle.Gap;
        TruckStatsTooltipView = TruckTooltipButton.Add(
            new TooltipComponentView(TooltipComponentView.TipDirection.BottomCenter, [TruckStatsTitle, .. TruckStats.Select(stat => stat.Row)]));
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
            TruckTooltipButton,
        ]);
    }

    public Picture TruckIconImage { get; } = new(null, 84);
    public Label TrucksCountText { get; } = new("", UiStyle.Dark(42)) { Name = "Count" };
    public Label NextUnlockText { get; } = new("", UiStyle.Text) { Align = Align.End, Grow = 1 };

    /// <summary>No more trucks will come.</summary>
    public Label MaxReachedContainer { get; } = new("", UiStyle.Strong with { Color = UiStyle.Good }) { Align = Align.End, Grow = 1 };

    public PushButton TruckTooltipButton { get; } = new("", ButtonStyle.Blue, PictureKeys.Info) { Name = "Info", Width = UiStyle.TouchTarget };
    public TooltipComponentView TruckStatsTooltipView { get; }

    public Label TruckStatsTitle { get; } = new("", UiStyle.Strong);

    /// <summary>What the trucks can do, each with the kind of truck that is best at it.</summary>
    public IReadOnlyList<(TruckArchetype Archetype, InfoRow Row)> TruckStats { get; } =
        [.. new[] { TruckArchetype.Speedy, TruckArchetype.Heavy, TruckArchetype.Endurance, TruckArchetype.Efficient }.Select(archetype =>
            (archetype, new InfoRow("", "") { Width = 560 }))];
}
