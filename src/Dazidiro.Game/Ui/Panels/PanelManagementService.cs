/*
 * Keeps the registered panels by view type, the open ones in order, and a queue of those that
 * wait. OpenPanel makes room as the panel's OpenPanelType asks, lists it and then opens its view.
 * Closing, unregistering and a failed opening all end in Leave, which takes the panel off the list
 * and announces it. That announcement, a change of the hold or a forgotten queue entry calls
 * TryOpenNext some frames later, and it opens the head of the queue once nothing but the ground is
 * open.
 */
using System.Reactive.Disposables;
using System.Reactive.Linq;
using System.Reactive.Subjects;

namespace Dazidiro.Ui;

public sealed class PanelManagementService : IPanelManagementService
{
    const int DefaultQueueDelayFrames = 3;

    readonly ILogger logger;
    readonly Dictionary<Type, IPanelProxy> panelProxies = [];
    /// <summary>
    /// A panel that closes with a transition is in both lists until Leave takes it out of both.
    /// </summary>
    readonly ReactiveCollection<IPanelProxy> openPanels = [], fadingPanels = [];
    readonly Subject<Type> onPanelOpened = new(), onPanelClosed = new(), onPanelForgotten = new();
    readonly List<PanelQueueItem> panelQueue = [];
    readonly ReactiveProperty<bool> isHeldBack = new(false);
    int holds;

