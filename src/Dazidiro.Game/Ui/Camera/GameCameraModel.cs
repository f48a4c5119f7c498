/*
 * Carries one flag from GameCameraController, which sets it as full-screen panels come and go, to
 * GameCameraView, which reads it as OnlyShowUI and switches the world's camera.
 */
namespace Dazidiro.Ui;

/// <summary>Whether the world is to be seen at all.</summary>
public interface IGameCameraModel
{
    IReadOnlyReactiveProperty<bool> OnlyShowUI { get; }
    bool HasFullscreenUI { set; }
}

public sealed class GameCameraModel(IDisposer disposer) : IGameCameraModel
{
    readonly ReactiveProperty<bool> hasFullscreenUI = new ReactiveProperty<bool>().AddTo(disposer);

    public IReadOnlyReactiveProperty<bool> OnlyShowUI => hasFullscreenUI;
    public bool HasFullscreenUI { set => hasFullscreenUI.Value = value; }
}
