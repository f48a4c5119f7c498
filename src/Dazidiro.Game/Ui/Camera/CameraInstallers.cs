/*
 * Splits the camera's bindings by lifetime: one set serves the whole game, while each level binds
 * only a controller that writes its boundaries into the game's CameraBoundariesModel.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Ui;

/// <summary>For the game context: one camera for all levels.</summary>
public sealed class GameCameraInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        // Bound as a finished instance because its values come from a file; the stand, hand and
        // controller below take it as IGameCameraConfig.
        binder.Instance(ConfigFile.Read<GameCameraConfig>());
        binder.Bind<WorldCamera>();
        binder.Bind<CameraBoundariesModel>();
        binder.Bind<CameraStand>();
        binder.Bind<CameraHand>();
        binder.Bind<GameCameraModel>();
        binder.Bind<GameCameraController>();
        binder.Bind<CameraShakerView>();
        binder.Bind<GameCameraView>();
        binder.Bind<CanvasCameraAssigner>();
        binder.Bind<MouseClickEffect>();
    }
}

/// <summary>For a level's context.</summary>
public sealed class CameraBoundariesInstaller : Installer
{
    public override void InstallBindings(Binder binder) => binder.Bind<CameraBoundariesController>();
}
