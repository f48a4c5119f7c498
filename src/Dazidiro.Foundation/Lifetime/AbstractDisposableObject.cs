namespace Dazidiro.Foundation;

/// <summary>Base of services and models: what they put into <see cref="Disposer"/> ends with the scope of their context.</summary>
public abstract class AbstractDisposableObject
{
    protected AbstractDisposableObject(IDisposer disposer) => disposer.Add(Disposer);

    public DisposalScope Disposer { get; } = new();
}
