using System.Numerics;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Ui;

/// <summary>Moves the eye on the junkyard. The player drags and zooms it himself as long as nothing holds it.</summary>
public interface IGameCameraController
{
    /// <summary>Glides to a place and stays there until <see cref="Unfocus"/>. Completes on arrival, or when another movement takes over.</summary>
    /// <param name="worldPosition">What comes to the middle of the screen.</param>
    /// <param name="zoomLevel">How near the camera goes.</param>
    /// <param name="storeZoomBeforeFocus">Remembers place and distance, to come back to them.</param>
    Task FocusOn(Vector3 worldPosition, CameraZoomLevel zoomLevel, bool storeZoomBeforeFocus);

    /// <param name="worldPosition">What comes into sight.</param>
    /// <param name="offset">Units by which it lies above the middle of the screen, for a panel that needs the lower half.</param>
    /// <param name="zoomLevel">How near the camera goes.</param>
    /// <param name="storeZoomBeforeFocus">Remembers place and distance, to come back to them.</param>
    /// <inheritdoc cref="FocusOn(Vector3, CameraZoomLevel, bool)"/>
    Task FocusOn(Vector3 worldPosition, float offset, CameraZoomLevel zoomLevel, bool storeZoomBeforeFocus);

    /// <summary>Gives the camera back to the player, where it was before the focus if wanted.</summary>
    Task Unfocus(bool restoreZoomBeforeFocus);

    /// <summary>Flies along a path from near to far. Completes at its last point, where the camera stays.</summary>
    Task FlyOverDazidiro(IReadOnlyList<Vector3> path, float duration);

    void SetTargetToFollow(SceneNode target, CameraZoomLevel cameraZoomLevel);
    void ReleaseTarget();
}
