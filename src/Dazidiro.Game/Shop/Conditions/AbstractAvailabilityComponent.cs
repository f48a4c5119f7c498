/*
 * Gives conditions of a package their common ground: a lifecycle for subscriptions and a reactive
 * flag that outsiders can only read. A subclass writes its flag through a setter or lets it follow
 * an observable, whose subscription then hangs on the lifecycle. SetParentLifecycle ties that
 * lifecycle to an owner, and Dispose ends it early for local components only.
 */
namespace Dazidiro.Shop;

public abstract class AbstractAvailabilityComponent : IAvailabilityComponent
{
    readonly ICustomLifecycle lifecycle = CustomLifecycle.Create();

    public abstract AvailabilityComponentType ComponentType { get; }
    public virtual AvailabilityComponentLifetime Lifetime => AvailabilityComponentLifetime.Local;

    /// <summary>For everything that it follows.</summary>
    protected IDisposer Disposer => lifecycle;

    public void SetParentLifecycle(IDisposer parent) => lifecycle.SetParentDisposer(parent);

    public void Dispose()
    {
        // A Global component may serve several packages, so a Dispose by one of them must not cut
        // the subscriptions the others rely on. Its end comes from the parent lifecycle.
        if (Lifetime == AvailabilityComponentLifetime.Local) lifecycle.Reset();
        GC.SuppressFinalize(this);
    }
}

public abstract class AbstractConstraintComponent : AbstractAvailabilityComponent, IConstraintComponent
{
    /// <summary>
    /// Starts as false, so a constraint counts as unavailable until its source has reported.
    /// </summary>
    readonly ReactiveProperty<bool> isAvailable = new(false);

    public override AvailabilityComponentType ComponentType => AvailabilityComponentType.Constraint;
    public IReadOnlyReactiveProperty<bool> IsAvailable => isAvailable;

    protected void SetIsAvailable(bool value) => isAvailable.Value = value;
    protected void Follow(IObservable<bool> source) => source.Subscribe(SetIsAvailable).AddTo(Disposer);
}

public abstract class AbstractPackageOwnershipComponent : AbstractAvailabilityComponent, IPackageOwnershipComponent
{
    readonly ReactiveProperty<bool> isOwned = new(false);

    public override AvailabilityComponentType ComponentType => AvailabilityComponentType.PackageOwnership;
    public IReadOnlyReactiveProperty<bool> IsOwned => isOwned;

    protected void SetIsOwned(bool value) => isOwned.Value = value;
}

public abstract class AbstractContentOwnershipComponent : AbstractAvailabilityComponent, IContentOwnershipComponent
{
    readonly ReactiveProperty<bool> isOwned = new(false);

    public override AvailabilityComponentType ComponentType => AvailabilityComponentType.ContentOwnership;
    public IReadOnlyReactiveProperty<bool> IsOwned => isOwned;

    protected void Follow(IObservable<bool> source) => source.Subscribe(value => isOwned.Value = value).AddTo(Disposer);
}
