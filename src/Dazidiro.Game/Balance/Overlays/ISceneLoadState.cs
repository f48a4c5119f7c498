namespace Dazidiro.Balance;

/// <summary>Whether scenes are being exchanged. The scene management offers it.</summary>
public interface ISceneLoadState
{
    IReadOnlyReactiveProperty<bool> IsLoading { get; }
}
