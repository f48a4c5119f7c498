/*
 * Hangs the overlay, hidden at first, into the debug layer and ties it to the disposer.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

public sealed class SafeAreaOverlayController
{
    readonly SafeAreaOverlayView view = new() { IsVisible = false };

    public SafeAreaOverlayController(UiTree tree, IDisposer disposer) => tree[UiLayer.Debug].Add(view).AddTo(disposer);

    /// <summary>
    /// Reads false once the view is destroyed.
    /// </summary>
    public bool Visible { get => !view.IsDestroyed && view.IsVisible; set => view.IsVisible = value; }
}
