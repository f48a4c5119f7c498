using Dazidiro.Engine.Composition;

namespace Dazidiro.Shop;

/// <summary>Makes the conditions of one name, also for others than the shop.</summary>
public interface IAvailabilityComponentFactory : IFactory<IAvailabilityComponentPayload, IAvailabilityComponent>
{
    /// <summary>The name; its letter case does not matter.</summary>
    string Type { get; }
}

/// <summary>What stands in an offer under this name becomes this condition.</summary>
public sealed class AvailabilityComponentFactory<TComponent>(string type, CustomFactory factory)
    : CustomFactory<IAvailabilityComponentPayload, IAvailabilityComponent, TComponent>(factory), IAvailabilityComponentFactory
    where TComponent : class, IAvailabilityComponent
{
    public string Type => type;
}

/// <summary>The same for a condition that is told nothing, as all packages share it.</summary>
public sealed class SharedComponentFactory<TComponent>(string type, CustomFactory factory) : IAvailabilityComponentFactory
    where TComponent : class, IAvailabilityComponent
{
    public string Type => type;
    public IAvailabilityComponent Create(IAvailabilityComponentPayload param1) => factory.Create<TComponent>();
}
