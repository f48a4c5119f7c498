/*
 * Stamps a new ApplicationTimeSavegame with the present time in UTC, taken from whichever
 * scheduler is injected and not from ITimeService.
 */
using System.Reactive.Concurrency;

namespace Dazidiro.Savegames;

public interface IApplicationTimeSavegameFactory
{
    ApplicationTimeSavegame CreateSavegame();
}

/// <summary>A save of this moment.</summary>
public sealed class ApplicationTimeSavegameFactory(IScheduler scheduler) : IApplicationTimeSavegameFactory
{
    public ApplicationTimeSavegame CreateSavegame() => new() { LastSavedTimeStamp = { Time = scheduler.Now.UtcDateTime } };
}
