using Dazidiro.Engine.Interface;
using Dazidiro.Frame;

namespace Dazidiro.Ui;

/// <summary>
/// Base of what every screen does. It lives as long as its context; the view is made when it is first needed. The hooks
/// run in the order <see cref="OnOpen"/>, <see cref="OnOpened"/>, <see cref="OnClosing"/>, <see cref="OnClose"/>.
/// </summary>
public abstract class PanelController<TView> where TView : IPanelView
{
    readonly IViewFactory<TView> viewFactory;
    readonly IPanelManagementService panelManagementService;
    readonly UiNode layer;
    TView? view;

    protected PanelController(IViewFactory<TView> viewFactory, IPanelControllerDependenciesProvider dependenciesProvider, OpenPanelType openPanelType,
        bool isViewFullScreen)
    {
        this.viewFactory = viewFactory;
        panelManagementService = dependenciesProvider.PanelManagementService;
        layer = dependenciesProvider.Layer;
        Disposer = dependenciesProvider.Disposer;
        panelManagementService.Register(
            new PanelProxy(typeof(TView), openPanelType, isViewFullScreen, () => View.Open(), (instantly, callBack) => View.Close(instantly, callBack)));
        Disposer.OnDisposal(End);
    }

    protected IDisposer Disposer { get; }

    protected TView View
    {
        get
        {
            if (view.IsNullOrDestroyed()) MakeView();
            return view!;
        }
    }

    public void Open() => panelManagementService.OpenPanel<TView>();

    /// <summary>Nothing happens if it has gone, for example while the player watched a commercial for it.</summary>
    public void Close(bool skipTransition = false)
    {
        if (panelManagementService.OpenPanels.Any(panel => panel.ViewType == typeof(TView))) panelManagementService.ClosePanel<TView>(skipTransition);
    }

    /// <summary>Opens it when nothing else is open.</summary>
    public void Enqueue() => panelManagementService.EnqueuePanel<TView>(0);

    /// <summary>The same, unless it waits or is open already.</summary>
    public void EnqueueSafe() => panelManagementService.EnqueuePanelSafe<TView>(0);

    /// <summary>Binds the new view to models, once for each view.</summary>
    protected abstract void InitializeView();

    /// <summary>The view begins to appear.</summary>
    protected virtual void OnOpen() { }
    protected virtual void OnOpened() => View.CloseButtonsInteractable = true;
    protected virtual void OnClosing() => View.CloseButtonsInteractable = false;

    /// <summary>The view has gone.</summary>
    protected virtual void OnClose() { }

    void MakeView()
    {
        view = viewFactory.Instantiate(Disposer, layer, visible: false);
        ObjectDisposedException.ThrowIf(view is UiNode { IsDestroyed: true }, this); // its scene has ended
        view.CloseButtonsInteractable = false;
        view.OnVisibilityChanged.Subscribe(isVisible =>
        {
            if (isVisible) OnOpen();
            else OnClose();
        }).AddTo(Disposer);
        view.OnInteractableChanged.Subscribe(isInteractable =>
        {
            if (isInteractable) OnOpened();
            else OnClosing();
        }).AddTo(Disposer);
        view.OnCloseButtonClicked.Subscribe(() => Close()).AddTo(Disposer);
        try
        {
            InitializeView();
        }
        catch
        {
            (view as UiNode)?.Destroy(); // the next one who opens it gets a whole one, or hears why not
            throw;
        }
    }

    void End()
    {
        try
        {
            if (!view.IsNullOrDestroyed()) Close(skipTransition: true);
        }
        finally
        {
            panelManagementService.Unregister(typeof(TView)); // else the next scene would open this one
        }
    }
}
