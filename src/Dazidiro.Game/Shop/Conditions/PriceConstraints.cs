using System.Reactive.Linq;
using Dazidiro.Economy;

namespace Dazidiro.Shop;

// What must hold for each kind of price and content. One of each serves all packages.

public abstract class SharedConstraintComponent : AbstractConstraintComponent
{
    public override AvailabilityComponentLifetime Lifetime => AvailabilityComponentLifetime.Global;
}

public sealed class PurchaseTypeInGameCurrencyConstraintComponent : SharedConstraintComponent
{
    public PurchaseTypeInGameCurrencyConstraintComponent() => SetIsAvailable(true);
}

public sealed class PurchaseTypeFreeConstraintComponent : SharedConstraintComponent
{
    public PurchaseTypeFreeConstraintComponent() => SetIsAvailable(true);
}

/// <summary>No network, no commercials.</summary>
public sealed class PurchaseTypeAdWatchConstraintComponent : SharedConstraintComponent
{
    public PurchaseTypeAdWatchConstraintComponent(INetworkConnectionProvider network) => Follow(network.IsConnected);
}

public sealed class NetworkConnectionConstraintComponent : SharedConstraintComponent
{
    public NetworkConnectionConstraintComponent(INetworkConnectionProvider network) => Follow(network.IsConnected);
}

/// <summary>For offers of nothing but cash. It is sold by the minute, so a yard that earns nothing yet would pay nothing.</summary>
public sealed class CashUseConstraintComponent : SharedConstraintComponent
{
    public CashUseConstraintComponent(ICashUse cashUse, ICurrentStage currentStage, IInstantCurrencyEstimationProviderCollection income) =>
        Follow(cashUse.HasAny.CombineUsingAnd(
            currentStage.CurrentId.Select(_ => income.ForCurrentStage.AmountPerSecond).Switch().Select(rate => rate > 0)));
}
