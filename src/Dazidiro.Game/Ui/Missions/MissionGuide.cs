/*
 * Finds the action behind a job's button in one switch over mission type and required component.
 * The arms are tried from top to bottom, so the special cases have to stand before the one that
 * reads the component as a station; that one opens station 0 if the mission names no id. Null
 * means there is nowhere to go, and MissionItemController then makes the button not interactable.
 * A mission type that the enum doesn't know throws in Enum.Parse.
 */
using Dazidiro.Balance;
using Dazidiro.Progression;
using Dazidiro.Simulation;
using Dazidiro.Stats;

namespace Dazidiro.Ui;

/// <summary>Knows where a job is done.</summary>
public sealed class MissionGuide(
    IStationUpgradePanelModel stationUpgradePanelModel, IOpenPanelService openPanelService, IFeedbackBannerModel feedbackBannerModel,
    IFeatureUnlockCollectionModel features, ICardCollectionPanelModel cards, ICityCleanupStageSwitchModel city,
    IAllStationsCollectionModel stations, ITutorialResolver tutorials)
{
    /// <summary>It is introduced when the first truck is worn out. Whoever finds it before may open it.</summary>
    bool IsFirstPitStopToCome => !tutorials.IsCompleted(TutorialId.Maintenance) && !stations[StationType.Maintenance, 0].UnlockModel.IsUnlocked.Value;

    /// <summary>What takes the player there. Null for what comes by itself while the junkyard works.</summary>
    public Action? FindWay(MissionsSheet.Row mission) => (Enum.Parse<MissionType>(mission.MissionType), mission.RequiredComponent) switch
    {
        (MissionType.Collect or MissionType.Recycle or MissionType.Burn, _) => null,
        (MissionType.Unlock, nameof(MissionComponents.MaintenanceStation)) when IsFirstPitStopToCome => null,
        (MissionType.Maintenance, _) => () => stationUpgradePanelModel.OpenAt(StationType.Maintenance, 0),
        (MissionType.Upgrade, nameof(MissionComponents.Any)) =>
        () => feedbackBannerModel.ShowBanner(LocalizationService.Localize("Feedback.Missions.UpgradeAny")),
        (_, nameof(MissionComponents.Manager)) => () => cards.OpenFor(CardCollectionPanelModel.Tab.Managers),
        (_, nameof(MissionComponents.SuperTruck)) => () => cards.OpenFor(CardCollectionPanelModel.Tab.SuperTrucks),
        (_, nameof(MissionComponents.CityCleanup) or nameof(CurrencyType.CityCleanupCurrency)) => GoToCity,
        (_, nameof(MissionComponents.LuckyWheel) or nameof(CurrencyType.RngCurrency)) => openPanelService.OpenPanel<LuckyWheelPanelView>,
        (MissionType.Spend, nameof(CurrencyType.InvestmentCurrency)) => OpenInvestments,
        var (_, component) when Enum.TryParse<MissionComponents>(component, out var station) && station.IsStation() =>
            () => stationUpgradePanelModel.OpenAt(station.ToStationType(), mission.TryGetStation(out _, out var id) ? id : 0),
        _ => null,
    };

    /// <summary>
    /// The feature is checked at the click and not in FindWay, since the way is looked up once for
    /// each job and the feature may unlock while the job stands in the row. Until then a click does
    /// nothing.
    /// </summary>
    void GoToCity()
    {
        if (features[FeatureId.CityCleanup].IsUnlocked.Value) city.SwitchToCityCleanup().Forget();
    }

    /// <summary>
    /// Serves jobs that spend investment currency; one that collects it is caught by the first arm
    /// and gets null. The lock is checked at the click here too.
    /// </summary>
    void OpenInvestments()
    {
        if (features[FeatureId.Investment].IsUnlocked.Value) openPanelService.OpenPanel<InvestmentPanelView>();
    }
}
