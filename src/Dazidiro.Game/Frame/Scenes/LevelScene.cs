using Dazidiro.Engine.Objects;

namespace Dazidiro.Frame;

/// <summary>The level that is there, for all in its context: everything of the place hangs below its node.</summary>
public sealed record LevelScene(LevelId Id, SceneNode Node);
