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

public sealed class ServerTimedDurationCollectionPersistence(ServerTimedDurationCollectionSavegame savegame, IServerTimeService serverTime)
    : IServerTimedDurationCollectionPersistence
{
    public bool HasDurationPersistence(string packageId) => Find(packageId) is not null;

    public IServerTimedDurationPersistence GetOrCreateDurationPersistence(string packageId)
    {
        if (Find(packageId) is not { } record) savegame.Savegames.Add(record = new() { PackageId = packageId, StartTimeUtc = serverTime.UtcNow });
        record.StartTimeUtc.BringBackTo(serverTime.UtcNow);
        return new ServerTimedDurationPersistence(record.StartTimeUtc);
    }

    ServerTimedDurationSavegame? Find(string packageId) => savegame.Savegames.Find(record => record.PackageId == packageId);

    sealed record ServerTimedDurationPersistence(DateTime StartTimeUtc) : IServerTimedDurationPersistence;
}
