/*
 * Holds the current server date and that of the last answer as reactive properties, and keeps both
 * in a key-value store. They are read back on construction, so the date goes on from where it was
 * last saved. The current date is written once a second, or at once with forceSave; the last
 * answer is written whenever it changes.
 */
using System.Globalization;
using System.Reactive.Concurrency;
using System.Reactive.Linq;
using Dazidiro.Engine.Storage;

namespace Dazidiro.Common;

public sealed class ServerTimeStorage : IServerTimeStorage
{
    const string NowKey = "DurnhalGames.ServerTime.NowUtc";
    const string LastSyncedKey = "DurnhalGames.ServerTime.LastSyncedTimeUtc";

    readonly IKeyValueStore store;
    readonly ReactiveProperty<DateTime> nowUtc, lastSyncedServerTimeUtc;

    public ServerTimeStorage(IKeyValueStore store, IScheduler scheduler, IDisposer disposer)
    {
        this.store = store;
        nowUtc = new ReactiveProperty<DateTime>(Read(NowKey)).AddTo(disposer);
        lastSyncedServerTimeUtc = new ReactiveProperty<DateTime>(Read(LastSyncedKey)).AddTo(disposer);
        Observable.Interval(TimeSpan.FromSeconds(1), scheduler).SubscribeBlind(() => Write(NowKey, nowUtc.Value)).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<DateTime> NowUtc => nowUtc;
    public IReadOnlyReactiveProperty<DateTime> LastSyncedServerTimeUtc => lastSyncedServerTimeUtc;

    public void UpdateServerTime(DateTime time, bool forceSave)
    {
        if (forceSave) Write(NowKey, time);
        nowUtc.Value = time;
    }

    public void UpdateLastSyncedServerTime(DateTime time)
    {
        Write(LastSyncedKey, time);
        lastSyncedServerTimeUtc.Value = time;
    }

    /// <summary>
    /// The text looks like 12/31/2030 12:00:00. It drops fractions of a second and names no time
    /// zone, which is why Read assumes UTC.
    /// </summary>
    void Write(string key, DateTime time) => store.SetString(key, time.ToString("G", CultureInfo.InvariantCulture));

    /// <summary>
    /// A text that can't be parsed gives DateTime.MinValue.
    /// </summary>
    DateTime Read(string key) => DateTime.TryParse(
        store.GetString(key), CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var time)
        ? time
        : DateTime.MinValue;
}
