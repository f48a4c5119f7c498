using System.Drawing;
using Dazidiro.Engine.Composition;
using Dazidiro.Entities;
using Dazidiro.Frame;
using Dazidiro.Ui;

namespace Dazidiro.City;

/// <summary>Holds the camera on the crew; the city's angles stand in the camera's configuration.</summary>
sealed class CityCamera(CityPlan plan, LevelScene level, ICameraBoundariesModifier boundaries) : IInitializable
{
    public void Initialize() => boundaries.SetBoundaries(new(level.Id, new RectangleF(plan.Focus.X, plan.Focus.Z, 0, 0), plan.Focus, [plan.Focus]));
}

/// <summary>Each visit to the city begins anew.</summary>
sealed class NoMemory : IEntitiesState
{
    public string DynamicEntitiesState { get => ""; set { } }
    public string EntityComponentsState { get => ""; set { } }
}
