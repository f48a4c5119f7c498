using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The trucks of a garage, and when the next one comes.</summary>
public sealed class GarageUpgradeComponentView : Row
{
    public GarageUpgradeComponentView()
    {
        Name = "Trucks";
        Spacing = UiStyle.Gap;
        TruckStatsTooltipView = TruckTooltipButton.Add(new TooltipComponentView(TooltipComponentView.TipDirection.BottomCenter, [TruckStatsTitle, .. TruckStats.Select(stat => stat.Row)]));
        NextTruckContainer = new() { Grow = 1, Spacing = 4, Children = { NextUnlockText, new Row { Spacing = 6, Children = { NextTruckPreview, NextTruckCountText } } } };
        MaxReachedContainer.SetText(LocalizationService.Max);
        Children.Add([
            new Row
            {
                Grow = 1,
                Padding = new(16, 8, 24, 8),
                Spacing = 18,
                Radius = UiStyle.RowRadius,
                Gradient = UiStyle.Row,
                Children = { TruckIconImage, TrucksCountText, NextTruckContainer, MaxReachedContainer },
            },
            TruckTooltipButton,
        ]);
    }

    public Picture TruckIconImage { get; } = new(null, 120);
    public Label TrucksCountText { get; } = new("", UiStyle.Dark(48)) { Name = "Count" };

    public Column NextTruckContainer { get; }
    public Label NextUnlockText { get; } = new("", UiStyle.Text);
    public Picture NextTruckPreview { get; } = new(null, 56);
    public Label NextTruckCountText { get; } = new("", UiStyle.Strong with { Color = UiStyle.Good });

    /// <summary>No more trucks will come.</summary>
    public Label MaxReachedContainer { get; } = new("", UiStyle.Strong with { Color = UiStyle.Good }) { Align = Align.End, Grow = 1 };

    public PushButton TruckTooltipButton { get; } = new("", ButtonStyle.Blue, PictureKeys.Info) { Name = "Info", Width = UiStyle.TouchTarget };
    public TooltipComponentView TruckStatsTooltipView { get; }

    public Label TruckStatsTitle { get; } = new("", UiStyle.Strong);

    /// <summary>What the trucks can do, each with the kind of truck that is best at it.</summary>
    public IReadOnlyList<(TruckArchetype Archetype, InfoRow Row)> TruckStats { get; } =
        [.. new[] { TruckArchetype.Speedy, TruckArchetype.Heavy, TruckArchetype.Endurance, TruckArchetype.Efficient }.Select(archetype => (archetype, new InfoRow("", "") { Width = 560 }))];
}
