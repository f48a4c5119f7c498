/*
 * Builds the figure of a station's manager as an inactive node in the open part of the station,
 * and shows or hides it as his unlock state changes. It gets the three components that
 * ManagerAnimationSystem filters for.
 */
using Dazidiro.Engine.Objects;
using Dazidiro.Entities;
using Dazidiro.Levels;

namespace Dazidiro.Simulation;

/// <summary>Puts the manager of a station beside it as soon as the player has him.</summary>
public sealed class StationInSceneManagerComponentController
{
    public StationInSceneManagerComponentController(
        IStationModel station, LevelWorld level, IStationEntities stationEntities, IEntityRegistry registry, IDisposer disposer)
    {
        // Only for stations that have a manager, as his id picks the model.
        var manager = station.ManagerModel!;
        var place = level.Station(station.StationType, station.Id).Find($"{StationNodes.Open}/{StationNodes.Manager}", inactive: true)!;
        var figure = new MonoEntity(place.Add(new SceneNode("Figure") { Model = ModelKeys.Manager(manager.Id), Active = false }));
        figure.Add(new TransformComponent(figure.Node)).Add(new TimerComponent())
            .Add(new ManagerAnimatorComponent(stationEntities[station.StationType, station.Id]));
        // Added after the components, so that the entity is complete when it gets registered.
        figure.Node.Add(new EntityAutoRegistration(figure, registry));
        manager.IsUnlocked.Subscribe(isUnlocked => figure.Node.Active = isUnlocked).AddTo(disposer);
    }
}
