using System.Numerics;

namespace Dazidiro.Simulation;

public interface ICannonView
{
    int DropOffStationId { get; }

    /// <summary>The look of its station, counted from 0.</summary>
    int ProgressionIndex { set; }

    /// <summary>It turns from target to target and shoots. Without targets it never starts.</summary>
    bool IsAiming { set; }
    void AddTarget(ICannonTargetView target);
    void Shoot();
}

public interface ICannonTargetView
{
    int RecycleStationId { get; }

    /// <summary>What it takes.</summary>
    RecycleType Material { get; }
    int ProgressionIndex { set; }

    /// <summary>Where bundles fly in.</summary>
    Vector3 Target { get; }
}
