namespace Dazidiro.Foundation;

/// <summary>A disposal scope: everything added ends with it, in the order in which it was added.</summary>
public interface IDisposer
{
    void Add(IDisposable disposable);
}

public enum DisposerType
{
    Project = 0,
    GameRoot = 1,
    Game = 2,
    Level = 3,
    SubContext = 4,
}
