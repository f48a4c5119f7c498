using Dazidiro.Engine.Objects;
using Dazidiro.Entities;
using Dazidiro.Frame;
using Dazidiro.Simulation;

namespace Dazidiro.City;

/// <summary>The ring on the ground round the truck whose turn it is. It moves when the truck has, or it would trail behind.</summary>
sealed class TurnRingSystem(LevelScene level) : LatePerEntitySystem
{
    readonly SceneNode ring = level.Node.Add(new SceneNode("Turn") { Model = "Street.Turn", Active = false });

    public override Type[] Filter { get; } = [typeof(CityCleanupTurnComponent)];

    protected override void UpdateEntity(float elapsedSeconds, IEntity entity)
    {
        var truck = entity.Get<CityCleanupTurnComponent>().CurrentTruck;
        ring.Active = truck.IsThere();
        if (ring.Active) ring.Position = truck!.Get<TransformComponent>().Position;
    }
}
