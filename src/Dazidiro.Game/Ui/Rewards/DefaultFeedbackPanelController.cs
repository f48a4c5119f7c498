/*
 * Shows a batch of received items and tells the model when the player is done with it. OnReceived
 * stores the batch and opens or enqueues the panel, OnOpen builds the tiles from it, and OnClose
 * clears up, starts the particles and completes the batch a frame later.
 */
using Dazidiro.Frame;
using Dazidiro.Inventory;

namespace Dazidiro.Ui;

/// <summary>Presents rewards that the player has already got. What can fly does so when he goes on.</summary>
public sealed class DefaultFeedbackPanelController : PanelController<DefaultFeedbackPanelView>
{
    readonly IDefaultFeedbackItemModel defaultFeedbackItemModel;
    readonly IGameItemContainerFactory gameItemContainerFactory;
    readonly IParticlesEffectModel particlesEffectModel;
    readonly ICustomLifecycle panelLifecycle;
    /// <summary>
    /// The batch last received, replaced as a whole and not added to. OnOpen and OnClose both read
    /// it, so it has to be set before the panel opens.
    /// </summary>
    IRewardItem[] received = [];

    public DefaultFeedbackPanelController(
        IViewFactory<DefaultFeedbackPanelView> views, IPanelControllerDependenciesProvider dependencies, IPanelManagementService panels,
        IDefaultFeedbackItemModel defaultFeedbackItemModel, IGameItemContainerFactory gameItemContainerFactory, IParticlesEffectModel particlesEffectModel)
        : base(views, dependencies, OpenPanelType.OnTop, isViewFullScreen: false)
    {
        this.defaultFeedbackItemModel = defaultFeedbackItemModel;
        this.gameItemContainerFactory = gameItemContainerFactory;
        this.particlesEffectModel = particlesEffectModel;
        // Belongs to the controller but is reset at each closing, so one object serves all
        // openings.
        panelLifecycle = CustomLifecycle.Create(Disposer);
        defaultFeedbackItemModel.OnReceived.Subscribe(items =>
        {
            received = items;
            if (panels.IsPanelOpen(typeof(DefaultFeedbackPanelView))) Enqueue(); // it is still on its way out
            else Open();
        }).AddTo(Disposer);
    }

    protected override void InitializeView() { }

    protected override void OnOpen()
    {
        gameItemContainerFactory.Create(received, View.ItemContainer, panelLifecycle);
        View.PlayArrival();
    }

    protected override void OnClose()
    {
        panelLifecycle.Reset();
        foreach (var item in received)
            if (item.GameItemType.CanFly())
                particlesEffectModel.PlayParticles(item.GameItemType.ToParticleType(), item.SubType);
        Complete().Forget();
    }

    /// <summary>
    /// OnClose does not wait for this: the model hears of the end one frame later, when the closing
    /// code has already run through.
    /// </summary>
    async Task Complete()
    {
        await Wait.Frames(1);
        defaultFeedbackItemModel.Complete();
    }
}
