using System.Reactive.Linq;
using Dazidiro.Ui;

namespace Dazidiro.Economy;

/// <summary>What time away is worth. The maker may change it from afar.</summary>
/// <param name="IdleCashFactor">On the cash that the junkyard would have earned while it was played.</param>
/// <param name="MinIdleSeconds">Shorter absences are paid in full, without a word.</param>
/// <param name="DefaultMaxIdleSeconds">The smaller of the two limits counts.</param>
/// <param name="TotalMaxIdleSeconds">See the other.</param>
[CreateSchema]
public sealed record IdleCurrencySettingsDto(double IdleCashFactor, int MinIdleSeconds, int DefaultMaxIdleSeconds, int TotalMaxIdleSeconds)
{
    /// <summary>For watching a commercial, or for having none.</summary>
    public double AdBoostFactor { get; init; } = NoAdsConstants.VipRewardMultiplier;

    [IgnoreInSchema] public int MaxIdleSeconds => Math.Min(DefaultMaxIdleSeconds, TotalMaxIdleSeconds);

    /// <summary>Members that a record leaves out are 0: claims would then pay nothing.</summary>
    internal bool IsUsable => IdleCashFactor is > 0 and <= double.MaxValue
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
