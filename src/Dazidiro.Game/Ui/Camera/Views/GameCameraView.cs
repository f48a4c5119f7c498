using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Ui;

/// <summary>Saves the drawing of a world that nobody sees: it stops as soon as a full-screen panel has come up.</summary>
public sealed class GameCameraView(WorldCamera camera, ICameraViewPool viewPool, IGameCameraModel model, IDisposer disposer)
    : CameraView(CameraType.Game, camera, viewPool, disposer), IInitializable
{
    const double PanelTransition = 0.3; // seconds

    public void Initialize() => model.OnlyShowUI.SubscribeAwait(async (onlyShowUI, token) =>
    {
        if (onlyShowUI) await Wait.Seconds(PanelTransition, token);
        Camera.Enabled = !onlyShowUI;
    }, AwaitOperation.Switch).AddTo(Disposer);
}
