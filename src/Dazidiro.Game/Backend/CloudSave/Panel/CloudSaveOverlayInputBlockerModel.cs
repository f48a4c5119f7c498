/*
 * Puts a CloudSaveOverlayView on the overlay layer while active and destroys it afterwards; the
 * view field doubles as the active flag.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Backend;

/// <summary>While savegames are compared or exchanged, nobody can press anything or leave.</summary>
public interface ICloudSaveOverlayInputBlockerModel
{
    void SetIsActive(bool isActive);
}

public sealed class CloudSaveOverlayInputBlockerModel : ICloudSaveOverlayInputBlockerModel
{
    readonly UiTree tree;
    CloudSaveOverlayView? view;

    public CloudSaveOverlayInputBlockerModel(UiTree tree, IDisposer disposer)
    {
        this.tree = tree;
        disposer.OnDisposal(() => SetIsActive(false));
    }

    public void SetIsActive(bool isActive)
    {
        // Reads as isActive == (view is not null). Calls are not counted: after two with true, one
        // with false takes the overlay away.
        if (isActive == view is not null) return;
        view?.Destroy();
        view = isActive ? tree[UiLayer.Overlay].Add(new CloudSaveOverlayView()) : null;
    }
}
