/*
 * Opens the collection on one of two tabs and fills both with a card per truck and manager. OnOpen
 * makes cards if none are left, wires up the tabs and goes through SelectTab, and OnClose undoes
 * the wiring. Two lifetimes divide the work: panelLifecycle holds what belongs to one opening,
 * while cards holds the buttons and their subscriptions until a countdown has run out. Inside
 * SpawnCards each card follows its model and passes taps on to the upgrade panel or to the hint.
 */
using System.Reactive.Linq;
using Dazidiro.Frame;
using Dazidiro.Progression;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Shows whom the player has and who is missing. Its cards stay for a while after it has closed, as people look again.</summary>
public sealed class CardCollectionPanelController : PanelController<CardCollectionPanelView>
{
    /// <summary>
    /// Reopening after 20 seconds finds the same cards, after 40 seconds they are made again.
    /// </summary>
    const float SecondsThatCardsStay = 30;

    readonly IManagerCollectionModel managers;
    readonly ISuperTruckCollectionModel trucks;
    readonly ICardCollectionPanelModel model;
    readonly IManagerUpgradePanelModel managerUpgrades;
    readonly ISuperTruckUpgradePanelModel truckUpgrades;
    readonly INotificationBadgesHubModel badges;
    readonly IPanelScrollingModel scrolling;
    readonly IFeedbackBannerModel banner;
    readonly MissingCardHint hint;
    readonly ILogger logger;
    readonly IReadOnlyReactiveProperty<bool> hasManagers, hasTrucks;
    readonly ICustomLifecycle panelLifecycle;
    readonly CountdownLifecycle cards;
    /// <summary>
    /// Outlives each opening, so that TabToShow can come back to it.
    /// </summary>
    CardCollectionTabType selectedTab = CardCollectionTabType.Trucks;
    /// <summary>
    /// While this is true, a changed collection does not clear the cards, so they are not taken
    /// from under the player.
    /// </summary>
    bool isOpen;

    public CardCollectionPanelController(
        IViewFactory<CardCollectionPanelView> views, IPanelControllerDependenciesProvider dependencies, IManagerCollectionModel managers,
        ISuperTruckCollectionModel trucks, ICardCollectionPanelModel model, IManagerUpgradePanelModel managerUpgrades,
        ISuperTruckUpgradePanelModel truckUpgrades, INotificationBadgesHubModel badges, IPanelScrollingModel scrolling, IFeedbackBannerModel banner,
        IFeatureUnlockCollectionModel features, MissingCardHint hint, ILogger logger)
        : base(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: true)
    {
        (this.managers, this.trucks, this.model, this.managerUpgrades, this.truckUpgrades) = (managers, trucks, model, managerUpgrades, truckUpgrades);
        (this.badges, this.scrolling, this.banner, this.hint, this.logger) = (badges, scrolling, banner, hint, logger);
        (hasManagers, hasTrucks) = (features[FeatureId.Managers].IsUnlocked, features[FeatureId.TruckCollection].IsUnlocked);
        panelLifecycle = CustomLifecycle.Create(Disposer);
        cards = new(SecondsThatCardsStay, MainThread.Scheduler, Disposer);
    }

    protected override void InitializeView()
    {
        // Another balance brings other people.
        managers.Managers.MergeAsUnit(trucks.Trucks).Where(_ => !isOpen).Subscribe(cards.ResetImmediately).AddTo(Disposer);
        // Names are localized when a face is made, so cards from before a change of language would
        // keep the old words.
        LocalizationService.FollowLanguage(cards.ResetImmediately).AddTo(Disposer);
    }

