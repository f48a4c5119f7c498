using System.Reactive.Linq;
using Dazidiro.Ui;

namespace Dazidiro.Economy;

/// <summary>What time away is worth. The maker may change it from afar.</summary>
/// <param name="MinIdleSeconds">Shorter absences are paid in full, without a word.</param>
/// <param name="DefaultMaxIdleSeconds">The smaller of the two limits counts.</param>
/// <param name="TotalMaxIdleSeconds">See the other.</param>
[CreateSchema(Configuration = "IdleCash")]
public sealed record IdleCurrencySettingsDto(int MinIdleSeconds, int DefaultMaxIdleSeconds, int TotalMaxIdleSeconds)
{
    /// <summary>On the cash that the junkyard would have earned while it was played. 0 switches this pay off.</summary>
    public double IdleCashFactor { get; init; } = double.NaN;

    /// <summary>For watching a commercial, or for having none.</summary>
    public double AdBoostFactor { get; init; } = NoAdsConstants.VipRewardMultiplier;

    [IgnoreInSchema] public int MaxIdleSeconds => Math.Min(DefaultMaxIdleSeconds, TotalMaxIdleSeconds);

    /// <summary>A record may not leave out what time away pays, or for how long.</summary>
    internal bool IsUsable => IdleCashFactor.IsAmount()
        && AdBoostFactor is >= 1 and <= double.MaxValue && MinIdleSeconds >= 0 && MaxIdleSeconds > 0;
}

/// <summary>The settings while the maker sends none.</summary>
public interface IIdleCurrencyConfig
{
    IdleCurrencySettingsDto Settings { get; }
}

public sealed record IdleCurrencyConfig(IdleCurrencySettingsDto Settings) : IIdleCurrencyConfig;

public interface IIdleCurrencyData
{
    IReadOnlyReactiveProperty<IdleCurrencySettingsDto> Settings { get; }
}

/// <summary>Changes wait until no panel is open, so that a player gets what he was shown.</summary>
public sealed class IdleCurrencyDataProvider : IIdleCurrencyData
{
    const string RemoteConfigKey = "IdleCash";

    public IdleCurrencyDataProvider(
        IRemoteConfigService remoteConfigService, IIdleCurrencyConfig config, IPanelManagementService panelManagementService, ILogger logger,
        IDisposer disposer)
    {
        var settings = new ReactiveProperty<IdleCurrencySettingsDto>(config.Settings).AddTo(disposer);
        Settings = settings;
        remoteConfigService.GetRemoteConfig(RemoteConfigKey, config.Settings).CombineLatest(panelManagementService.IsAnyPanelOpen)
            .WhereTuple((_, isPanelOpen) => !isPanelOpen)
            .Subscribe((remote, _) =>
            {
                if (remote.IsUsable) settings.Value = remote;
                else logger.Error("{0} refused: {1}", RemoteConfigKey, remote);
            }).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<IdleCurrencySettingsDto> Settings { get; }
}
