using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>The station that the player has tapped, under it in the picture: its price while it is locked, its levels from then on.</summary>
public sealed class StationUpgradePanelView : AbstractUpgradePanelView
{
    const float OverNavigation = MainHudView.NavigationHeight + UiStyle.ScreenMargin;
    const float UnderCounters = 250; // and for the highest
    const float FrameHeight = 472, FrameHeightWithWorkers = 824;

    public StationUpgradePanelView()
    {
        Add(StationHUDComponentView);
        Add(Frame);
        OpenCards = [Frame, StationManagerComponent, StationManagerComponent.Boost];
        Frame.Anchor = Anchor.Bottom;
        Frame.Margin = new(0, 0, 0, OverNavigation);
        Frame.Add(StationManagerComponent);
        MainStatsUpgradeComponent.Heading.Add(MilestoneRewardComponentView);
        MainStatsUpgradeComponent.AddFacts(
            new Row { Spacing = UiStyle.Gap, Children = { StatsSummaryComponent, RecycleUpgradeComponent, GarageUpgradeComponent } });
        Frame.Body.Children.Add([MainStatsUpgradeComponent, FrictionStatsUpgradeComponent, Showcase, StationUnlockComponent]);
        HasWorkers = false;
        OpenTransition = PanelTransitions.RiseIn(this, Frame);
        CloseTransition = PanelTransitions.SinkOut(this, Frame);
    }

    /// <summary>Makes room for them. Every station gets the same, so that the buttons stay under the finger from one to the next.</summary>
    public bool HasWorkers { set => Frame.Height = value ? FrameHeightWithWorkers : FrameHeight; }

    /// <summary>Fills the room that a station does not need with its picture.</summary>
    public Picture Showcase { get; } = new() { Grow = 1, Margin = new(0, -28, 0, -16) }; // pictures have empty borders

    public StationUnlockComponentView StationUnlockComponent { get; } = new();
    public StationManagerComponentView StationManagerComponent { get; } =
        new() { InLayout = false, Anchor = Anchor.TopLeft, Margin = new(40, -16 - StationManagerComponentView.Side, 0, 0) };
    public FrictionStatsUpgradeComponentView FrictionStatsUpgradeComponent { get; } = new() { Margin = new(0, 12, 0, 0) };
    public RecycleUpgradeComponentView RecycleUpgradeComponent { get; } = new(showWorkerStats: false);
    public StatsSummaryComponentView StatsSummaryComponent { get; } = new();
    public GarageUpgradeComponentView GarageUpgradeComponent { get; } = new();
    public StationMilestoneRewardComponentView MilestoneRewardComponentView { get; } = new();
    public StationHUDComponentView StationHUDComponentView { get; } = new() { Anchor = Anchor.Top, Margin = new(0, UnderCounters, 0, 0) };
}
