/*
 * Runs the cards laid over a battle and binds their buttons to the models. The base class turns
 * the back button off when a panel opens and then calls ShowCard, where the retry, victory and
 * next-corner controllers build their card from the present state. Their subscriptions go into
 * PanelLifecycle, which OnClose resets, so nothing from one opening reaches into the next. The
 * leave panel stands apart: it derives straight from PanelController and leaves the back button
 * alone.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Tweens;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>Base of the cards over a battle: as long as one is open, Escape does nothing.</summary>
abstract class BattleCardPanelController<TView>(IViewFactory<TView> views, IPanelControllerDependenciesProvider dependencies, IBackButtonService backButton)
    : PanelController<TView>(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false) where TView : HeapCardPanelView
{
    /// <summary>Of one opening.</summary>
    protected ICustomLifecycle PanelLifecycle { get; } = CustomLifecycle.Create(dependencies.Disposer);

    /// <summary>
    /// Empty, because the cards depend on the state at opening and are built in ShowCard.
    /// </summary>
    protected override void InitializeView() { }

    /// <summary>
    /// Sealed, so that a subclass puts its work into ShowCard and can't leave out the switching of
    /// the back button.
    /// </summary>
    protected sealed override void OnOpen()
    {
        backButton.SetIsEnabled(false);
        ShowCard();
    }

    /// <summary>
    /// An override must call this one, else the back button stays off and old subscriptions live on
    /// into the next opening.
    /// </summary>
    protected override void OnClose()
    {
        backButton.SetIsEnabled(true);
        PanelLifecycle.Reset();
    }

    protected abstract void ShowCard();

    /// <summary>The classic that is least tired takes the heap home.</summary>
    protected static int FindDriver(ICityCleanupTruckCollectionModel crew) =>
        crew.Models.MaxBy(truck => truck.RemainingDurability.Value)?.Id.SuperTruckId ?? 0;
}

sealed class CityCleanupContinuePanelController(
    IViewFactory<CityCleanupContinuePanelView> views, IPanelControllerDependenciesProvider dependencies, IBackButtonService backButton,
    ICityCleanupDefeatModel defeat, ICityCleanupTruckCollectionModel crew, ICityCleanupConfigProvider config, ICityCleanupDataProvider city, HeapVoice voice,
    IRewardedVideoButtonControllerFactory watchButtons, IFeedbackBannerModel feedbackBanner)
    : BattleCardPanelController<CityCleanupContinuePanelView>(views, dependencies, backButton)
{
    protected override void ShowCard()
    {
        // Corners are numbered one above the stage id: stage 0 is corner 1.
        var corner = city.Data.Value.StageId + 1;
        var card = View.Show(new BattleRetryCard(corner, voice.Say(corner, BattleDialogType.TruckBroken),
            [.. crew.Models.Select(truck => truck.Id.SuperTruckId)],
            Numbers.Minified(config.Config.Value.FullRestoreCost)));
        // While the purchase is not possible the button is not interactable, and a click on it
        // leads to the banner for premium currency instead of the purchase.
        defeat.CanPurchaseDurability.Subscribe(can => card.RestoreFullButton.Interactable = can).AddTo(PanelLifecycle);
        card.RestoreFullButton.OnClickAsObservable().Subscribe(defeat.RestoreDurabilityPurchase).AddTo(PanelLifecycle);
        card.RestoreFullButton.OnClickNonInteractableAsObservable().Subscribe(() => feedbackBanner.ShowBannerForCurrencyType(CurrencyType.Premium))
            .AddTo(PanelLifecycle);
        // Drop ignores a further event while a restore is still being awaited. The 0.5 must match
        // the half that BattleRetryCard shows on its bar.
        watchButtons.Create(card.RestoreHalfButton, PanelLifecycle).OnShowAd
            .SubscribeAwait((_, _) => defeat.RestoreDurabilityAdWatch(0.5f), AwaitOperation.Drop).AddTo(PanelLifecycle);
        // Closing the card means giving up: it leads back to the patrol without restoring
        // anything.
        card.Frame.CloseButton.OnClickAsObservable().Subscribe(defeat.ReturnToPatrol).AddTo(PanelLifecycle);
    }
}

sealed class CityCleanupVictoryPanelController(
    IViewFactory<CityCleanupVictoryPanelView> views, IPanelControllerDependenciesProvider dependencies, IBackButtonService backButton,
    ICityCleanupVictoryModel victory, ICityCleanupTruckCollectionModel crew, IRewardedVideoButtonControllerFactory watchButtons,
    IGameItemLocalizationResolver texts, HeapVoice voice)
    : BattleCardPanelController<CityCleanupVictoryPanelView>(views, dependencies, backButton)
{
    protected override void ShowCard()
    {
        SoundEffectService.Play(SoundEffectId.CashGainSpecial);
        var corner = victory.CurrentStageId.Value + 1;
        // FindDriver picks the truck with the most durability left, and gives 0 if the crew is
        // empty.
        var card = View.Show(new BattleWonCard(corner, FindDriver(crew), voice.Say(corner, BattleDialogType.Defeat),
            Faces(VictoryBoxes.Free, victory.FreeRewardItems), Faces(VictoryBoxes.Better, victory.AdRewardItems)));
        card.ReceiveFreeButton.OnClickAsObservable().Subscribe(victory.CollectFreeRewards).AddTo(PanelLifecycle);
        watchButtons.Create(card.ReceiveAdButton, PanelLifecycle).OnShowAd.Subscribe(victory.CollectAdRewards).AddTo(PanelLifecycle);
    }

    /// <summary>
    /// The box comes first, with an empty amount, because BattleWonCard draws entry 0 as the box
    /// and lists only those after it as prizes.
    /// </summary>
    PrizeFace[] Faces(int box, IRewardItem[] items) =>
        [new(PictureKeys.Box(box), ""), .. items.Select(item => new PrizeFace(GameItemVisualsResolver.GetIconSprite(item.GameItemType, item.SubType),
            texts.GetRewardAmountText(item)))];
}

/// <summary>Shows who waits at the next corner, and goes there by itself.</summary>
sealed class CityCleanupNextStagePanelController(
    IViewFactory<CityCleanupNextStagePanelView> views, IPanelControllerDependenciesProvider dependencies, IBackButtonService backButton,
    ICityCleanupVictoryModel victory, ICityCleanupTruckCollectionModel crew, ICityCleanupDataProvider city)
    : BattleCardPanelController<CityCleanupNextStagePanelView>(views, dependencies, backButton)
{
    const double ReadingSeconds = 3.2;

    protected override void ShowCard()
    {
        SoundEffectService.Play(SoundEffectId.Milestone);
        // A clean town gives the number after the last corner, so 6 with 5 stages; otherwise it is
        // the stage id plus one.
        var card = View.Show(new NextCornerCard(victory.IsTownClean ? city.StagesCount + 1 : victory.CurrentStageId.Value + 1, city.StagesCount,
            FindDriver(crew), LocalizationService.AmountInTime(victory.PreviousIdleBolts.Value),
            LocalizationService.AmountInTime(victory.CurrentIdleBolts.Value)));
        // No button is needed to go on. The wait is unscaled, so the time scale does not change
        // how long one can read, and it is tied to the card and not to PanelLifecycle.
        new Sequence().Wait(ReadingSeconds).Call(victory.ReturnToPatrol).Unscaled().TieTo(card);
    }
}

sealed class CityCleanupLeavePanelController(
    IViewFactory<CityCleanupLeavePanelView> views, IPanelControllerDependenciesProvider dependencies, ICityCleanupDefeatModel defeat)
    : PanelController<CityCleanupLeavePanelView>(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false)
{
    /// <summary>
    /// Bound to Disposer and not to one opening, because the button belongs to the view itself and
    /// not to a card built anew.
    /// </summary>
    protected override void InitializeView() => View.LeaveButton.OnClickAsObservable().Subscribe(defeat.ReturnToPatrol).AddTo(Disposer);
}
