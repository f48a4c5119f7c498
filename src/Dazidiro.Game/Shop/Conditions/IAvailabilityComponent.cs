using Newtonsoft.Json.Linq;

namespace Dazidiro.Shop;

public enum AvailabilityComponentType
{
    Constraint = 0,
    PackageOwnership = 1,
    ContentOwnership = 2,
}

public enum AvailabilityComponentLifetime
{
    /// <summary>For one version of one package.</summary>
    Local = 0,

    /// <summary>Shared by all packages that name it.</summary>
    Global = 1,
}

/// <summary>A condition of a package, watched as long as the package has it. Local ones must be ended, global ones ignore that.</summary>
public interface IAvailabilityComponent : IDisposable
{
    AvailabilityComponentType ComponentType { get; }
    AvailabilityComponentLifetime Lifetime { get; }

    /// <summary>Only once.</summary>
    void SetParentLifecycle(IDisposer parent);
}

/// <summary>Whether the package may be offered now.</summary>
public interface IConstraintComponent : IAvailabilityComponent
{
    IReadOnlyReactiveProperty<bool> IsAvailable { get; }
}

public interface ITimeLimitedAvailability : IConstraintComponent
{
    /// <summary>Only then there are seconds left.</summary>
    bool IsTimeLimited { get; }
    IReadOnlyReactiveProperty<double> SecondsLeft { get; }
}

/// <summary>Whether the package has been bought as often as it may be.</summary>
public interface IPackageOwnershipComponent : IAvailabilityComponent
{
    IReadOnlyReactiveProperty<bool> IsOwned { get; }
}

public interface IMaxAmountPackageOwnershipComponent : IPackageOwnershipComponent
{
    IReadOnlyReactiveProperty<int> AmountOwned { get; }
}

/// <summary>Whether the player has everything that is in the package.</summary>
public interface IContentOwnershipComponent : IAvailabilityComponent
{
    IReadOnlyReactiveProperty<bool> IsOwned { get; }
}

/// <summary>What a condition is made from.</summary>
public interface IAvailabilityComponentPayload
{
    string PackageId { get; }
    IReadOnlyList<int> GameItemIds { get; }
    JToken? RemotePayload { get; }
}

public sealed record AvailabilityComponentPayload(string PackageId, IReadOnlyList<int> GameItemIds, JToken? RemotePayload) : IAvailabilityComponentPayload;
