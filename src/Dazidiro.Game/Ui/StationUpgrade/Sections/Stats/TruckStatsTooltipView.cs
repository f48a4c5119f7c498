using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>A bubble with what the trucks of a garage can do.</summary>
public sealed class TruckStatsTooltipView
{
    public TruckStatsTooltipView() =>
        TooltipComponentView = new(TooltipComponentView.TipDirection.BottomCenter, [Title, .. StatViews.Select(stat => stat.Row)]);

    public Label Title { get; } = new("", UiStyle.Strong);

    /// <summary>Each with the kind of truck that is best at it.</summary>
    public IReadOnlyList<(TruckArchetype Archetype, InfoRow Row)> StatViews { get; } =
        [.. new[] { TruckArchetype.Speedy, TruckArchetype.Heavy, TruckArchetype.Endurance, TruckArchetype.Efficient }.Select(archetype =>
            (archetype, new InfoRow("", "") { Width = 560 }))];

    public TooltipComponentView TooltipComponentView { get; }
}
