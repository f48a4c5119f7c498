namespace Dazidiro.City;

/// <summary>Prices of the city, which the maker may change from afar.</summary>
/// <param name="FullRestoreCost">Marbles for going on with a whole crew.</param>
/// <param name="FuelRechargeCooldownMinutes">Between two free refills.</param>
/// <param name="FuelRechargeAmount">Of one refill.</param>
/// <param name="FuelPurchaseCost">Marbles for a can of fuel.</param>
[CreateSchema(Configuration = "CityCleanupConfig")]
public sealed record CityCleanupConfig(double FullRestoreCost, double FuelRechargeCooldownMinutes, double FuelRechargeAmount, double FuelPurchaseCost);

public interface ICityCleanupConfigProvider
{
    IReadOnlyReactiveProperty<CityCleanupConfig> Config { get; }
}

public sealed class CityCleanupConfigProvider(IRemoteConfigService remoteConfigService, IDisposer disposer) : ICityCleanupConfigProvider
{
    public IReadOnlyReactiveProperty<CityCleanupConfig> Config { get; } =
        remoteConfigService.GetRemoteConfig("CityCleanupConfig", ConfigFile.Read<CityCleanupConfig>).ToReactiveProperty().AddTo(disposer);
}
