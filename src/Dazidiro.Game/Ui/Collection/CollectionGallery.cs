using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>What players collect: managers, classics and the boxes that hold them.</summary>
sealed class CollectionGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Sheet.Managers", () => Sheet(Enumerable.Range(0, SampleCards.ManagerCount).Select(SampleCards.Manager), 5)),
        new("Sheet.Classics", () => Sheet(Enumerable.Range(0, SampleCards.ClassicCount).Select(SampleCards.Classic), 5)),
        new("Sheet.Outlines", () => new Box(Rgba.Of(0xE9EEF6))
        {
            Anchor = Anchor.Fill,
            Children =
            {
                new Grid
                {
                    Anchor = Anchor.FillMiddle, Columns = 7, Spacing = new(10, 14), Padding = 20,
                    Children = { Everybody.Select(key => new Picture(key, 170) { Tint = Rgba.Black }) },
                },
            },
        }),
        new("Collection.Managers", () => Collection(managers: true)),
        new("Collection.Classics", () => Collection(managers: false)),
        new("Upgrade.Manager", () => Over(managers: true, new UpgradeView(SampleCards.Manager(7) with { Level = 14, LevelCap = 20, Rank = 1 },
            SampleCards.StationOf(7),
            [(PictureKeys.Wrench, "Repairs", "x1.24", "x1.25"), (PictureKeys.Coins, "Income", "+1.8%", "+1.9%")], (1, 2), CurrencyType.ManagerCurrency,
                "128"))),
        new("Upgrade.Classic", () => Over(managers: false, new UpgradeView(SampleCards.Classic(8) with { Level = 20, LevelCap = 20, Rank = 1 }, "Garage 1",
            [(PictureKeys.Lightning, "Speed", "x1.54", "x1.58")], (5, 4), CurrencyType.SuperTruckCurrency, "720"))),
        new("Sheet.Heroes", () => new Box(Rgba.Of(0x7FA8C9))
        {
            Anchor = Anchor.Fill,
            Children = { new Grid { Anchor = Anchor.FillMiddle, Columns = 5,
                Children = { Everybody.Take(SampleCards.ManagerCount).Select(key => new Picture(PictureKeys.Hero(key), 290)) } } },
        }),
        new("Assign.Classic", Assignment),
        new("Assign.Swap", () => new UiNode
        {
            Anchor = Anchor.Fill,
            Children =
            {
                Assignment(), new Box(UiStyle.Shade) { Anchor = Anchor.Fill },
                new AssignmentSwapCard("Garage 1", SampleCards.Classic(8) with { Level = 20, Rank = 1, Boost = "x1.5" },
                    SampleCards.Classic(15) with { Level = 3, Boost = "x1.7" }),
            },
        }),
        new("Sheet.Boxes", BoxSheet),
        new("Box.Closed", () => BoxView.Closed(6, "Ship's Trunk", 5)),
        new("Box.Legendary", () => BoxView.Reveal(5, SampleCards.Manager(18) with { IsNew = true }, "Runs Crane 7", 2)),
        new("Box.Summary", () => BoxView.Summary("Sunday Table",
            [SampleCards.Manager(18) with { IsNew = true }, SampleCards.Manager(16) with { IsNew = true },
                SampleCards.Manager(9) with { Level = 13, Rank = 1 }, SampleCards.Manager(4) with { Level = 31, Rank = 3 }],
            [Tile(GameItemType.ManagerCurrency, "240"), Tile(GameItemType.PremiumCurrency, "15"), Tile(GameItemType.Cash, "1.2M")])),
    ];

    static IEnumerable<string> Everybody =>
        Enumerable.Range(0, SampleCards.ManagerCount).Select(PictureKeys.Manager).Concat(Enumerable.Range(0,
            SampleCards.ClassicCount).Select(PictureKeys.Classic));

    static GameItemView Tile(GameItemType type, string amount) => new(GameItemVisualsResolver.GetIconSprite(type, 0), Rarity.Common) { Text = amount };

    /// <summary>All seven on one shelf, with their names.</summary>
    static UiNode BoxSheet()
    {
        string[] names = ["PaperBag", "PicnicBasket", "RustyToolbox", "RedToolbox", "SundayTable", "ShipsTrunk", "PropBox"];
        var ground = new AnimatedLitBackgroundComponent();
        ground.SetColors(Rgba.Of(0x2A6583), Rgba.Of(0x62AFB4));
        return new UiNode
        {
            Anchor = Anchor.Fill,
            Children =
            {
                ground,
                new Column
                {
                    Anchor = Anchor.FillMiddle, Spacing = 26,
                    Children =
                    {
                        names.Select((name, i) => new Column
                        {
                            Align = Align.Centre, Spacing = 4, Width = 470,
                            Children =
                            {
                                new Picture(PictureKeys.Box(i + 1), 370),
                                new Row { Height = 68, Padding = new(30, 0), Radius = 34, Gradient = UiStyle.Night,
                                    Children = { new Label(LocalizationService.Localize($"Name.Items.{name}"), UiStyle.Bright(36)) } },
                            },
                        }).Chunk(2).Select(pair => new Row { Justify = Align.Centre, Spacing = 40, Children = { pair } }),
                    },
                },
            },
        };
    }

    static UiNode Collection(bool managers) => new()
    {
        Anchor = Anchor.Fill,
        Children =
        {
            managers ? new CollectionView("Managers", SampleCards.ManagersOfAPlayer, managers)
                : new CollectionView("Classics", SampleCards.ClassicsOfAPlayer, managers),
            Counters(managers ? CurrencyType.ManagerCurrency : CurrencyType.SuperTruckCurrency),
        },
    };

    static Row Counters(CurrencyType own) => HudGallery.Counters((CurrencyType.Cash, 48.2e6), (CurrencyType.Premium, 1250), (own, 364));

    /// <summary>A panel that lies on the collection.</summary>
    static UiNode Over(bool managers, UiNode panel) => new()
    {
        Anchor = Anchor.Fill,
        Children = { Collection(managers), new Box(UiStyle.Shade) { Anchor = Anchor.Fill }, panel,
            Counters(managers ? CurrencyType.ManagerCurrency : CurrencyType.SuperTruckCurrency) },
    };

    static UiNode Assignment()
    {
        var view = new AssignmentView("Garage 1", PictureKeys.Forecourt(0, 8));
        view.Trucks.TruckIconImage.Key = PictureKeys.Truck(TruckArchetype.Speedy, 0);
        (view.Trucks.TrucksCountText.Text, view.Trucks.MaxReachedContainer.Active) = ("x3", false);
        view.Trucks.NextUnlockText.Text = LocalizationService.Localize("Panel.Upgrade.Trucks.NextUnlock", 12);
        view.AddStat(PictureKeys.Lightning, "32", "x1.5");
        view.AddStat(PictureKeys.Weight, "24");
        view.AddStat(PictureKeys.Shield, "110");
        view.AddStat(PictureKeys.Hand, "3/s");
        view.AddCard(SampleCards.Classic(8) with { Level = 20, Rank = 1, Boost = "x1.5", WorksAt = "Garage 1" }, isHere: true);
        view.AddCard(SampleCards.Classic(15) with { Level = 3, Boost = "x1.7" });
        view.AddCard(SampleCards.Classic(12) with { Level = 10, Boost = "x1.6", WorksAt = "Garage 2" });
        view.AddCard(SampleCards.Classic(9) with { Level = 9, Boost = "x1.4" });
        view.AddCard(SampleCards.Classic(4) with { Level = 26, Rank = 2, Boost = "x1.4" });
        view.AddCard(SampleCards.Classic(5) with { Level = 17, Rank = 1, Boost = "x1.3" });
        return new UiNode
        {
            Anchor = Anchor.Fill,
            Children = { new Box(Rgba.Of(0x86C9CF)) { Anchor = Anchor.Fill }, new Box(UiStyle.Shade) { Anchor = Anchor.Fill },
                Counters(CurrencyType.SuperTruckCurrency), view },
        };
    }

    static UiNode Sheet(IEnumerable<CardFace> cards, int columns) => new Box(Rgba.Of(0x2A3A68))
    {
        Anchor = Anchor.Fill,
        Children = { new Grid { Anchor = Anchor.FillMiddle, Columns = columns, Spacing = new(16, 34), Padding = 24,
            Children = { cards.Select(card => new CollectionCardView(card)) } } },
    };
}
