/*
 * Keeps the latest remote settings and picks the radios' offer ids from them by position. The
 * subscription replaces the settings whenever a different value comes, so an id may change from
 * one read to the next.
 */
using System.Reactive.Linq;

namespace Dazidiro.Shop;

/// <summary>Radios that the income's screen sells, the first one first.</summary>
[CreateSchema(Configuration = "IncomeOverviewConfig")]
public sealed record IncomeOverviewConfig(string[]? ProductionBoostOfferIds);

public interface IIncomeOverviewConfigProvider
{
    /// <summary>Null while there is none.</summary>
    string? ProductionBoostX2OfferId { get; }

    /// <inheritdoc cref="ProductionBoostX2OfferId"/>
    string? ProductionBoostX4OfferId { get; }
}

public sealed class IncomeOverviewConfigProvider : IIncomeOverviewConfigProvider
{
    IncomeOverviewConfig? settings;

    public IncomeOverviewConfigProvider(IRemoteConfigService remoteConfig, IDisposer disposer) =>
        remoteConfig.GetRemoteConfig("IncomeOverviewConfig", (IncomeOverviewConfig?)null)
            .DistinctUntilChanged().Subscribe(value => settings = value).AddTo(disposer);

    /// <summary>
    /// The place in the list decides: with a single id, this one has it and the next is null. A
    /// missing list makes both null.
    /// </summary>
    public string? ProductionBoostX2OfferId => settings?.ProductionBoostOfferIds?.ElementAtOrDefault(0);
    public string? ProductionBoostX4OfferId => settings?.ProductionBoostOfferIds?.ElementAtOrDefault(1);
}
