/*
 * Runs three panels that open on top of the patrol: the offer before a battle, the card after a
 * lost one, and the purchase of fuel. Each reads its models anew in OnOpen, so a reopened panel
 * shows current values. What belongs to one opening hangs on panelLifecycle, which OnClose resets;
 * without that, old handlers and tiles would pile up. The battle panels build a new card each
 * time, while the fuel panel keeps one button for the life of its view.
 */
using Dazidiro.Economy;
using Dazidiro.Frame;
using Dazidiro.Shop;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>The last question before a battle. The player may take on a heap that is too strong for him.</summary>
sealed class CityCleanupPatrolBossInfoPanelController(
    IViewFactory<CityCleanupPatrolBossInfoPanelView> views, IPanelControllerDependenciesProvider dependencies, ICityCleanupStageModel stage,
    ICityCleanupTruckCollectionModel crew, ICityCleanupDataProvider city, IFeedbackBannerModel feedbackBanner, HeapVoice voice)
    : PanelController<CityCleanupPatrolBossInfoPanelView>(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false)
{
    /// <summary>
    /// Tied to the panel's disposer as well, so it also ends when the controller does.
    /// </summary>
    readonly ICustomLifecycle panelLifecycle = CustomLifecycle.Create(dependencies.Disposer);

    protected override void InitializeView() { }

    protected override void OnOpen()
    {
        var (power, needed, corner) = (crew.AssignedTruckPowerSum.Value, city.Data.Value.RecommendedPower, city.Data.Value.StageId + 1);
        // The warning is left out only when power is above the need; an equal value still brings
        // it. The fraction counts too: 1840.5 against 1840 prints as 1840 but gives no warning.
        var card = View.Show(new BattleOfferCard(corner, voice.Say(corner, BattleDialogType.Start), crew.Models.Select(truck => truck.Id.SuperTruckId),
            NumberFormatter.MinifyValue(Math.Floor(power)), NumberFormatter.MinifyValue(needed),
            power > needed ? null : LocalizationService.Localize("CityCleanup.Panel.BossInfo.Difficulty.Hard")));
        card.Frame.CloseButton.OnClickAsObservable().Subscribe(() => Close()).AddTo(panelLifecycle);
        card.FightButton.OnClickAsObservable().Subscribe(() =>
        {
            // Checked at the click and not on opening. With an empty crew the panel stays open and
            // only the banner appears.
            if (crew.Models.Count == 0)
            {
                feedbackBanner.ShowBannerForLocaKey("CityCleanup.Panel.NoTruckAssigned");
                return;
            }
            stage.GotoBattle();
            Close();
        }).AddTo(panelLifecycle);
    }

    protected override void OnClose() => panelLifecycle.Reset();
}

/// <summary>Says who was tired first, so that the player knows whom to strengthen.</summary>
sealed class CityCleanupLosePanelController(
    IViewFactory<CityCleanupLosePanelView> views, IPanelControllerDependenciesProvider dependencies, ICityCleanupPatrolPanelModel patrol,
    ICityCleanupPersistence persistence, ICrossContextMessageScheduler messages)
    : PanelController<CityCleanupLosePanelView>(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false)
{
    const int ClassicsBox = 4;

    readonly ICustomLifecycle panelLifecycle = CustomLifecycle.Create(dependencies.Disposer);
    /// <summary>
    /// Kept from OpenFor to OnOpen; null means no classic is named.
    /// </summary>
    int? weakest;

    /// <param name="weakest">The classic that broke down first.</param>
    public void OpenFor(int? weakest)
    {
        // Must be set before Open, since OnOpen reads it to build the card.
        this.weakest = weakest;
        Open();
    }

    protected override void InitializeView() { }

    protected override void OnOpen()
    {
        SoundEffectService.Play(SoundEffectId.NotificationLoss);
        // Without a weakest classic the card gets an empty name.
        var card = View.Show(new BattleLostCard(persistence.AssignedTruckIds, weakest is { } id ? LocalizationService.GetSuperTruckName(id) : "", ClassicsBox));
        card.Frame.CloseButton.OnClickAsObservable().Subscribe(() => Close()).AddTo(panelLifecycle);
        card.GetClassics.OnClickAsObservable().Subscribe(OpenShop).AddTo(panelLifecycle);
    }

    protected override void OnClose() => panelLifecycle.Reset();

    void OpenShop()
    {
        // The shop is reached through a message for the Level context, scheduled before the patrol
        // is left, so that it is already waiting there.
        messages.Schedule(MessageContext.Level, CrossContextMessage.Create<IShopPanelModel>(shop => shop.OpenForSectionId(ShopSectionId.TruckBoxes)));
        patrol.ReturnToDazidiro();
        Close();
    }
}

/// <summary>
/// Offers one purchase of fuel: the tile shows as much as a cleanup costs, the button its price.
/// The model decides whether the purchase succeeds.
/// </summary>
sealed class CityCleanupPatrolFuelPanelController(
    IViewFactory<CityCleanupPatrolFuelPanelView> views, IPanelControllerDependenciesProvider dependencies, ICityCleanupPatrolFuelPanelModel fuel,
    IStageCurrencyProvider currencies, IGameItemContainerFactory tiles, ILogger logger)
    : PanelController<CityCleanupPatrolFuelPanelView>(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false)
{
    readonly ICustomLifecycle panelLifecycle = CustomLifecycle.Create(dependencies.Disposer);

    /// <summary>
    /// Subscribed once with the view and bound to Disposer; on panelLifecycle the button would go
    /// dead after the first closing.
    /// </summary>
    protected override void InitializeView() => View.PurchaseButton.OnClickAsObservable().Subscribe(TryPurchaseFuel).AddTo(Disposer);

    protected override void OnOpen()
    {
        tiles.Create([currencies.CreateRewardItem(CurrencyType.CityCleanupCurrency, fuel.CleanupCost.Value)], View.RewardItemContainer, panelLifecycle);
        View.PurchaseButton.Text = Numbers.Minified(fuel.PurchaseCost.Value);
    }

    protected override void OnClose() => panelLifecycle.Reset();

    void TryPurchaseFuel()
    {
        // Read before the purchase, so that the log names the amount that was asked for.
        var amount = fuel.CleanupCost.Value;
        if (!fuel.TryPurchase())
            logger.Error("Trying to purchase {0} fuel failed. CityCleanupPatrolFuelPanelView shouldn't be opened when player can't afford purchase.", amount);
        // Closes after a failure too; the player gets no message here, only the log does.
        Close();
    }
}
