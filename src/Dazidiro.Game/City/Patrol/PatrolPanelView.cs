using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The patrol's screen: where one gets to above, who goes and the one large button below, the street between them.</summary>
sealed class PatrolPanelView : CityCleanupPatrolPanelView
{
    const float DockHeight = 528;

    public PatrolPanelView()
    {
        Name = "Patrol";
        BestCrew.KnownAs(ArrowLocation.CityCleanupAssignButton);
        Clean.KnownAs(ArrowLocation.CityCleanupCleanButton);
        Clean.Face.Put(new Row { Align = Align.Centre, Spacing = 4, Children = { new Picture(PictureKeys.Currency(CurrencyType.CityCleanupCurrency), 84),
            Fuel } });
        Battle.Children.Add([
            Glow, new Box(Rgba.White.Fade(0.6f), 22) { Anchor = Anchor.Fill, Margin = new(14, 14, 14, 76), TakesTouches = false }, Heap, Corner, BattleBadge,
        ]);
        Add(new UiNode
        {
            Anchor = Anchor.FillCentre, Width = UiTree.ReferenceSize.X,
            Children =
            {
                new Column
                {
                    Anchor = Anchor.FillTop, Margin = new(UiStyle.ScreenMargin, 28, UiStyle.ScreenMargin, 0), Spacing = 26,
                    Children =
                    {
                        new Row { Spacing = 18, Children = { Counters, new UiNode { Grow = 1 }, Map } }, Treasure,
                        new Row { Spacing = 18, Align = Align.Start, Children = { Bolts, Refill } },
                    },
                },
                Dock(),
            },
        });
        Add(Blocker);
    }

    public Row Counters { get; } = new() { Spacing = 18 };

    /// <summary>Leads home.</summary>
    public PushButton Map { get; } = new("", ButtonStyle.Gray) { Name = "Map", Width = 94, Face = { Icon = PictureKeys.Map } };
    public CityCleanupProgressComponentView Treasure { get; } = new();
    public IdleBoltComponentView Bolts { get; } = new();
    public CityCleanupPatrolFuelButtonView Refill { get; } = new();

    public IReadOnlyList<TruckAssignSlotComponentView> Crew { get; } =
        [.. Enumerable.Range(0, 4).Select(i => new TruckAssignSlotComponentView { Name = $"Crew{i}" })];

    /// <summary>What they can do together.</summary>
    public Label CrewPower { get; } = new("", UiStyle.Bright(46)) { Align = Align.Centre };
    public PushButton BestCrew { get; } = new(LocalizationService.Localize("CityCleanup.Panel.Patrol.Best"), ButtonStyle.Blue) { Name = "BestCrew",
        Height = 96 };

    public StepTabs Steps { get; } = new();
    public PushButton Clean { get; } = new(LocalizationService.Localize("CityCleanup.Panel.Patrol.Clean"), ButtonStyle.Green) { Name = "Clean", Height = 158,
        Face = { TextStyle = new(66) } };
    public Label Fuel { get; } = new("", UiStyle.Bright(56));

    /// <summary>The heap at the end of the corner.</summary>
    public PushButton Battle { get; } = new("", ButtonStyle.Blue) { Name = "Battle", Width = 250, Height = 240 };
    public Picture Heap { get; } = new("", 268) { Anchor = Anchor.Bottom, Position = new(0, -48) };
    public Label Corner { get; } = new("", UiStyle.Bright(48)) { Anchor = Anchor.Bottom, Position = new(0, -16) };
    public AlertBadge BattleBadge { get; } = new();

    /// <summary>The crew can win.</summary>
    public Box Glow { get; } = new(Rgba.Clear, 40) { Anchor = Anchor.Fill, Margin = 20, Shadow = new(70, Rgba.Of(0xC8FF9A, 0.95f)), TakesTouches = false };

    /// <summary>Nothing can be pressed while the crew is busy.</summary>
    public Box Blocker { get; } = new(Rgba.Clear) { Name = "Busy", Anchor = Anchor.Fill, Active = false, TakesTouches = true };

    Box Dock() => new(FourCornerColor.Of(0x35437A, 0x1B2547), 56)
    {
        Anchor = Anchor.FillBottom, Height = DockHeight + 56, Position = new(0, 56), Shadow = UiStyle.PanelShadow,
        Children =
        {
            new Column
            {
                Anchor = Anchor.FillTop, Margin = new(UiStyle.ScreenMargin, -26, UiStyle.ScreenMargin, 0), Spacing = 36,
                Children =
                {
                    new Row { Spacing = 14, Children = { Crew, new Column { Grow = 1, Spacing = 14, Justify = Align.End,
                        Children = { CrewPower, BestCrew } } } },
                    new Row { Spacing = 20, Align = Align.End, Children = { new Column { Grow = 1, Spacing = 14, Children = { Steps, Clean } }, Battle } },
                },
            },
        },
    };
}
