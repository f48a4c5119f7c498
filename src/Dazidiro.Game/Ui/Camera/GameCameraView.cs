using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Ui;

/// <summary>Saves the drawing of a world that nobody sees: it stops as soon as a full-screen panel has come up.</summary>
public sealed class GameCameraView(WorldCamera camera, IGameCameraModel model, IDisposer disposer) : IInitializable
{
    const double PanelTransition = 0.3; // seconds

    public void Initialize() => model.OnlyShowUI.SubscribeAwait(async (onlyShowUI, token) =>
    {
        if (onlyShowUI) await Wait.Seconds(PanelTransition, token);
        camera.Enabled = !onlyShowUI;
    }, AwaitOperation.Switch).AddTo(disposer);
}
