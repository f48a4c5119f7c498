using System.Numerics;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Engine.Interface;

/// <summary>
/// A place that can be pointed at on the screen and may move: in the interface or in the world. Effects fly from one to
/// another, arrows and signs follow them.
/// </summary>
public readonly struct ScreenAnchor
{
    readonly UiNode? ui;
    readonly SceneNode? thing;
    readonly Vector3 point;

    ScreenAnchor(UiNode? ui, SceneNode? thing, Vector3 point) => (this.ui, this.thing, this.point) = (ui, thing, point);

    /// <summary>The middle of a node.</summary>
    public static ScreenAnchor Of(UiNode node) => new(node, null, default);

    /// <param name="thing">In the world.</param>
    /// <param name="offset">From its origin, not turned with it: usually upwards.</param>
    public static ScreenAnchor Of(SceneNode thing, Vector3 offset = default) => new(null, thing, offset);
    public static ScreenAnchor Of(Vector3 point) => new(null, null, point);

    /// <summary>False when the thing is gone, or the node gone or hidden: then it has no place.</summary>
    public bool IsThere => ui is not { Tree: null } && thing is not { IsDestroyed: true };

    /// <summary>Where it is now, in window pixels.</summary>
    public Vector2 In(UiTree tree) => ui?.WindowCentre ?? tree.Camera.WorldToScreen(InWorld);

    /// <summary>Distance from the eye; 0 for the interface.</summary>
    internal float DepthIn(UiTree tree) => ui is null ? tree.Camera.DepthOf(InWorld) : 0;

    Vector3 InWorld => thing is null ? point : thing.Position + point;
}
