using System.Reactive.Linq;

namespace Dazidiro.Frame;

/// <summary>For triggers that need no condition.</summary>
public sealed record EmptyConditionDto;

public sealed class AlwaysTriggerStrategy : ITriggerStrategy<EmptyConditionDto>
{
    readonly IObservable<bool> reached = Observable.Return(true);

    public IObservable<bool> CreateTriggerReachedRxProperty(EmptyConditionDto? dto = null) => reached;
}

public class NeverTriggerStrategy : ITriggerStrategy<EmptyConditionDto>
{
    readonly IObservable<bool> notReached = Observable.Return(false);

    public IObservable<bool> CreateTriggerReachedRxProperty(EmptyConditionDto? dto = null) => notReached;
}

/// <summary>Keeps a feature closed that nobody has given a condition.</summary>
public sealed class DummyTriggerStrategy : NeverTriggerStrategy;
