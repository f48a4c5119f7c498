using System.Reactive.Concurrency;

namespace Dazidiro.Savegames;

public interface IApplicationTimeSavegameFactory
{
    ApplicationTimeSavegame CreateSavegame();
}

/// <summary>A new game counts as saved when it is made.</summary>
public sealed class ApplicationTimeSavegameFactory(IScheduler scheduler) : IApplicationTimeSavegameFactory
{
    public ApplicationTimeSavegame CreateSavegame() => new() { LastSavedTimeStamp = { Time = scheduler.Now.UtcDateTime } };
}
