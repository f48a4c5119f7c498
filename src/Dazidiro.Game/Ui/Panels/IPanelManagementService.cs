namespace Dazidiro.Ui;

public interface IOpenPanelService
{
    /// <summary>Nothing happens if the panel is open already.</summary>
    void OpenPanel<TView>();
    void OpenPanel(Type type);

    /// <summary>Opens the panel when nothing else is open; of those that wait, the highest priority first.</summary>
    void EnqueuePanel<TView>(int priority);

    /// <summary>The same, unless the panel waits or is open already.</summary>
    void EnqueuePanelSafe<TView>(int priority);

    /// <summary>What it would show has gone: if it still waits, it does not come.</summary>
    void DequeuePanel<TView>();
}

public interface IClosePanelService
{
    void ClosePanel<TView>(bool skipTransition = false);
    void ClosePanel(Type type, bool skipTransition = false);
}

/// <summary>Opens, closes and queues every screen of the game, and tells who is open. A panel counts as open until it has gone.</summary>
public interface IPanelManagementService : IOpenPanelService, IClosePanelService
{
    /// <summary>Not counting the ground.</summary>
    IReadOnlyReactiveProperty<bool> IsAnyPanelOpen { get; }

    /// <summary>Whether one hides what is behind it. One that is closing does so no more.</summary>
    IReadOnlyReactiveProperty<bool> IsAnyFullScreenPanelOpen { get; }
    IReadOnlyReactiveProperty<int> OpenPanelsCount { get; }

    /// <summary>The view type of each panel that opens.</summary>
    IObservable<Type> OnPanelOpened { get; }
    IObservable<Type> OnPanelClosed { get; }

    /// <summary>Whether this panel is open, now and whenever the number of open panels changes.</summary>
    IObservable<bool> IsPanelOpened<TView>();

    int QueueCount { get; }

    /// <summary>Whether the player looks at something that nobody should cover.</summary>
    IReadOnlyReactiveProperty<bool> IsHeldBack { get; }

    /// <summary>Until this is disposed, panels that wait do not open by themselves. The player can still open any.</summary>
    IDisposable HoldBack();

    /// <summary>In the order of opening: the last one is on top.</summary>
    IReadOnlyReactiveCollection<IPanelProxy> OpenPanels { get; }

    /// <summary>Whether one of these panels is open, or one derived from them.</summary>
    bool IsPanelOpen(params Type[] types);
    bool IsAlreadyEnqueued<TView>();

    /// <summary>From the top down to the ground, without transitions.</summary>
    void CloseAllPanels();

    /// <summary>False if none is open but the ground.</summary>
    bool TryCloseTopMostPanel(bool skipTransition = false);

    /// <summary>The first of several with the same view type stays.</summary>
    void Register(IPanelProxy panelProxy);
    void Unregister(Type panelViewType);
}
