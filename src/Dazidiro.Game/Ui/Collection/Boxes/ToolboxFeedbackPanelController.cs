/*
 * Leads the player through a received box: closed at first, then one prize for each tap, then a
 * summary. The subscription in the constructor stores the box and opens or queues the panel;
 * OnOpen sets the progress back, and the two buttons drive ShowNextItem and ShowOverview. OnClose
 * cleans up and, one frame later, tells the model that the box is done.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Progression;
using Dazidiro.Simulation;

namespace Dazidiro.Ui;

/// <summary>Opens a box before the player's eyes. All that comes out of it is his already.</summary>
public sealed class ToolboxFeedbackPanelController : PanelController<ToolboxFeedbackPanelView>
{
    readonly IToolboxFeedbackItemModel toolboxes;
    readonly IGameItemContainerFactory tiles;
    readonly IGameItemRarityProvider rarities;
    readonly IGameItemLocalizationResolver texts;
    readonly IManagerCollectionModel managers;
    readonly ISuperTruckCollectionModel superTrucks;
    readonly IManagerCardDataProvider cards;
    readonly IBackButtonService backButton;
    readonly IRewardFeedbackModel rewards;
    readonly ICustomLifecycle panelLifecycle;
    IRewardItem[] rewardItems = [];
    /// <summary>
    /// The index points to the prize that comes next, and so equals the number already shown.
    /// </summary>
    int toolboxId, currentIndex;
    bool isSummedUp;

    public ToolboxFeedbackPanelController(
        IViewFactory<ToolboxFeedbackPanelView> views, IPanelControllerDependenciesProvider dependencies, IPanelManagementService panels,
        IToolboxFeedbackItemModel toolboxes, IGameItemContainerFactory tiles, IGameItemRarityProvider rarities, IGameItemLocalizationResolver texts,
        IManagerCollectionModel managers, ISuperTruckCollectionModel superTrucks, IManagerCardDataProvider cards, IBackButtonService backButton,
        IRewardFeedbackModel rewards)
        : base(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false)
    {
        (this.toolboxes, this.tiles, this.rarities, this.texts) = (toolboxes, tiles, rarities, texts);
        (this.managers, this.superTrucks, this.cards, this.backButton, this.rewards) = (managers, superTrucks, cards, backButton, rewards);
        panelLifecycle = CustomLifecycle.Create(Disposer);
        // The fields are written before Open or Enqueue because OnOpen reads the box from them and
        // gets no arguments.
        toolboxes.OnReceived.Subscribe(toolbox =>
        {
            (toolboxId, rewardItems) = toolbox;
            if (panels.IsPanelOpen(typeof(ToolboxFeedbackPanelView))) Enqueue(); // the one before is still on its way out
            else Open();
        }).AddTo(Disposer);
    }

    protected override void InitializeView()
    {
        // While a prize is still moving, a tap only finishes its animation, so that no prize is
        // replaced before it has been seen at rest.
        View.ToolboxButton.OnClickAsObservable().Subscribe(() =>
        {
            if (View.IsMoving) View.Hurry();
            else ShowNextItem();
        }).AddTo(Disposer);
        // The same button has two meanings: before the summary it jumps there, and on the summary
        // it closes the panel.
        View.SkipButton.OnClickAsObservable().Subscribe(() =>
        {
            if (isSummedUp) Close();
            else ShowOverview();
        }).AddTo(Disposer);
    }

    protected override void OnOpen()
    {
        // Switched off for as long as the panel is open; OnClose must switch it on again.
        backButton.SetIsEnabled(false);
        (currentIndex, isSummedUp) = (0, false);
        View.ShowClosed(toolboxId, texts.GetName(GameItemType.Gacha, toolboxId), rewardItems.Length);
    }

    protected override void OnClose()
    {
        View.Clear();
        panelLifecycle.Reset();
        backButton.SetIsEnabled(true);
        Complete().Forget();
    }

    /// <summary>
    /// With three prizes the taps show index 0 with 2 left, index 1 with 1 left and index 2 with 0
    /// left; the fourth tap leads to the overview. The first-prize flag has to be read before the
    /// index is raised.
    /// </summary>
    void ShowNextItem()
    {
        if (currentIndex >= rewardItems.Length)
        {
            ShowOverview();
            return;
        }
        var (item, isFirst) = (rewardItems[currentIndex], currentIndex == 0);
        var left = rewardItems.Length - ++currentIndex;
        if (FaceOf(item) is { } card) View.ShowCard(card, About(item, card), left, isFirst);
        else View.ShowItem(tiles.Create(new GameItemViewDto(item), panelLifecycle), rarities.GetRarity(item.GameItemType, item.SubType),
            new Label(texts.GetRewardName(item), UiStyle.Dark(58)), left, isFirst);
    }

    /// <summary>Of a single thing there is nothing to sum up.</summary>
    void ShowOverview()
    {
        // Covers the empty box too: its first tap finds nothing to show, comes here and closes the
        // panel.
        if (rewardItems.Length <= 1)
        {
            Close();
            return;
        }
        isSummedUp = true;
        // Descending order puts true before false, so new cards lead. The sort is stable, and
        // within both groups the order of the rewards remains.
        View.ShowSummary([.. rewardItems.Select(FaceOf).OfType<CardFace>().OrderByDescending(card => card.IsNew)],
            [.. rewardItems.Where(item => FaceOf(item) is null).Select(item => tiles.Create(new GameItemViewDto(item), panelLifecycle))],
            rewards.HasRewardFeedbackInQueue());
    }

    /// <summary>
    /// Null means that the reward is no single card; FaceOf passes this on, and the summary divides
    /// cards from tiles by it.
    /// </summary>
    IManagerModel? ModelOf(IRewardItem item) => item.GameItemType switch
    {
        GameItemType.ManagerCard => managers[item.SubType],
        GameItemType.TruckCard => superTrucks[item.SubType],
        _ => null,
    };

    /// <summary>
    /// Takes the face from the collection and overwrites what belongs to this reward: it is new
    /// only if a NewCardPayload is attached, and the amount is that of the reward. Mark and
    /// workplace are taken off.
    /// </summary>
    CardFace? FaceOf(IRewardItem item) => ModelOf(item)?.ToFace() is { } card
        ? card with { IsNew = item.TryGetPayloadAs<NewCardPayload>(out _), Mark = CardMark.None, WorksAt = null, Amount = (int)item.Amount } : null;

    /// <summary>Of somebody new what he is good for, of the others how far their cards go.</summary>
    UiNode About(IRewardItem item, CardFace card)
    {
        // Cannot be null here, since the caller has a face only where ModelOf found a model.
        var model = ModelOf(item)!;
        if (!card.IsNew)
        {
            var copies = new CopiesRow { Width = 620, Card = card };
            copies.Show(model.Copies.Value, model.UpgradeModel.NeededCopiesForPromotion.Value);
            return copies;
        }
        if (item.GameItemType == GameItemType.TruckCard)
        {
            var archetype = cards.GetTruckArchetype(item.SubType);
            return new Label(LocalizationService.SuperTruckDedication(archetype, archetype.ToStatName()), UiStyle.Bright(58));
        }
        var (stationType, stationId) = cards.GetManagerStation(item.SubType);
        return new Label(LocalizationService.ManagerDedication(stationType, stationId), UiStyle.Bright(58));
    }

    /// <summary>
    /// The frame in between lets OnClose return before the model hears of the end and can react to
    /// it.
    /// </summary>
    async Task Complete()
    {
        await Wait.Frames(1);
        toolboxes.Complete();
    }
}
