/*
 * Feeds the location registrar once, in the constructor, with two kinds of points: fixed places
 * from the level plan, which are always active, and stations, whose position and activity are read
 * from their scene node at each query. Nothing is taken out again: a station whose node is
 * switched off stays registered, and the resolver passes it over until the node is active.
 */
using System.Numerics;
using Dazidiro.Engine.Objects;
using Dazidiro.Levels;

namespace Dazidiro.Simulation;

/// <summary>Registers the places of a level: those that its file names, and its stations while they can be seen.</summary>
public sealed class LevelPoints
{
    public LevelPoints(LevelWorld level, IWorldLocationRegistrar registrar)
    {
        // A name that Enum.TryParse does not accept is skipped without an error. The plan is flat,
        // so its Y becomes the Z of the world, at height 0.
        foreach (var (name, places) in level.Plan.Places)
            if (Enum.TryParse<WorldLocation>(name, out var location))
                foreach (var place in places) registrar.Register(new Place(location, new(place.X, 0, place.Y)));
        foreach (var station in level.Plan.Stations) registrar.Register(new StationPoint(SectionOf(station.Kind), level.Station(station.Kind, station.Id)));
    }

    static WorldLocation SectionOf(StationType station) => station switch
    {
        StationType.PickUp => WorldLocation.PickUpSection,
        StationType.DropOff => WorldLocation.DropOffSection,
        StationType.Recycle => WorldLocation.RecyclingSection,
        StationType.Maintenance => WorldLocation.MaintenanceSection,
        _ => WorldLocation.GarageSection,
    };

    sealed record Place(WorldLocation Location, Vector3 Position) : IWorldLocationModel
    {
        public bool Active => true;
    }

    sealed record StationPoint(WorldLocation Location, SceneNode Node) : IWorldLocationModel
    {
        public Vector3 Position => Node.Position;
        public bool Active => Node.Active;
    }
}
