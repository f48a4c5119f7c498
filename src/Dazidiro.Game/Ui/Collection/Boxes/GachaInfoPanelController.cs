/*
 * Fills the panel that tells what a box may hold, each time it opens, from the gacha the model has
 * selected beforehand. Tiles and purchase button are tied to panelLifecycle, which is reset on
 * opening and on closing, so that those of one box do not stay for the next.
 */
using Dazidiro.Frame;
using Dazidiro.Progression;

namespace Dazidiro.Ui;

public sealed class GachaInfoPanelController(
    IViewFactory<GachaInfoPanelView> views, IPanelControllerDependenciesProvider dependencies, IGachaInfoPanelModel model, IGameItemContainerFactory tiles,
    IGameItemLocalizationResolver texts)
    : PanelController<GachaInfoPanelView>(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false)
{
    readonly ICustomLifecycle panelLifecycle = CustomLifecycle.Create(dependencies.Disposer);

    protected override void InitializeView() { }

    protected override void OnOpen()
    {
        panelLifecycle.Reset();
        if (model.SelectedGacha is not { } box) return;
        // A single truck card, fixed or random, is enough for the Trucks title.
        var hasClassics = Array.Exists(box.GachaItems, item => item.GameItemType is GameItemType.RandomTruckCard or GameItemType.TruckCard);
        View.HeaderText = LocalizationService.Localize($"Panel.GachaInfo.Title.{(hasClassics ? "Trucks" : "Managers")}");
        (View.BoxImage.Key, View.NameText.Text) = (PictureKeys.Box(box.Id), texts.GetName(GameItemType.Gacha, box.Id));
        // A probability of 1 counts as guaranteed, 0.25 as bonus. A lookup gives an empty sequence
        // for a missing key, so either group may be absent.
        var items = box.GachaItems.ToLookup(item => item.Probability >= 1, ToTile);
        tiles.Create(items[true], View.GuaranteedItemsContainer, panelLifecycle);
        tiles.Create(items[false], View.BonusItemsContainer, panelLifecycle);
        View.HasBonus = items[false].Any();
        if (model.PurchaseButton?.Invoke(panelLifecycle) is not { } button) return;
        View.PurchasePlace.Add(button).AddTo(panelLifecycle);
    }

    protected override void OnClose() => panelLifecycle.Reset();

    /// <summary>
    /// For random cards the subtype carries the rarity as a number; for others it is 0.
    /// </summary>
    static GameItemViewDto ToTile(GachaItemDto item) =>
        new(new RewardItem(item.GameItemType, item.GameItemType.IsRandomCard() ? (int)item.Rarity : 0, item.Amount))
        {
            DisplayType = DisplayType.GachaItem, Probability = item.Probability,
        };
}
