/*
 * Bundles the services that the statuses share, so that each controller takes one parameter for
 * them and hands it on to AbstractCloudSaveStatusController. What a single status needs besides,
 * such as the store or the synchronizer, stays in its own constructor. The implementation only
 * returns the references it was given, so a further shared service is added here without touching
 * the constructors of the statuses.
 */
using Dazidiro.Ui;

namespace Dazidiro.Backend;

/// <summary>What every status of the panel needs.</summary>
public interface ICloudSaveStatusDependenciesProvider
{
    ICloudSavePanelStatusSelectionModel SelectionModel { get; }
    ICloudSavePanelMediatorModel MediatorModel { get; }
    ICloudSaveAnalyticsModel AnalyticsModel { get; }
    ICloudSaveStatusLocalizationProvider LocalizationProvider { get; }
    ICountdownTimerFactory TimerFactory { get; }
    IClosePanelService ClosePanelService { get; }
}

public sealed class CloudSaveStatusDependenciesProvider(
    ICloudSavePanelStatusSelectionModel selection, ICloudSavePanelMediatorModel mediator, ICloudSaveAnalyticsModel analytics,
    ICloudSaveStatusLocalizationProvider localization, ICountdownTimerFactory timerFactory, IClosePanelService closePanelService)
    : ICloudSaveStatusDependenciesProvider
{
    public ICloudSavePanelStatusSelectionModel SelectionModel => selection;
    public ICloudSavePanelMediatorModel MediatorModel => mediator;
    public ICloudSaveAnalyticsModel AnalyticsModel => analytics;
    public ICloudSaveStatusLocalizationProvider LocalizationProvider => localization;
    public ICountdownTimerFactory TimerFactory => timerFactory;
    public IClosePanelService ClosePanelService => closePanelService;
}
