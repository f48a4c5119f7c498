using Dazidiro.Engine.Composition;
using Dazidiro.Frame;
using Dazidiro.Levels;

namespace Dazidiro.Ui;

/// <summary>Tells the camera where it may look in a level that says so.</summary>
public sealed class CameraBoundariesController(ICameraBoundariesModifier boundaries, LevelScene level, LevelWorld? world = null) : IInitializable
{
    public void Initialize()
    {
        if (world is not null) boundaries.SetBoundaries(CameraBoundaries.Of(level.Id, world.Plan.Camera));
    }
}
