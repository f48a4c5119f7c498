namespace Dazidiro.Engine.Objects;

/// <summary>Marks a thing that stays in the world when the level goes.</summary>
public sealed class DontDestroyObject : Component;