    protected override void OnOpen()
    {
        // One unlocked kind is enough. With both locked it leaves before isOpen is set or a card
        // is made.
        if (!hasManagers.Value && !hasTrucks.Value)
        {
            logger.Error("Should not be able to open CardCollectionPanelView when both collection features are locked.");
            Close(skipTransition: true);
            return;
        }
        isOpen = true;
        // Cards left from the last opening still follow their models, so spawning again would show
        // everybody twice.
        if (cards.IsReset)
        {
            SpawnCards(trucks.Trucks.Value, View.TruckTabView, truckUpgrades);
            SpawnCards(managers.Managers.Value, View.ManagerTabView, managerUpgrades);
        }
        // A countdown from the last closing may still be running and would remove the cards while
        // the panel is open.
        cards.CancelCountdown();
        // OnClose ends these subscriptions, so every opening needs them anew.
        SetUpTab(View.ManagerTabView);
        SetUpTab(View.TruckTabView);
        // The cast works because both enums give trucks 0 and managers 1. Any is -1 and has no
        // counterpart, so it is dealt with first.
        SelectTab(model.RequestedTab == CardCollectionPanelModel.Tab.Any ? TabToShow() : (CardCollectionTabType)model.RequestedTab);
        // The setter also stops each list and puts it back to the top, whichever value comes.
        scrolling.ScrollingEnabled.Subscribe(value => View.ManagerTabView.ScrollingEnabled = View.TruckTabView.ScrollingEnabled = value)
            .AddTo(panelLifecycle);
        (selectedTab == CardCollectionTabType.Managers ? View.ManagerTabView : View.TruckTabView).PlayArrival();
    }

    protected override void OnClose()
    {
        // Order of lifetimes: tab taps and scrolling end now, the cards merely start their
        // countdown.
        panelLifecycle.Reset();
        cards.Reset();
        isOpen = false;
    }

    void SpawnCards(IEnumerable<IManagerModel> models, CardCollectionTabComponentView tab, ISwipeUpgradePanelModel upgrades)
    {
        var buttons = new List<(IManagerModel Model, ManagerCollectionCardView Button)>();
        foreach (var person in models)
        {
            var button = new ManagerCollectionCardView(person.ToFace()) { Name = $"Card.{person.Id}" }
                .KnownAs(person is ISuperTruckModel ? ArrowLocation.SuperTruckCard : ArrowLocation.ManagersCollectionCardButton, () => person.Id);
            button.AddTo(cards);
            buttons.Add((person, button));
            person.ObserveFace().Subscribe(face => button.CardView.Card = face).AddTo(cards);
            // This decides which of the two click streams below a tap reaches: the upgrade panel
            // when unlocked, the hint when not.
            person.IsUnlocked.Subscribe(value => button.Interactable = value).AddTo(cards);
            // Skip(1) passes over the current value, so people who are here already don't reorder
            // a half-built list. Sorting reads the state off the card, which is why the face is
            // subscribed to further up.
            person.IsUnlocked.Skip(1).IfTrue().SubscribeBlind(ReorderCardList).AddTo(cards);
            button.OnClickAsObservable().Subscribe(() => upgrades.OpenFor(person)).AddTo(cards);
            button.OnClickNonInteractableAsObservable().Subscribe(() => hint.Show(person)).AddTo(cards);
        }
        ReorderCardList();

        // State comes first, then the greater weight: of two owned cards with weights 5 and 9, the
        // 9 leads. Equal ones keep the order of the models.
        void ReorderCardList() => tab.Show(
            buttons.OrderBy(card => card.Button.CardView.Card.State).ThenByDescending(card => card.Model.OrderWeight.Value).Select(card => card.Button));
    }

    /// <summary>The last one, unless it is still locked.</summary>
    CardCollectionTabType TabToShow() => selectedTab == CardCollectionTabType.Trucks && !hasTrucks.Value ? CardCollectionTabType.Managers
        : selectedTab == CardCollectionTabType.Managers && !hasManagers.Value ? CardCollectionTabType.Trucks
        : selectedTab;

    void SetUpTab(CardCollectionTabComponentView tab)
    {
        var (button, type) = (tab.ButtonView.Button, tab.ButtonView.TabType);
        button.OnClickAsObservable().Subscribe(() => SelectTab(type)).AddTo(panelLifecycle);
        // A locked tab is not interactable, so its taps arrive here and get an explanation.
        button.OnClickNonInteractableAsObservable().Subscribe(() => banner.ShowBannerForLocaKey("Feedback.Description.CompleteMissions"))
            .AddTo(panelLifecycle);
    }

    void SelectTab(CardCollectionTabType tab)
    {
        selectedTab = tab;
        if (tab == CardCollectionTabType.Trucks) badges.Consume(NotificationBadgeType.NewTruck);
        // Both tabs hear of every choice, since each compares it with its own type to show or hide
        // itself.
        View.ManagerTabView.UpdateTab(tab, hasManagers.Value);
        View.TruckTabView.UpdateTab(tab, hasTrucks.Value);
        View.HeaderText.Text = LocalizationService.Localize(tab == CardCollectionTabType.Managers ? "Label.Managers" : "Label.Trucks");
    }
}
