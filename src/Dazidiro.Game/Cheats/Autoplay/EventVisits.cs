using Dazidiro.App;
using Dazidiro.Engine.Hosting;
using Dazidiro.Engine.Time;
using Dazidiro.Events;
using Dazidiro.Remote;

namespace Dazidiro.Cheats;

/// <summary>An event as people play it: four visits a day for three days, and work and sleep between them.</summary>
sealed class EventVisits(GameHost host, HandTurnedTime time)
{
    const int MinutesEach = 15;

    static readonly TimeSpan Length = TimeSpan.FromDays(3);
    static readonly int[] HoursBetween = [4, 12, 4, 4, 4, 12, 4, 4, 4, 12, 4]; // it begins in the afternoon

    /// <summary>Lets an event begin now, and goes there.</summary>
    public static void Enter(GameHost host)
    {
        var game = host.Project.Resolve<SceneManager>().Innermost;
        Task entering = null!;
        host.Loop.Do(() =>
        {
            var features = game.Resolve<IFeatureUnlockCollectionModel>();
            foreach (var known in Enum.GetValues<FeatureId>()) features[known].Unlock(); // events come last
            var events = game.Resolve<IDebugEventRepository<EventDazidiroAppearance>>();
            var calendar = new RemoteEventRepoChangedEvent<EventDazidiroAppearance>();
            calendar.Deleted.AddRange(events.RemoteEvents.Values); // one that runs already would come first, and end too early
            events.DEBUG_ForcePublishRemoteEventRepoChangedEvent(calendar);
            new EventCheatContainer(events, game.Resolve<ITimeService>(), game.Resolve<ILogger>())
                { StartInSeconds = 0, EndInSeconds = (int)Length.TotalSeconds }.AddEvent();
        });
        var current = game.Resolve<IEventDazidiroFeatureModel>().Current;
        while (!current.Value.Matches(found => found.State.Value == EventState.Running)) host.Loop.Run(FrameLoop.LengthOf(1));
        host.Loop.Do(() => entering = game.Resolve<EventYardEntrance>().Go(current.Value.Single()));
        while (!entering.IsCompleted) host.Loop.Run(FrameLoop.LengthOf(1));
        entering.GetAwaiter().GetResult();
    }

    /// <summary>Time that passes between the visits, as long as these last so many minutes in all.</summary>
    public static TimeSpan AwayDuring(double minutes)
    {
        var total = TimeSpan.Zero;
        for (var minute = 0; minute < minutes; minute++) total += AwayBefore(minute);
        return total;
    }

    /// <summary>Before a minute is played.</summary>
    public void Follow(int minute, TextWriter output)
    {
        var away = AwayBefore(minute);
        if (away == TimeSpan.Zero) return;
        output.WriteLine($"{away.TotalHours:0.#} hours later");
        host.Loop.Pause(true);
        time.Advance(away);
        host.Loop.Pause(false);
    }

    static TimeSpan AwayBefore(int minute) => minute == 0 || minute % MinutesEach != 0 || minute / MinutesEach > HoursBetween.Length
        ? TimeSpan.Zero : TimeSpan.FromHours(HoursBetween[minute / MinutesEach - 1]) - TimeSpan.FromMinutes(MinutesEach);
}
