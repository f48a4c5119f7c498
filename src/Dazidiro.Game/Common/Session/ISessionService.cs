using System.Reactive;

namespace Dazidiro.Common;

public interface ISessionService
{
    IObservable<Unit> OnSessionStart { get; }
    IReadOnlyReactiveProperty<int> AppPausesSinceStart { get; }

    /// <summary>0 in the first session of a savegame.</summary>
    IReadOnlyReactiveProperty<int> CurrentSessionCount { get; }
}

public interface IDebugSessionService
{
    void SetSessionCount(int count);

    /// <summary>Writes nothing any more until another savegame comes into use.</summary>
    void StopUpdating();
}
