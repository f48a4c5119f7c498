namespace Dazidiro.Common;

/// <summary>Says that the game is about to go from one scene to another.</summary>
public interface IScenesEventBus : IGenericEventBus<SceneSwitchEvent>;

public readonly record struct SceneSwitchEvent(SceneId From, SceneId To);

public sealed class ScenesEventBus : GenericEventBus<SceneSwitchEvent>, IScenesEventBus;
