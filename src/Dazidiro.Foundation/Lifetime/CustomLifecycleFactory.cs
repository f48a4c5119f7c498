/*
 * Makes lifecycles tied to the given disposer by way of CustomLifecycle.Create, which also applies
 * the tracking.
 */
namespace Dazidiro.Foundation;

public interface ICustomLifecycleFactory
{
    ICustomLifecycle Create(IDisposer disposer);
}

public sealed class CustomLifecycleFactory : ICustomLifecycleFactory
{
    public ICustomLifecycle Create(IDisposer disposer) => CustomLifecycle.Create(disposer);
}
