using Dazidiro.Engine.Objects;
using Dazidiro.Entities;

namespace Dazidiro.Simulation;

/// <summary>A truck on the road, as its model sees it: what the economy says goes in, what it does comes out.</summary>
public interface ITruckProxyModel
{
    MonoEntity Entity { get; }
    SceneNode TruckTransform { get; }
    double Speed { set; }
    double Capacity { get; set; }
    double TransferPerSecond { set; }
    double Durability { set; }

    /// <summary>With which it leaves the pit stop, and for how many seconds.</summary>
    double SpeedBoostBase { set; }
    double SpeedBoostTime { set; }
    double AccumulatedDamage { set; }
    double RemainingDurability { get; }
    bool IsBroken { set; }

    /// <summary>It drives and is served.</summary>
    bool IsActive { set; }
    bool IsStopped { get; }
    NavigationDirection IntentDirection { get; }
    NavigationVertexType DestinationVertexType { get; }
    InteractionPointType DestinationInteractionPointType { get; }
    double LoadedAmount { get; set; }
}
