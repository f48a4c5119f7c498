/*
 * Builds screens of the collection from fixed sample cards, so that the views can be looked at
 * without a running game. Each entry pairs a name with a function that makes its node tree when it
 * is called. The helpers do by hand what controllers do elsewhere: they make a view, fill its
 * texts and containers and call its Show methods in order. Over stacks a panel between the
 * collection and the currency counters, and Assign.Swap lays the popup on the assignment screen in
 * the same way. Changes to the members that views offer therefore show up here at once.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>What players collect: managers, classics and the boxes that hold them.</summary>
sealed class CollectionGallery : IGallery
{
    /// <summary>
    /// Reading this makes only names and functions. No view exists until an entry's function runs,
    /// and running it again gives a new tree, so no entry can pass its state to another.
    /// </summary>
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
                    // One tint for all and a pale ground leave only the shapes to tell the
                    // pictures apart.
                    Anchor = Anchor.FillMiddle, Columns = 7, Spacing = new(10, 14), Padding = 20,
                    Children = { Everybody.Select(key => new Picture(key, 170) { Tint = Rgba.Black }) },
                },
            },
        }),
        new("Collection.Managers", () => Collection(managers: true)),
        new("Collection.Classics", () => Collection(managers: false)),
        new("Upgrade.Manager", () => Over(managers: true, Upgrade(SampleCards.Manager(7) with { Level = 14, LevelCap = 20, Rank = 1 }, SampleCards.StationOf(7),
            [(PictureKeys.Wrench, "Repairs", "×1.24", "×1.25"), (PictureKeys.Coins, "Income", "+1.8%", "+1.9%")], (1, 2), CurrencyType.ManagerCurrency,
            "128"))),
        new("Upgrade.Classic", () => Over(managers: false, Upgrade(SampleCards.Classic(8) with { Level = 20, LevelCap = 20, Rank = 1 }, "Garage 1",
            [(PictureKeys.Lightning, "Speed", "×1.54", "×1.58")], (5, 4), CurrencyType.SuperTruckCurrency, "720"))),
        new("Sheet.Heroes", () => new Box(Rgba.Of(0x7FA8C9))
        {
            Anchor = Anchor.Fill,
            Children = { new Grid { Anchor = Anchor.FillMiddle, Columns = 5,
                Children = { Everybody.Take(SampleCards.ManagerCount).Select(key => new Picture(PictureKeys.Hero(key), 290)) } } },
        }),
        new("Assign.Classic", Assignment),
        new("Assign.Swap", () => new UiNode { Anchor = Anchor.Fill, Children = { Assignment(), Swap() } }),
        new("Sheet.Boxes", BoxSheet),
        new("Box.Inside", Inside),
        new("Box.Closed", () => Box(view => view.ShowClosed(6, "Ship's Trunk", 5))),
        new("Box.Legendary", () => Box(view =>
        {
            // The box number counts from 1, as in BoxSheet: 5 goes with SundayTable, the fifth
            // name there. ShowClosed comes before ShowCard, so the card appears in a view that
            // already knows its box.
            view.ShowClosed(5, "Sunday Table", 3);
            view.ShowCard(SampleCards.Manager(18) with { IsNew = true }, new Label("Runs Crane 7", UiStyle.Bright(58)), 2, isFirst: true);
        })),
        new("Box.Summary", () => Box(view =>
        {
            // Two cards are marked as new and two come with a level and a rank, so both kinds
            // stand side by side. Each "with" makes a changed copy and leaves the sample card as
            // it was.
            view.ShowClosed(5, "Sunday Table", 7);
            view.ShowSummary([SampleCards.Manager(18) with { IsNew = true }, SampleCards.Manager(16) with { IsNew = true },
                SampleCards.Manager(9) with { Level = 13, Rank = 1 }, SampleCards.Manager(4) with { Level = 31, Rank = 3 }],
                [Tile(GameItemType.ManagerCurrency, "240"), Tile(GameItemType.PremiumCurrency, "15"), Tile(GameItemType.Cash, "1.2M")], isMoreToCome: false);
        })),
    ];

    /// <summary>
    /// Managers must come first: Sheet.Heroes takes the first ManagerCount keys and asks for a hero
    /// picture of each. With classics in front it would ask for theirs instead.
    /// </summary>
    static IEnumerable<string> Everybody =>
        Enumerable.Range(0, SampleCards.ManagerCount).Select(PictureKeys.Manager).Concat(Enumerable.Range(0,
            SampleCards.ClassicCount).Select(PictureKeys.Classic));

    /// <summary>
    /// Fills the view without a model. The guaranteed part shows amounts, such as ×2, and the bonus
    /// part shows chances, such as 60%.
    /// </summary>
    static UiNode Inside()
    {
        // The braces after BoxImage and NameText set properties of nodes that the view made
        // itself. They do not put new nodes in their place.
        var view = new GachaInfoPanelView
        {
            HeaderText = LocalizationService.Localize("Panel.GachaInfo.Title.Managers"), BoxImage = { Key = PictureKeys.Box(2) },
            NameText = { Text = "Picnic Basket" },
        };
        view.GuaranteedItemsContainer.Children.Add([Card(Rarity.Common, "×2"), Tile(GameItemType.ManagerCurrency, "120")]);
        view.BonusItemsContainer.Children.Add([Card(Rarity.Rare, "60%"), Card(Rarity.Epic, "20%")]);
        return view;

        // The picture is the same for each card, so only the rarity and the text tell them apart.
        static GameItemView Card(Rarity rarity, string text) => new(PictureKeys.AnyCard, rarity) { Text = text };
    }

    /// <summary>
    /// Runs the steps of an entry on a fresh view and returns it as the last step left it. This
    /// lets an entry call several Show methods in a row and still be a single expression.
    /// </summary>
    static ToolboxFeedbackPanelView Box(Action<ToolboxFeedbackPanelView> show)
    {
        var view = new ToolboxFeedbackPanelView();
        show(view);
        return view;
    }

    /// <summary>
    /// The picture follows from the type alone, and the rarity is Common for each of them, so a
    /// tile never hints at a rare find.
    /// </summary>
    static GameItemView Tile(GameItemType type, string amount) => new(GameItemVisualsResolver.GetIconSprite(type, 0), Rarity.Common) { Text = amount };

    /// <summary>All seven on one shelf, with their names.</summary>
    static UiNode BoxSheet()
    {
        // The order is that of the box pictures, which count from 1: PaperBag at index 0 gets
        // Box(1), PropBox at index 6 gets Box(7). Each name is also the end of a text key, such as
        // Name.Items.PaperBag, so a name can be neither moved nor respelled on its own. In pairs,
        // seven names make three full rows and a last one with a single box, which is centred.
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

    /// <summary>
    /// Both tabs get their cards whichever is asked for. The flag only chooses the title, the tab
    /// to show and the third counter.
    /// </summary>
    static UiNode Collection(bool managers)
    {
        var view = new CardCollectionPanelView { HeaderText = { Text = LocalizationService.Localize(managers ? "Label.Managers" : "Label.Trucks") } };
        view.ManagerTabView.Show(SampleCards.ManagersOfAPlayer.Select(card => new ManagerCollectionCardView(card)));
        view.TruckTabView.Show(SampleCards.ClassicsOfAPlayer.Select(card => new ManagerCollectionCardView(card)));
        // Both tabs are told the same chosen type, not just the one that should appear, because
        // the other has to learn that it is not meant.
        foreach (var tab in new[] { view.ManagerTabView, view.TruckTabView })
            tab.UpdateTab(managers ? CardCollectionTabType.Managers : CardCollectionTabType.Trucks, isUnlocked: true);
        return new() { Anchor = Anchor.Fill, Children = { view, Counters(managers ? CurrencyType.ManagerCurrency : CurrencyType.SuperTruckCurrency) } };
    }

    /// <summary>
    /// Takes the place of CardUpgradePanelController, which feeds the same Show methods from the
    /// streams of a model. Here each is called once with fixed values.
    /// </summary>
    static ManagerUpgradePanelView Upgrade(CardFace card, string place, (string Icon, string Label, string Now, string Next)[] stats,
        (int Has, int Needs) copies, CurrencyType currency, string cost)
    {
        var view = new ManagerUpgradePanelView { StationText = place };
        view.ShowHero(card);
        view.ShowLevel(card.Level, card.LevelCap);
        view.ShowCopies(copies.Has, copies.Needs);
        // Worked out from the card: level 14 of 20 needs no promotion, level 20 of 20 does. The
        // two upgrade entries thus show both states of the buttons.
        view.ShowButtons(needsPromotion: card.Level >= card.LevelCap, isMax: false);
        view.Stats.Children.Add(stats.Select(stat => new BeforeAfterRow { Icon = stat.Icon, Label = stat.Label, Now = stat.Now, Next = stat.Next }));
        (view.UpgradeButton.Icon, view.UpgradeButton.Text) = (PictureKeys.Currency(currency), $"{LocalizationService.Localize("Label.Upgrade")} {cost}");
        return view;
    }

    /// <summary>
    /// Cash and premium currency are the same on each screen, and only the third counter changes
    /// with what is being collected.
    /// </summary>
    static Row Counters(CurrencyType own) => HudGallery.Counters((CurrencyType.Cash, 48.2e6), (CurrencyType.Premium, 1250), (own, 364));

    /// <summary>A panel that lies on the collection.</summary>
    static UiNode Over(bool managers, UiNode panel) => new()
    {
        Anchor = Anchor.Fill,
        Children = { Collection(managers), panel,
            Counters(managers ? CurrencyType.ManagerCurrency : CurrencyType.SuperTruckCurrency) },
    };

    /// <summary>
    /// A garage with its present classic and the cards that could take its place. The first card
    /// works at Garage 1, the garage in the title, and is therefore the one marked as being here.
    /// </summary>
    static UiNode Assignment()
    {
        var view = new TruckAssignmentPanelView { CurrentGarageText = { Text = "Garage 1" } };
        var trucks = view.GarageUpgradeComponentView;
        trucks.TruckIconImage.Key = PictureKeys.Truck(TruckArchetype.Speedy, 0);
        (trucks.TrucksCountText.Text, trucks.NextUnlockText.Text, trucks.MaxReachedContainer.Active) = ("×3", "Next truck: Lv 12", false);
        view.ShowForecourt(0, 8);
        // Zip stops at the shorter side. A fifth stat view would keep its own text, and a fifth
        // text would be dropped, both without an error.
        foreach (var (stat, text) in view.StatViews.Zip(["32", "24", "110", "3/s"])) stat.StatText = text;
        view.StatViews[0].Boost = "×1.5";
        Add(8, "×1.5", level: 20, rank: 1, worksAt: "Garage 1").IsHere = true;
        Add(15, "×1.7", level: 3);
        Add(12, "×1.6", level: 10, worksAt: "Garage 2");
        Add(9, "×1.4", level: 9);
        Add(4, "×1.4", level: 26, rank: 2);
        Add(5, "×1.3", level: 17, rank: 1);
        return new UiNode
        {
            Anchor = Anchor.Fill, Children = { new Box(Rgba.Of(0x86C9CF)) { Anchor = Anchor.Fill }, view, Counters(CurrencyType.SuperTruckCurrency) },
        };

        // Returns the new card so that the caller can go on setting it, as is done with IsHere.
        // Without worksAt the classic has no garage, and without a rank it has no stars.
        TruckAssignmentCardView Add(int id, string boost, int level, int rank = 0, string? worksAt = null) => view.ItemsContainer.Add(
            new TruckAssignmentCardView(SampleCards.Classic(id) with { Level = level, Rank = rank, Boost = boost, WorksAt = worksAt }));
    }

    /// <summary>
    /// Uses classics 8 and 15 with the levels and boosts they have in Assignment, because
    /// Assign.Swap shows the popup over that screen and the numbers should agree.
    /// </summary>
    static TruckAssignmentPopupView Swap()
    {
        var popup = new TruckAssignmentPopupView
        {
            Garage = "Garage 1", DescriptionText = { Text = LocalizationService.Localize("Popup.Assignment.Truck.Description", "Garage 1") },
            CardText = { Text = LocalizationService.Localize("Popup.Assignment.Truck.Card.Description", "Garage 1") },
        };
        popup.Show(SampleCards.Classic(8) with { Level = 20, Rank = 1, Boost = "×1.5" }, SampleCards.Classic(15) with { Level = 3, Boost = "×1.7" });
        return popup;
    }

    /// <summary>
    /// Lays any cards out in a grid with a fixed number of columns, in the order in which they
    /// come.
    /// </summary>
    static UiNode Sheet(IEnumerable<CardFace> cards, int columns) => new Box(Rgba.Of(0x2A3A68))
    {
        Anchor = Anchor.Fill,
        Children = { new Grid { Anchor = Anchor.FillMiddle, Columns = columns, Spacing = new(16, 34), Padding = 24,
            Children = { cards.Select(card => new ManagerItemCardView(card)) } } },
    };
}
