using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Ui;

/// <summary>Keeps a thing of the world behind a node of the interface, at a distance from the eye.</summary>
public sealed class UiToWorldAligner(SceneNode thing, UiNode target, float distanceFromCamera = 100) : UiBehaviour
{
    protected override void OnLateUpdate() => thing.Position = Tree!.Camera.ScreenRay(target.WindowCentre).At(distanceFromCamera);
}
