/*
 * Shows the invitation to the feedback form and pays for opening it. OnOpen builds the reward
 * tiles and waits for one press; Answer then opens the address, hands out the rewards, saves and
 * closes. What belongs to one opening hangs on panelLifecycle, which is reset at opening and at
 * closing.
 */
using System.Reactive.Linq;
using Dazidiro.Engine.Systems;
using Dazidiro.Frame;
using Dazidiro.Inventory;
using Dazidiro.Savegames;
using Dazidiro.Ui;

namespace Dazidiro.Help;

public sealed class PlayerFeedbackPanelController : PanelController<PlayerFeedbackPanelView>
{
    readonly IPlayerFeedbackModel model;
    readonly IGameItemProcessorFacade gameItems;
    readonly IGameItemContainerFactory tiles;
    readonly IAddressOpener addresses;
    readonly ISavegameScheduler saving;
    readonly ICustomLifecycle panelLifecycle;

    public PlayerFeedbackPanelController(
        IViewFactory<PlayerFeedbackPanelView> views, IPanelControllerDependenciesProvider dependencies, IPlayerFeedbackModel model,
        IGameItemProcessorFacade gameItems, IGameItemContainerFactory tiles, IAddressOpener addresses, ISavegameScheduler saving)
        : base(views, dependencies, OpenPanelType.CloseTop, isViewFullScreen: false)
    {
        (this.model, this.gameItems, this.tiles, this.addresses, this.saving) = (model, gameItems, tiles, addresses, saving);
        // Made from Disposer, so that an open panel's tiles and subscription end with the
        // controller, too.
        panelLifecycle = CustomLifecycle.Create(Disposer);
    }

    protected override void InitializeView()
    {
        View.Message0 = LocalizationService.Localize("Panel.PlayerFeedback.Message.0");
        // Only this message has its tags replaced; the first one is passed on as it stands.
        View.Message1 = TagParser.ReplaceTags(LocalizationService.Localize("Panel.PlayerFeedback.Message.1"));
    }

    protected override void OnOpen()
    {
        panelLifecycle.Reset();
        View.GameItemContainer.Active = model.Rewards.Count > 0;
        tiles.Create(model.Rewards, View.GameItemContainer, panelLifecycle);
        View.OpenButton.OnClickAsObservable().Take(1).SubscribeBlind(Answer).AddTo(panelLifecycle); // a second press pays nothing
    }

    protected override void OnClose() => panelLifecycle.Reset();

    /// <summary>
    /// Pays at once, without waiting for the form to be filled in. The rewards come before SaveAll
    /// so that they are in what it saves.
    /// </summary>
    void Answer()
    {
        addresses.Open(model.Url);
        foreach (var reward in model.Rewards) gameItems.Process(new(RewardFeedbackType.Fullscreen, reward));
        saving.SaveAll(); // nobody asks him again, as was saved before
        Close();
    }
}
