namespace Dazidiro.Common;

/// <summary>For events of any type that need no bus of their own.</summary>
public interface IEventBus : IGenericEventBus<object>;

public sealed class EventBus : GenericEventBus<object>, IEventBus;
