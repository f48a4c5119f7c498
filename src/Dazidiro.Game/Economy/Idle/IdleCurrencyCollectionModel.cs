using System.Reactive.Linq;
using Dazidiro.Ui;

namespace Dazidiro.Economy;

/// <summary>Shows the player what has come, one currency after the other.</summary>
public interface IIdleCurrencyCollectionModel
{
    IIdleCurrencyModel this[CurrencyType type] { get; }

    /// <summary>What the panel shows. It opens when there is something and says when it has closed.</summary>
    IReadOnlyReactiveProperty<IIdleCurrencyModel?> CurrentPanelModel { get; }

    void OnPanelClose();
}

public sealed class IdleCurrencyCollectionModel : IIdleCurrencyCollectionModel
{
    /// <summary>What follows from a panel that has just been closed, such as a prize, is shown first.</summary>
    const int FramesForOthers = 15;

    readonly Dictionary<CurrencyType, IIdleCurrencyModel> modelMap;
    readonly ITutorialResolver tutorialResolver;
    readonly IOpenCloudSavePanelModel cloudSave;
    readonly IPanelManagementService panelManagementService;
    readonly IDebugPlayerPrefs debugPlayerPrefs;
    readonly ILogger logger;
    readonly ReactiveProperty<IIdleCurrencyModel?> currentPanelModel;
    readonly Queue<IIdleCurrencyModel> panelQueue = [];

    public IdleCurrencyCollectionModel(
        IReadOnlyList<IIdleCurrencyModel> models, ITutorialResolver tutorialResolver, IOpenCloudSavePanelModel cloudSave,
        IPanelManagementService panelManagementService, IDebugPlayerPrefs debugPlayerPrefs, ILogger logger, IDisposer disposer)
    {
        this.tutorialResolver = tutorialResolver;
        this.cloudSave = cloudSave;
        this.panelManagementService = panelManagementService;
        this.debugPlayerPrefs = debugPlayerPrefs;
        this.logger = logger;
        modelMap = models.ToDictionary(model => model.CurrencyType);
        currentPanelModel = new ReactiveProperty<IIdleCurrencyModel?>().AddTo(disposer);
        foreach (var model in models)
            model.OnShowPanel.DelayFrame(1).Where(_ => model.UnclaimedAmount.Value > 0)
                .SubscribeAwait((_, token) => ShowOrEnqueuePanel(model, token), AwaitOperation.Drop).AddTo(disposer);
    }

    public IIdleCurrencyModel this[CurrencyType type] => modelMap[type];
    public IReadOnlyReactiveProperty<IIdleCurrencyModel?> CurrentPanelModel => currentPanelModel;

    public void OnPanelClose() => currentPanelModel.Value = panelQueue.TryDequeue(out var next) ? next : null;

    async Task ShowOrEnqueuePanel(IIdleCurrencyModel model, CancellationToken token)
    {
        if (debugPlayerPrefs.IsPopupBlockingIdleCashEnabled)
        {
            logger.Warning("[Debug] : Blocked IdleCurrency [{0}] popup from showing based on cheat preferences", model.CurrencyType);
            return;
        }
        while (!IsTimeFor(model))
        {
            await Wait.Until(() => IsTimeFor(model), token);
            await Wait.Frames(FramesForOthers, token);
        }
        if (model.UnclaimedAmount.Value <= 0) return; // fetched in the panel that was still open
        if (currentPanelModel.Value is null) currentPanelModel.Value = model;
        else if (currentPanelModel.Value != model && !panelQueue.Contains(model)) panelQueue.Enqueue(model);
    }

    /// <summary>
    /// Nobody is being taught or asked which of his games to keep. Cash comes by itself, so it waits for what the player is
    /// looking at; the others come at a press on a panel.
    /// </summary>
    bool IsTimeFor(IIdleCurrencyModel model) => !tutorialResolver.IsAnyRunning.Value && !cloudSave.IsPanelOpen
        && (model.CurrencyType != CurrencyType.Cash || !panelManagementService.IsAnyPanelOpen.Value && !panelManagementService.IsHeldBack.Value);
}
