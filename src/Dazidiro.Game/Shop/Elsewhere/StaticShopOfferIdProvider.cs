/*
 * Keeps the latest remote settings with the ids of offers sold outside the shop. Each read looks
 * at the current settings, so the id may change while the game runs.
 */
using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>Offers that other screens sell, by the name of their place.</summary>
[CreateSchema(Configuration = "StaticShopOfferIdConfig")]
public sealed record StaticShopOfferIdConfig(string[]? Event2XBoostOfferId);

public interface IStaticShopOfferIdProvider
{
    /// <summary>Null while there is none.</summary>
    string? Event2XBoostOfferId { get; }
}

public sealed class StaticShopOfferIdProvider : IStaticShopOfferIdProvider
{
    StaticShopOfferIdConfig? settings;

    public StaticShopOfferIdProvider(IRemoteConfigService remoteConfig, IDisposer disposer) =>
        remoteConfig.GetRemoteConfig("StaticShopOfferIdConfig", (StaticShopOfferIdConfig?)null)
            .DistinctUntilChanged().Subscribe(value => settings = value).AddTo(disposer);

    /// <summary>
    /// Only the first id in the list counts. A missing or empty list gives null.
    /// </summary>
    public string? Event2XBoostOfferId => settings?.Event2XBoostOfferId?.FirstOrDefault();
}