    public PanelManagementService(IDisposer disposer, ILogger logger, IDequeueDelayFramesProvider? dequeueDelayFramesProvider = null)
    {
        this.logger = logger;
        disposer.OnDisposal(panelQueue.Clear);
        openPanels.AddTo(disposer);
        fadingPanels.AddTo(disposer);
        onPanelOpened.AddTo(disposer);
        onPanelClosed.AddTo(disposer);
        OpenPanelsCount = openPanels.ObserveCountChanged(notifyCurrentCount: true).ToReactiveProperty().AddTo(disposer);
        // The ground is left out: with it alone the count is 1, but this is false.
        IsAnyPanelOpen = OpenPanelsCount.Select(_ => TopMostPanel.IsPresent).ToReactiveProperty().AddTo(disposer);
        // What fades away already shows what is behind it.
        IsAnyFullScreenPanelOpen = OpenPanelsCount.CombineLatest(fadingPanels.ObserveCountChanged(notifyCurrentCount: true))
            .Select(_ => openPanels.Any(panel => panel.IsViewFullScreen && !fadingPanels.Contains(panel))).ToReactiveProperty().AddTo(disposer);
        onPanelForgotten.AddTo(disposer);
        var delay = dequeueDelayFramesProvider?.DelayFrames ?? DefaultQueueDelayFrames;
        // Much can happen during the delay, so TryOpenNext checks all its conditions again when it
        // runs.
        onPanelClosed.Merge(onPanelForgotten).MergeAsUnit(isHeldBack).DelayFrame(delay).SubscribeBlind(TryOpenNext).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<bool> IsAnyPanelOpen { get; }
    public IReadOnlyReactiveProperty<bool> IsAnyFullScreenPanelOpen { get; }
    public IReadOnlyReactiveProperty<int> OpenPanelsCount { get; }
    public IObservable<Type> OnPanelOpened => onPanelOpened;
    public IObservable<Type> OnPanelClosed => onPanelClosed;
    public IReadOnlyReactiveCollection<IPanelProxy> OpenPanels => openPanels;
    public int QueueCount => panelQueue.Count;
    public IReadOnlyReactiveProperty<bool> IsHeldBack => isHeldBack;

    IOptional<IPanelProxy> TopMostPanel => openPanels.LastOrEmpty(panel => panel.OpenPanelType != OpenPanelType.Ground);

    public void Register(IPanelProxy panelProxy) => panelProxies.TryAdd(panelProxy.ViewType, panelProxy);

    public void Unregister(Type panelViewType)
    {
        if (panelProxies.Remove(panelViewType, out var panel)) Leave(panel);
        // It went with its scene, and must not hold up those that come after it.
        if (panelQueue.RemoveAll(item => item.ViewType == panelViewType) > 0 && !onPanelForgotten.IsDisposed) onPanelForgotten.OnNext(panelViewType);
    }

    public IDisposable HoldBack()
    {
        // Holds are counted, so they may overlap: with two of them, disposing one leaves 1 and the
        // queue still waits. Disposing the same one twice counts once, as Disposable.Create runs
        // its action a single time.
        isHeldBack.Value = ++holds > 0;
        return Disposable.Create(() => isHeldBack.Value = --holds > 0);
    }

    public void OpenPanel<TView>() => OpenPanel(typeof(TView));

    public void OpenPanel(Type type)
    {
        if (!panelProxies.TryGetValue(type, out var panel))
        {
            logger.Error("Couldn't find panel to open for {0}", type.Name);
            return;
        }
        if (openPanels.Contains(panel)) return;
        // Entries from EnqueuePanel stay, and bring the panel again later.
        panelQueue.RemoveAll(item => item.ViewType == type && item.IsOnce); // whoever has seen it need not see it again
        // This comes before the panel is listed, else CloseTop would find the new panel on top and
        // close it.
        MakeRoomFor(panel);
        openPanels.Add(panel);
        onPanelOpened.OnNext(type);
        try
        {
            panel.Open();
        }
        catch
        {
            Leave(panel);
            throw;
        }
    }

    public void ClosePanel<TView>(bool skipTransition) => ClosePanel(typeof(TView), skipTransition);

    public void ClosePanel(Type type, bool skipTransition)
    {
        if (!panelProxies.TryGetValue(type, out var panel)) logger.Error("Couldn't find panel to close for {0}", type.Name);
        else if (!openPanels.Contains(panel)) logger.Error("Panel is already closed for {0}", type.Name);
        else Close(panel, skipTransition);
    }

    public void CloseAllPanels()
    {
        // The ground is counted but never closed: with it and two others there are three passes,
        // and the last does nothing.
        for (var left = openPanels.Count; left > 0; left--) TryCloseTopMostPanel(skipTransition: true);
    }

    public bool TryCloseTopMostPanel(bool skipTransition) => TopMostPanel.IfPresent(panel => Close(panel, skipTransition)).IsPresent;

    public bool IsPanelOpen(params Type[] types) => openPanels.Any(panel => types.Any(type => type.IsAssignableFrom(panel.ViewType)));

    public IObservable<bool> IsPanelOpened<TView>()
    {
        // A panel of the same type that comes later, in another scene, is another panel.
        var known = panelProxies.GetValueOrDefault(typeof(TView));
        // If the type was not registered at the time of the call, it is looked up again at each
        // change of the count, so one can subscribe before the panel exists.
        return OpenPanelsCount.Select(_ => (known ?? panelProxies.GetValueOrDefault(typeof(TView))) is { } panel && openPanels.Contains(panel));
    }

    public bool IsAlreadyEnqueued<TView>() => panelQueue.Any(item => item.ViewType == typeof(TView));

    public void EnqueuePanel<TView>(int priority) => Enqueue(new(typeof(TView), priority, IsOnce: false));

    public void EnqueuePanelSafe<TView>(int priority)
    {
        if (!IsAlreadyEnqueued<TView>() && !IsPanelOpen(typeof(TView))) Enqueue(new(typeof(TView), priority, IsOnce: true));
    }

    public void DequeuePanel<TView>() => panelQueue.RemoveAll(item => item.ViewType == typeof(TView));

    void Enqueue(PanelQueueItem added)
    {
        panelQueue.Add(added);
        if (added.Priority != 0)
        {
            // The sort is stable, so equals keep their order: a new 5 added to 5, 0 goes between
            // them.
            var sorted = panelQueue.OrderByDescending(item => item.Priority).ToArray();
            panelQueue.Clear();
            panelQueue.AddRange(sorted);
        }
        TryOpenNext();
    }

    /// <summary>A panel whose scene is not there yet holds up the queue until it is.</summary>
    void TryOpenNext()
    {
        if (panelQueue.Count == 0 || TopMostPanel.IsPresent || isHeldBack.Value) return;
        var next = panelQueue[0].ViewType;
        // Removed before it opens, since OpenPanel itself clears only the entries that are to be
        // shown once.
        if (panelProxies.ContainsKey(next)) panelQueue.RemoveAt(0);
        OpenPanel(next);
    }

    void MakeRoomFor(IPanelProxy panel)
    {
        switch (panel.OpenPanelType)
        {
            case OpenPanelType.CloseTop:
                TryCloseTopMostPanel(skipTransition: true);
                break;
            case OpenPanelType.CloseAll or OpenPanelType.Ground:
                CloseAllPanels();
                break;
            case OpenPanelType.OnTop:
                break;
            default:
                throw new ArgumentOutOfRangeException(nameof(panel), panel.OpenPanelType, $"BeforeOpen is not implemented for {panel.OpenPanelType}");
        }
    }

    void Close(IPanelProxy panel, bool skipTransition)
    {
        if (!skipTransition)
        {
            // A second close during the transition must not list the panel twice.
            if (!fadingPanels.Contains(panel)) fadingPanels.Add(panel);
            panel.Close(instantly: false, () => Leave(panel));
            return;
        }
        // An instant close calls nothing back, so the panel is taken off the list here.
        Leave(panel);
        panel.Close(instantly: true, null);
    }

    void Leave(IPanelProxy panel)
    {
        // Leave can run again for a panel that has already gone, for example when it is
        // unregistered after closing; only the call that really removes it announces the closing.
        var wasOpen = openPanels.Remove(panel);
        fadingPanels.Remove(panel);
        // At the very end this service goes before the panels of its own context.
        if (wasOpen && !onPanelClosed.IsDisposed) onPanelClosed.OnNext(panel.ViewType);
    }

    readonly record struct PanelQueueItem(Type ViewType, int Priority, bool IsOnce);
}
