/*
 * Keeps for each package id the moment at which its time began, in records of the savegame.
 * GetOrCreateDurationPersistence finds or adds a record and stamps it with the service's time. The
 * wrappers handed out read straight from the record, so a later change shows in them as well. When
 * the service's date is set, the records stamped by this instance move by the same amount.
 */
using Dazidiro.Backend;
using Dazidiro.Savegames;

namespace Dazidiro.Shop;

public interface IServerTimedDurationPersistence
{
    string PackageId { get; }
    DateTime StartTimeUtc { get; }

    /// <summary>Where its countdown notes when it ends.</summary>
    IServerCountdownTimerPersistence Countdown { get; }
}

/// <summary>When the time of each offer began. It is never forgotten.</summary>
public interface IServerTimedDurationCollectionPersistence
{
    IEnumerable<IServerTimedDurationPersistence> All { get; }

    bool HasDurationPersistence(string packageId);

    /// <summary>It begins now if it has not begun.</summary>
    IServerTimedDurationPersistence GetOrCreateDurationPersistence(string packageId);
}

public sealed class ServerTimedDurationCollectionPersistence : IServerTimedDurationCollectionPersistence
{
    readonly ServerTimedDurationCollectionSavegame savegame;
    readonly IServerTimeService serverTime;
    readonly HashSet<ServerTimedDurationSavegame> notedNow = []; // since the game started; if its date was wrong, so are these

    public ServerTimedDurationCollectionPersistence(ServerTimedDurationCollectionSavegame savegame, IServerTimeService serverTime, IDisposer disposer)
    {
        (this.savegame, this.serverTime) = (savegame, serverTime);
        serverTime.OnDateSet.Subscribe(moved =>
        {
            // With moved at one hour, a record stamped 12:00 becomes 13:00. Records from an
            // earlier run that were not stamped again stay as they are.
            foreach (var record in notedNow) record.StartTimeUtc += moved;
        }).AddTo(disposer);
    }

    public IEnumerable<IServerTimedDurationPersistence> All => savegame.Savegames.Select(record => new ServerTimedDurationPersistence(record));

    public bool HasDurationPersistence(string packageId) => Find(packageId) is not null;

    public IServerTimedDurationPersistence GetOrCreateDurationPersistence(string packageId)
    {
        // MaxValue is later than any present moment, so the branch below stamps a new record too.
        if (Find(packageId) is not { } record) savegame.Savegames.Add(record = new() { PackageId = packageId, StartTimeUtc = DateTime.MaxValue });
        // A start in the future is replaced by now: 15:00, asked for at 14:00, becomes 14:00. An
        // earlier start stays, so asking again does not begin the time anew.
        if (record.StartTimeUtc > serverTime.UtcNow)
        {
            record.StartTimeUtc = serverTime.UtcNow;
            notedNow.Add(record);
        }
        return new ServerTimedDurationPersistence(record);
    }

    ServerTimedDurationSavegame? Find(string packageId) => savegame.Savegames.Find(record => record.PackageId == packageId);

    sealed class ServerTimedDurationPersistence(ServerTimedDurationSavegame savegame) : IServerTimedDurationPersistence
    {
        public string PackageId => savegame.PackageId;
        public DateTime StartTimeUtc => savegame.StartTimeUtc;
        public IServerCountdownTimerPersistence Countdown { get; } = new ServerCountdownTimerPersistence(savegame.Countdown);
    }
}
