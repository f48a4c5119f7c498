using Dazidiro.Engine.Objects;

namespace Dazidiro.Simulation;

/// <summary>A truck of the level. Until its entity is in the world, what it does is not known and it carries nothing.</summary>
public interface ITruckModel
{
    /// <summary>The smallest number that was free when it came.</summary>
    int EntityId { get; }
    TruckModelId TruckModelId { get; }

    /// <summary>Damage that it still takes, looked up every second.</summary>
    IReadOnlyReactiveProperty<double> RemainingDurability { get; }

    SceneNode? TruckTransform { get; }
    bool? IsStopped { get; }
    NavigationDirection? IntentDirection { get; }

    /// <summary>What is at the end of the stretch that it drives.</summary>
    NavigationVertexType? DestinationVertexType { get; }
    InteractionPointType? DestinationInteractionPointType { get; }

    double LoadedAmount { get; }
}

public interface ITruckCollectionModel
{
    IReadOnlyReactiveDictionary<int, ITruckModel> All { get; }

    /// <param name="truckModelId">What it is.</param>
    /// <param name="disposer">The truck leaves when this ends.</param>
    ITruckModel CreateModel(TruckModelId truckModelId, IDisposer disposer);
}
