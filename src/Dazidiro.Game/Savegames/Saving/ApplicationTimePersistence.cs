using System.Reactive.Concurrency;
using Dazidiro.Engine.Composition;

namespace Dazidiro.Savegames;

public interface IApplicationTimePersistence
{
    /// <summary>In UTC; the smallest time if that is not known.</summary>
    DateTime LastSavedTimeStamp { get; }
}

public sealed class ApplicationTimePersistence(
    ISavegameScheduler savegameScheduler, IScheduler scheduler, ApplicationTimeSavegame savegame, IDisposer disposer)
    : IApplicationTimePersistence, IInitializable
{
    public DateTime LastSavedTimeStamp => DateTime.SpecifyKind(savegame.LastSavedTimeStamp.Time, DateTimeKind.Utc);

    public void Initialize() =>
        savegameScheduler.OnBeforeSaving.Subscribe(() => savegame.LastSavedTimeStamp.Time = scheduler.Now.UtcDateTime).AddTo(disposer);
}
