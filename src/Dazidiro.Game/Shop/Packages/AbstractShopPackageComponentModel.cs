/*
 * Gives components one way to update: the old lifecycle is reset, Take reads the new version, and
 * only then OnUpdated fires, so that listeners find finished values.
 */
using System.Reactive;
using System.Reactive.Subjects;

namespace Dazidiro.Shop;

/// <summary>What it follows for one version ends with the next one.</summary>
public abstract class AbstractShopPackageComponentModel(IDisposer disposer) : IUpdateableShopComponent
{
    readonly Subject<Unit> onUpdated = new();

    protected ICustomLifecycle LifeCycle { get; } = CustomLifecycle.Create(disposer);

    public IObservable<Unit> OnUpdated => onUpdated;

    public void UpdateContent(ShopPackageDto packageDto)
    {
        // Has to come before Take, or it would end what Take has just subscribed.
        LifeCycle.Reset();
        Take(packageDto);
        onUpdated.OnNext(Unit.Default);
    }

    public virtual void Dispose()
    {
        LifeCycle.Reset();
        GC.SuppressFinalize(this);
    }

    protected abstract void Take(ShopPackageDto packageDto);
}
