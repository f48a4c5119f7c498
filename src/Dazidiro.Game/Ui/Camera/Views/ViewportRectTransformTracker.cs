using System.Drawing;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Ui;

/// <summary>Keeps the picture of a camera in the part of the window that a node covers.</summary>
public sealed class ViewportRectTransformTracker(UiNode rect, ICameraViewPool cameras, CameraType target = CameraType.Game) : UiBehaviour
{
    protected override void OnLateUpdate()
    {
        var (bounds, window) = (rect.WindowBounds, Tree!.Camera.Window);
        if (bounds.IsEmpty) return; // nobody has given it a size yet
        Show(new(bounds.X / window.X, bounds.Y / window.Y, bounds.Width / window.X, bounds.Height / window.Y));
    }

    protected override void OnDisabled() => Show(WorldCamera.WholeWindow);

    void Show(RectangleF viewport)
    {
        if (cameras.TryGetByType(target, out var view)) view.Camera.Viewport = viewport;
    }
}
