using Dazidiro.Engine.Composition;

namespace Dazidiro.Remote;

public enum EventState
{
    /// <summary>Its feature is locked, it is not announced yet, or there is none.</summary>
    Inactive = -1,
    Announced = 0,

    /// <summary>It takes place without the player.</summary>
    Running = 10,

    /// <summary>The player has begun it.</summary>
    Active = 11,

    /// <summary>It is over, and the player has not finished with it.</summary>
    Expired = 20,
    Done = 21,
}

public interface IEventStateProvider
{
    EventState GetState(DateTime nowUtc, bool started, bool ended);
}

public sealed class EventStateProvider(IRemoteEventMetaPersistence persistence, FeatureId featureId, IFeatureUnlockCollectionModel features)
    : IEventStateProvider
{
    public interface IFactory : IFactory<IRemoteEventMetaPersistence, FeatureId, IEventStateProvider>;

    public sealed class Factory(CustomFactory factory)
        : CustomFactory<IRemoteEventMetaPersistence, FeatureId, IEventStateProvider, EventStateProvider>(factory), IFactory;

    readonly IUnlockProvider feature = features[featureId];

    public EventState GetState(DateTime nowUtc, bool started, bool ended) =>
        !feature.IsUnlocked.Value ? EventState.Inactive
        : nowUtc >= persistence.EndAtUtc ? ended ? EventState.Done : EventState.Expired
        : nowUtc >= persistence.StartAtUtc ? started ? EventState.Active : EventState.Running
        : nowUtc >= persistence.AnnounceAtUtc ? EventState.Announced
        : EventState.Inactive;
}
