namespace Dazidiro.Engine.Interface;

/// <summary>Something that lies under a finger.</summary>
public readonly record struct UiHit(UiNode Node, UiLayer Layer);
