using System.Reactive;
using System.Reactive.Linq;

namespace Dazidiro.Analytics;

/// <summary>
/// All sessions of the savegame that is played. The first one of a savegame that takes over in the running game has begun before
/// anything in its context can listen.
/// </summary>
public sealed class SavegameSessions(ISessionService sessions, ISessionMetadata run)
{
    public IObservable<Unit> OnStart { get; } =
        run.CurrentSessionStartClientTimeUtc is null ? sessions.OnSessionStart : sessions.OnSessionStart.StartWith(Unit.Default);
}
