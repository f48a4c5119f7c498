namespace Dazidiro.Frame;

/// <param name="Scene">What was loaded.</param>
/// <param name="IsFirst">It was not there before in this run.</param>
/// <param name="Took">To make and start its services.</param>
public readonly record struct SceneLoad(SceneId Scene, bool IsFirst, TimeSpan Took);
