/*
 * Lays out the patrol's screen: counters, progress, bolts and refill at the top, a dock with the
 * crew and the action button at the bottom. The constructor builds the whole tree once from the
 * parts exposed as properties, and controllers fill those parts later. After that only the width
 * of the content changes, following the screen in OnUpdate.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The patrol's screen: where one gets to above, who goes and the one large button below, the street between them.</summary>
sealed class PatrolPanelView : CityCleanupPatrolPanelView
{
    /// <summary>
    /// The visible height; Dock adds 56 to it.
    /// </summary>
    const float DockHeight = 528;

    readonly UiNode content;

    public PatrolPanelView()
    {
        Name = "Patrol";
        // Property initializers run before this body, so the parts below already exist when they
        // are placed.
        content = Add(new UiNode
        {
            Anchor = Anchor.FillCentre,
            Children =
            {
                new Column
                {
                    Anchor = Anchor.FillTop, Margin = new(UiStyle.ScreenMargin, 28, UiStyle.ScreenMargin, 0), Spacing = 26,
                    Children =
                    {
                        new Row { Spacing = 18, Children = { Counters, new UiNode { Grow = 1 }, Map } }, ProgressComponentView,
                        new Row { Spacing = 18, Align = Align.Start, Children = { IdleBoltComponentView, Refill } },
                    },
                },
                Dock(),
            },
        });
        // Added after the content, and the blocker last, so that it lies over everything it has to
        // block.
        Children.Add([Offers, Blocker]);
    }

    public Row Counters { get; } = new() { Spacing = 18 };

    /// <summary>Leads home.</summary>
    public PushButton Map { get; } = new("", ButtonStyle.Gray) { Name = "Map", Width = 94, HasPrice = true, Face = { Icon = PictureKeys.Map } };
    public CityCleanupProgressComponentView ProgressComponentView { get; } = new();
    public IdleBoltComponentView IdleBoltComponentView { get; } = new();
    public CityCleanupPatrolFuelButtonView Refill { get; } = new();
    public CityCleanupPatrolAssignComponentView TruckAssignComponentView { get; } = new();
    public CityCleanupPatrolActionComponentView ActionComponentView { get; } = new();

    /// <summary>Cash and marbles for a commercial, as in the yard.</summary>
    public Column Offers { get; } = new() { Anchor = Anchor.TopRight, Position = new(-UiStyle.ScreenMargin, 276), Spacing = UiStyle.Gap, Align = Align.End };

    /// <summary>Nothing can be pressed while the crew is busy.</summary>
    public Button Blocker { get; } = new(Rgba.Clear) { Name = "Busy", Anchor = Anchor.Fill, Active = false, TakesTouches = true };

    /// <summary>
    /// Runs on each update, so a change of the screen's size is picked up without an event.
    /// </summary>
    protected override void OnUpdate() => content.Width = UiStyle.FullWidth(Size.X);

    /// <summary>
    /// The box is 56 taller than what is seen and pushed down by as much, which hides its lower
    /// edge below the screen.
    /// </summary>
    Box Dock() => new(FourCornerColor.Of(0x35437A, 0x1B2547), 56)
    {
        Anchor = Anchor.FillBottom, Height = DockHeight + 56, Position = new(0, 56), Shadow = UiStyle.PanelShadow,
        Children =
        {
            new Column
            {
                // The negative top margin lets the crew's cards stand out 26 above the dock's
                // edge.
                Anchor = Anchor.FillTop, Margin = new(UiStyle.ScreenMargin, -26, UiStyle.ScreenMargin, 0), Spacing = 36,
                Children = { TruckAssignComponentView, ActionComponentView },
            },
        },
    };
}
