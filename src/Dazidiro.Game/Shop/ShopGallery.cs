/*
 * Builds sample views of the shop for the gallery, with fixed texts, prices and pictures in place
 * of live offers. Entries pairs each name with a function, so a view is only built when its
 * function is called, and each call builds a new one. Shop fills the whole panel; the other
 * builders show cards, grounds, buttons and popups in states that are hard to bring about in play.
 * They share small helpers for tiles, film buttons, badges and the wall behind the cards.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Shop;

sealed class ShopGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Shop", () => Shop(0)),
        new("Shop.Lower", () => Shop(1518)),
        new("Shop.End", () => Shop(2100)),
        new("Shop.Opening", () =>
        {
            // The cast holds because Shop returns the ShopPanelView it made, though it declares
            // only a UiNode. If it ever wraps the panel in another node, this entry breaks when it
            // is opened.
            var shop = (ShopPanelView)Shop(0);
            shop.Shutter.Active = true;
            // A fixed value holds the shutter at one moment of the opening, so that the entry
            // shows it without waiting for an animation.
            shop.Shutter.Rolled = 0.45f;
            return shop;
        }),
        new("Shop.Cards", Cards),
        new("Shop.Grounds", Grounds),
        new("Shop.Buttons", Buttons),
        new("Shop.Popup", Popup),
        new("Shop.Chain", Chain),
        new("Shop.ChainOfMany", ChainOfMany),
        new("Shop.ChainDone", () => new ChainShopPackagePopupPanelView { Title = "Three courses", IsChainCompleted = true }),
        new("Shop.Combo", Combo),
        new("Shop.Bubble", () => new ShopPackageBubbleView { Key = "Stall.Starter", TimerView = { Timer = "1d 23h" }, DiscountBadgeView = { Text = "-20%" } }),
    ];

    static UiNode Shop(float offset)
    {
        // The sections are chosen so that one screen shows many states of an offer: discounted,
        // free, with a film, recharging, at a plain price and too dear. Fuel also has a counter of
        // its own.
        var shop = new ShopPanelView();
        UiNode[] sections =
        [
            new BigSingleItemShopOfferView(isVertical: false, new ShopPurchaseButtonView().Price(80, 100))
            {
                Title = "Starter pack", Key = "Stall.Starter", GameItemContainer = { Children = { StarterItems(0) } },
                TimerView = { Timer = "1d 23h" }, DiscountBadge = { Text = "-20%" },
            },
            new ShopSectionView("Marbles",
                new("Stall.Marbles", "10", new ShopPurchaseButtonView().Free()),
                Tagged("Free 2/3", UiStyle.Purple, new("Stall.Marbles.Bag", "15", Film()))),
            new ShopSectionView("Boxes",
                new("Box.1", "Paper Bag", new ShopPurchaseButtonView().Recharging("7h 12m", 0.1f)),
                new("Box.2", "Picnic Basket", new ShopPurchaseButtonView().Price(60))),
            new ShopSectionView("Cash",
                Tagged("1h", UiStyle.Blue, new(PictureKeys.EarlyPay, "934K", Film())),
                Tagged("4h", UiStyle.Blue, new("Stall.Pay.Bundle", "3.74M", new ShopPurchaseButtonView().Price(40))),
                Tagged("1d", UiStyle.Blue, new("Stall.Pay.Sack", "22.4M", new ShopPurchaseButtonView().TooDear(150)))),
            new ShopSectionView("Sandwiches", new SingleItemShopOfferView("Stall.Sandwiches", "100", new ShopPurchaseButtonView().Price(30))),
            new ShopSectionView("Toolboxes", new SingleItemShopOfferView("Box.4", "Red Toolbox", new ShopPurchaseButtonView().Price(80))),
            new ShopSectionView("Bolts", new SingleItemShopOfferView("Stall.Bolts", "100", new ShopPurchaseButtonView().Price(30))),
            new ShopSectionView("Fuel", new SingleItemShopOfferView("Stall.Fuel", "50", new ShopPurchaseButtonView().Price(30)))
            {
                Counter = HudGallery.Counter(CurrencyType.CityCleanupCurrency, 12),
            },
        ];
        shop.Sections.Children.Add(sections);
        // Comes after the sections are added, so that the cat is raised above what is there by
        // then.
        shop.Cat.BringToFront();
        // Eight buttons for the eight sections above. Nothing here ties them together, so a new
        // section needs its button added by hand. The same goes for hasFreeOffer, which is set for
        // Marbles, with its free and film offers, and for Cash, with its film.
        shop.SectionButtonContainer.Children.Add([
            new ShopSectionScrollView("Stall.Starter", ButtonStyle.Blue),
            new ShopSectionScrollView("Stall.Marbles", ButtonStyle.Blue, hasFreeOffer: true),
            new ShopSectionScrollView("Box.2", ButtonStyle.Blue),
            new ShopSectionScrollView(Currency(CurrencyType.Cash), ButtonStyle.Blue, hasFreeOffer: true),
            new ShopSectionScrollView("Stall.Sandwiches", ButtonStyle.Blue),
            new ShopSectionScrollView("Stall.Bolts", ButtonStyle.Blue),
            new ShopSectionScrollView("Box.4", ButtonStyle.Blue),
            new ShopSectionScrollView("Stall.Fuel", ButtonStyle.Blue),
        ]);
        // The entries for the top, the lower part and the end differ only in this number. It
        // depends on how tall the sections are, so 1518 and 2100 have to be looked at again when
        // sections are added or change their height.
        shop.ShopSectionContainer.Offset = offset;
        shop.Add(HudGallery.Counters((CurrencyType.Premium, 112), (CurrencyType.ManagerCurrency, 40), (CurrencyType.SuperTruckCurrency, 25)));
        return shop;
    }

    /// <summary>
    /// Changes the offer it is given and hands the same one back, so that it can be wrapped around
    /// a constructor call in the middle of a section's list.
    /// </summary>
    static SingleItemShopOfferView Tagged(string text, FourCornerColor colour, SingleItemShopOfferView offer)
    {
        offer.Badge.Show(text, colour);
        return offer;
    }

    static UiNode Cards()
    {
        // The upright form of the card, with a description and with named tiles, which the wide
        // card in Shop does without.
        var vertical = new BigSingleItemShopOfferView(isVertical: true, new ShopPurchaseButtonView().Price(80, 100))
        {
            Title = "Starter pack", Description = "A good start for people who don't like to wait", Key = "Stall.Starter",
            TimerView = { Timer = "1d 23h" }, DiscountBadge = { Text = "-20%" },
        };
        // Zip stops at the shorter side: two tiles meet two names. A third starter item without a
        // third name would be missing from this card, with no error.
        foreach (var (tile, name) in StarterItems(0).Zip(["Early Pay", "Sandwiches"]))
        {
            vertical.GameItemContainer.Add(tile);
            // Captions can be null by its type, and the ! takes it as present for this upright
            // card. Whoever copies this for another container has to make sure of that first.
            tile.SetCaption(name, vertical.GameItemContainer.Captions!);
        }
        // An owned box next to one for sale, to compare the two. IsOwned on the card and Owned on
        // its button are set separately and have to agree.
        var shelf = new ShopSectionView("Boxes",
            new("Box.1", "Paper Bag", new ShopPurchaseButtonView().Owned()) { IsOwned = true },
            new SingleItemShopOfferView("Box.2", "Picnic Basket", new ShopPurchaseButtonView().Price(60))
            {
                TitleColour = new(UiStyle.Green, IsTextBright: true),
            });
        return OnWall([vertical, shelf]);
    }

    static UiNode Grounds()
    {
        // One card for each value of the enum, so a new gradient turns up here by itself. The
        // colours come from a newly made ShopOfferConfig, so they are its defaults and not those
        // of a configuration in use.
        var cards = Enum.GetValues<BackgroundColorGradientType>().Select(type =>
            new BigSingleItemShopOfferView(isVertical: false, new ShopPurchaseButtonView().Price(80, 100))
            {
                Title = "Starter pack", Key = "Stall.Starter", GameItemContainer = { Children = { StarterItems(0) } },
                Ground = new ShopOfferConfig().GetBackgroundColorGradient(type),
            });
        return OnWall(cards);
    }

    /// <summary>
    /// The wall comes before the column among the children, so that the cards lie on top of it. It
    /// takes finished cards only and sets nothing on them.
    /// </summary>
    static UiNode OnWall(IEnumerable<UiNode> cards) => new()
    {
        Anchor = Anchor.Fill,
        Children =
        {
            new StallWall { Anchor = Anchor.Fill },
            new Column { Anchor = Anchor.FillTop, Margin = new(28, 60), Spacing = 40, Children = { cards } },
        },
    };

    /// <summary>
    /// The defaults give a film that can be watched now. With isThere false there is none, and with
    /// isLoading true as well it is still on its way. Both button texts are set each time, so the
    /// button has the right one in each state.
    /// </summary>
    static ShopPurchaseButtonView Film(bool isThere = true, bool isLoading = false)
    {
        var view = new ShopPurchaseButtonView().Film();
        (view.RewardedVideoButton.AvailableButtonText, view.RewardedVideoButton.UnavailableButtonText) = ("Take", "Not now");
        (view.RewardedVideoButton.IsAvailable, view.RewardedVideoButton.IsLoading) = (isThere, isLoading);
        return view;
    }

    static UiNode Buttons()
    {
        (string, ShopPurchaseButtonView)[] states =
        [
            ("Enough marbles", new ShopPurchaseButtonView().Price(80)), ("Cheaper now", new ShopPurchaseButtonView().Price(80, 100)),
            ("Not enough marbles", new ShopPurchaseButtonView().TooDear(150)), ("Costs nothing", new ShopPurchaseButtonView().Free()),
            ("A short film", Film()), ("Fills up again", new ShopPurchaseButtonView().Recharging("3h 12m", 0.6f)),
            ("Owned", new ShopPurchaseButtonView().Owned()), ("No film now", Film(isThere: false)),
            ("Film on its way", Film(isThere: false, isLoading: true)),
            ("Its turn comes later", new ShopPurchaseButtonView().Locked(Currency(CurrencyType.Premium), "90")),
        ];
        // Each state becomes a column with its name above the button, since many of the buttons
        // could not be told apart by their looks alone.
        var cells = states.Select(state => new Column
        {
            Spacing = 14, Children = { new Label(state.Item1, UiStyle.Dark(34) with { Color = UiStyle.SoftInk }) { Align = Align.Centre }, state.Item2 },
        });
        // Ten states in two columns make five rows. The grid is centred and does not scroll, so
        // many more states may not fit the screen.
        var grid = new Grid { Anchor = Anchor.FillMiddle, Columns = 2, Margin = new(60, 0), Spacing = new(48, 56), Children = { cells } };
        return new UiNode { Anchor = Anchor.Fill, Children = { new StallWall { Anchor = Anchor.Fill }, grid } };
    }

    static UiNode Popup()
    {
        var popup = new GenericShopPackagePopupPanelView
        {
            Title = "Starter pack", SubHeader = "Once only", Key = "Stall.Starter", TimerView = { Timer = "1d 23h" }, DiscountBadge = { Text = "-20%" },
            GameItemContainerView = { Children = { StarterItems(0) } },
        };
        // Set after the initializer because Price is a method and the popup has made the button
        // itself. The current price comes first, then the old one: 80 instead of 100 is a fifth
        // less, which the badge states as -20%. The badge is plain text and does not follow the
        // price.
        popup.PurchaseButtonView.Price(80, 100);
        return popup;
    }

    static UiNode Combo()
    {
        var popup = new ComboShopPackagePopupPanelView { Title = "For the road", TimerView = { Timer = "5h 40m" }, DiscountBadge = { Text = "-17%" } };
        foreach (var (name, price) in new[] { ("Half a shift", 60), ("Full tray", 30) })
        {
            // Add returns the view it was given, so the price can still be set on its button once
            // it is in the popup.
            var contents = popup.Packages.Add(new ComboShopPackageContentsView(name) { ItemsContainer = { Children = { StarterItems(0) } } });
            contents.PurchaseButton.Price(price);
        }
        // 90 is the sum of the two packages, 60 and 30. Paying 75 saves 15, which is 16.7 percent
        // and stands rounded as -17% in the badge. Whoever changes a price in the loop has to work
        // out these numbers again.
        popup.PurchaseAllButton.Price(75, 90);
        return popup;
    }

    /// <summary>
    /// Makes new tiles at each call, so each card gets its own and can change them, as Cards does
    /// with the captions. Cards also counts on there being exactly two.
    /// </summary>
    static GameItemView[] StarterItems(float size) =>
        [new(PictureKeys.EarlyPay, Rarity.Common, size) { Text = "4h" }, new(Currency(CurrencyType.ManagerCurrency), Rarity.Common, size) { Text = "100" }];

    static UiNode Chain()
    {
        var popup = new ChainShopPackagePopupPanelView { Title = "Three courses", SubHeader = "One after the other", TimerView = { Timer = "5h 40m" } };
        // The first step is free and open, and the others wait for the one before. The look of the
        // button and isUnlocked are passed separately, so a step needs both changed together. The
        // locked buttons show what they will ask for later: a film, then 90 of the premium
        // currency.
        popup.Show(
            new(0, "Box.1", "Paper Bag", new ShopPurchaseButtonView().Free(), isUnlocked: true),
            new(1, "Box.2", "Picnic Basket", new ShopPurchaseButtonView().Locked(PictureKeys.Play, "Take"), isUnlocked: false),
            new(2, "Box.5", "Sunday Table", new ShopPurchaseButtonView().Locked(Currency(CurrencyType.Premium), "90"), isUnlocked: false));
        return popup;
    }

    static UiNode ChainOfMany()
    {
        var popup = new ChainShopPackagePopupPanelView
        {
            Title = "Three courses", SubHeader = "One after the other", Key = "Stall.Starter", DiscountBadge = { Text = "-20%" },
        };
        // With several items in a step there is no single picture, so the key is null and the
        // tiles go into GameItemsContainer. The second step holds two sets, four tiles, to show
        // how a fuller one is laid out.
        popup.Show(
            new(0, null, "Early Pay, Sandwiches", new ShopPurchaseButtonView().Free(), isUnlocked: true)
            {
                GameItemsContainer = { Children = { StarterItems(0) } },
            },
            new(1, null, "Early Pay, Sandwiches", new ShopPurchaseButtonView().Locked(Currency(CurrencyType.Premium), "90"), isUnlocked: false)
            {
                GameItemsContainer = { Children = { StarterItems(0), StarterItems(0) } },
            });
        return popup;
    }

    static string Currency(CurrencyType type) => PictureKeys.Currency(type);
}
