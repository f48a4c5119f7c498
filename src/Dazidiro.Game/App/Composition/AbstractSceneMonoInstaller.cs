/*
 * Fixes the frame in which a scene is installed: the disposal scope first, then the load profiler,
 * then the derived installer's own bindings, and last the record of completion.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Frame;

namespace Dazidiro.App;

/// <summary>What every scene of the game has: its disposal scope, and a look at how long it takes to load.</summary>
public abstract class AbstractSceneMonoInstaller<TScene>(SceneId scene, GlobalInstallationState installationState) : Installer
    where TScene : AbstractSceneMonoInstaller<TScene>
{
    public sealed override void InstallBindings(Binder binder)
    {
        binder.BindDisposers(ToDisposerType());
        // Ask before OnInstallerCompleted runs below; the flag is true for the first installation
        // of TScene in this run and false for later ones.
        binder.Bind<SceneLoadProfiler>().With(scene, !installationState.IsInstalled<TScene>()).Order(1001);
        InstallBindingsInternal(binder);
        // Records the runtime type, while the question above uses typeof(TScene), so a derived
        // class must name itself as TScene.
        installationState.OnInstallerCompleted(this);
    }

    protected abstract void InstallBindingsInternal(Binder binder);

    DisposerType ToDisposerType() => scene switch
    {
        SceneId.GameRootScene => DisposerType.GameRoot,
        SceneId.GameScene => DisposerType.Game,
        SceneId.LevelScene => DisposerType.Level,
        _ => throw new ArgumentOutOfRangeException(nameof(scene), scene, $"No {nameof(DisposerType)} defined for {nameof(SceneId)} {scene}"),
    };
}
