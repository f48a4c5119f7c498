using System.Diagnostics.CodeAnalysis;
using System.Numerics;

namespace Dazidiro.Simulation;

/// <summary>Kinds of places that a tutorial or the camera may point at.</summary>
public enum WorldLocation
{
    PickUpSection = 0,
    DropOffSection = 1,
    RecyclingSection = 2,
    MaintenanceSection = 3,
    DazidiroOverview = 4,
    GarageSection = 5,
    FlyOverview_0 = 6,
}

/// <summary>A place in the level. It may come and go.</summary>
public interface IWorldLocationModel
{
    WorldLocation Location { get; }
    Vector3 Position { get; }
    bool Active { get; }
}

public interface IWorldLocationRegistrar
{
    void Register(IWorldLocationModel worldPoint);
}

public interface IWorldLocationResolver
{
    /// <summary>Any available point of this kind.</summary>
    bool TryGet(WorldLocation location, [MaybeNullWhen(false)] out IWorldLocationModel point);

    /// <summary>One that was not given out before; when all have been, it starts again.</summary>
    bool TryGetUnused(WorldLocation location, [MaybeNullWhen(false)] out IWorldLocationModel point);
}

public sealed class WorldLocationResolver : IWorldLocationResolver, IWorldLocationRegistrar
{
    readonly List<IWorldLocationModel> points = [];
    readonly List<IWorldLocationModel> used = [];

    public void Register(IWorldLocationModel worldPoint) => points.Add(worldPoint);

    public bool TryGet(WorldLocation location, [MaybeNullWhen(false)] out IWorldLocationModel point) => TryPick(Available(location), out point);

    public bool TryGetUnused(WorldLocation location, [MaybeNullWhen(false)] out IWorldLocationModel point)
    {
        if (!TryPick(Available(location).Except(used), out point)) return false;
        used.Add(point);
        if (Available(location).Except(used).IsEmpty()) used.RemoveAll(known => known.Location == location);
        return true;
    }

    IEnumerable<IWorldLocationModel> Available(WorldLocation location) => points.Where(point => point.Location == location && point.Active);

    bool TryPick(IEnumerable<IWorldLocationModel> candidates, [MaybeNullWhen(false)] out IWorldLocationModel point)
    {
        point = candidates.RandomOrEmpty().SingleOrDefault();
        return point is not null;
    }
}
