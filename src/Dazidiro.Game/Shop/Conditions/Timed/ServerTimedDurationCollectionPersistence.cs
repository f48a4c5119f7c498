using Dazidiro.Savegames;

namespace Dazidiro.Shop;

public interface IServerTimedDurationPersistence
{
    DateTime StartTimeUtc { get; }
}

/// <summary>When the time of each offer began. It is never forgotten.</summary>
public interface IServerTimedDurationCollectionPersistence
{
    bool HasDurationPersistence(string packageId);

    /// <summary>It begins now if it has not begun.</summary>
    IServerTimedDurationPersistence GetOrCreateDurationPersistence(string packageId);
}

public sealed class ServerTimedDurationCollectionPersistence : IServerTimedDurationCollectionPersistence
{
    readonly ServerTimedDurationCollectionSavegame savegame;
    readonly IServerTimeService serverTime;
    readonly HashSet<ServerTimedDurationSavegame> notedNow = []; // since the game started; if its date was wrong, so are these

    public ServerTimedDurationCollectionPersistence(
        ServerTimedDurationCollectionSavegame savegame, IServerTimeService serverTime, IServerDateChanges dateChanges, IDisposer disposer)
    {
        (this.savegame, this.serverTime) = (savegame, serverTime);
        dateChanges.OnDateSet.Subscribe(moved =>
        {
            foreach (var record in notedNow) record.StartTimeUtc += moved;
        }).AddTo(disposer);
    }

    public bool HasDurationPersistence(string packageId) => Find(packageId) is not null;

    public IServerTimedDurationPersistence GetOrCreateDurationPersistence(string packageId)
    {
        if (Find(packageId) is not { } record) savegame.Savegames.Add(record = new() { PackageId = packageId, StartTimeUtc = DateTime.MaxValue });
        if (record.StartTimeUtc > serverTime.UtcNow)
        {
            record.StartTimeUtc = serverTime.UtcNow;
            notedNow.Add(record);
        }
        return new ServerTimedDurationPersistence(record.StartTimeUtc);
    }

    ServerTimedDurationSavegame? Find(string packageId) => savegame.Savegames.Find(record => record.PackageId == packageId);

    sealed record ServerTimedDurationPersistence(DateTime StartTimeUtc) : IServerTimedDurationPersistence;
}
