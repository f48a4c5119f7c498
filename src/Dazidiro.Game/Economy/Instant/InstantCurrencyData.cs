using System.Reactive.Linq;

namespace Dazidiro.Economy;

/// <summary>How long an offer is up and how long it rests.</summary>
public interface IInstantOfferTimes
{
    int AvailableForSeconds { get; }

    /// <summary>From the start of a level to its first offer.</summary>
    int InitialDelaySeconds { get; }

    /// <summary>From one offer to the next.</summary>
    int CooldownSeconds { get; }

    /// <summary>The same for players without ads, to whom it costs nothing.</summary>
    int NoAdsCooldownSeconds { get; }
}

/// <summary>The offer of cash at once. The maker may change it from afar.</summary>
/// <param name="MinutesOfIncome">What it pays. When this is 0, the hours count.</param>
/// <param name="Multipliers">On the amount, by stage; the last one also holds for stages that are not listed.</param>
[CreateSchema(Configuration = "InstantCash")]
public sealed record InstantCashRemoteDto(
    double MinutesOfIncome, double GameHoursOfIncome, int AvailableForSeconds, int InitialDelaySeconds, int CooldownSeconds, int NoAdsCooldownSeconds,
    InstantCashMultiplierItemDto[]? Multipliers) : IInstantOfferTimes;

public sealed record InstantCashMultiplierItemDto(StageId StageId, double Multiplier);

/// <summary>The offer while the maker sends none.</summary>
public interface IInstantCurrencyConfig
{
    InstantCashRemoteDto Remote { get; }
}

public sealed record InstantCurrencyConfig(InstantCashRemoteDto Remote) : IInstantCurrencyConfig;

public interface IInstantCurrencyData
{
    double GameHoursOfIncome { get; }

    /// <summary>Of the stage that is being played.</summary>
    double CurrentMultiplier { get; }
    IReadOnlyReactiveProperty<InstantCashRemoteDto> Settings { get; }
}

public sealed class InstantCurrencyDataProvider(
    IRemoteConfigService remoteConfigService, IInstantCurrencyConfig config, ICurrentStage currentStage, IDisposer disposer) : IInstantCurrencyData
{
    public IReadOnlyReactiveProperty<InstantCashRemoteDto> Settings { get; } =
        remoteConfigService.GetRemoteConfig("InstantCash", config.Remote).ToReactiveProperty(config.Remote).AddTo(disposer);

    public double GameHoursOfIncome => Settings.Value is { MinutesOfIncome: > 0 and var minutes } ? minutes / 60 : Settings.Value.GameHoursOfIncome;

    public double CurrentMultiplier
    {
        get
        {
            var multipliers = Settings.Value.Multipliers ?? [];
            return (multipliers.FindByColumn(item => item.StageId, currentStage.CurrentId.Value) ?? multipliers.LastOrDefault())?.Multiplier ?? 1;
        }
    }
}

/// <summary>The offer of premium currency.</summary>
[CreateSchema(Configuration = "InstantGems")]
public sealed record InstantGemsData(
    bool IsAvailable, double Amount, int AvailableForSeconds, int InitialDelaySeconds, int CooldownSeconds, int NoAdsCooldownSeconds)
    : IInstantOfferTimes;

/// <inheritdoc cref="IInstantCurrencyConfig"/>
public sealed record InstantGemsConfig(InstantGemsData DefaultData);

public interface IInstantGemsDataProvider
{
    IReadOnlyReactiveProperty<InstantGemsData> Settings { get; }
}

public sealed class InstantGemsDataProvider(IRemoteConfigService remoteConfigService, InstantGemsConfig config, IDisposer disposer) : IInstantGemsDataProvider
{
    public IReadOnlyReactiveProperty<InstantGemsData> Settings { get; } =
        remoteConfigService.GetRemoteConfig("InstantGems", config.DefaultData).ToReactiveProperty(config.DefaultData).AddTo(disposer);
}
