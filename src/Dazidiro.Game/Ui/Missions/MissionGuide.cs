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
    /// <summary>What takes the player there. Null for what comes by itself while the junkyard works.</summary>
    public Action? FindWay(MissionsSheet.Row mission) => (Enum.Parse<MissionType>(mission.MissionType), mission.RequiredComponent) switch
    {
        (MissionType.Collect or MissionType.Recycle or MissionType.Burn, _) => null,
        (MissionType.Maintenance, _) => () => OpenStation(StationType.Maintenance, 0),
        (MissionType.Upgrade, nameof(MissionComponents.Any)) =>
        () => feedbackBannerModel.ShowBanner(LocalizationService.Localize("Feedback.Missions.UpgradeAny")),
        (_, nameof(MissionComponents.Manager)) => () => cards.OpenFor(CardCollectionPanelModel.Tab.Managers),
        (_, nameof(MissionComponents.SuperTruck)) => () => cards.OpenFor(CardCollectionPanelModel.Tab.SuperTrucks),
        (_, nameof(MissionComponents.CityCleanup) or nameof(CurrencyType.CityCleanupCurrency)) when features[FeatureId.CityCleanup].IsUnlocked.Value =>
            () => city.SwitchToCityCleanup().Forget(),
        (_, nameof(MissionComponents.LuckyWheel) or nameof(CurrencyType.RngCurrency)) => openPanelService.OpenPanel<LuckyWheelPanelView>,
        (MissionType.Spend, nameof(CurrencyType.InvestmentCurrency)) => OpenInvestments,
        var (_, component) when Enum.TryParse<MissionComponents>(component, out var station) && station.IsStation() =>
            () => OpenStation(station.ToStationType(), mission.TryGetStation(out _, out var id) ? id : 0),
        _ => null,
    };

    /// <summary>The first pit stop is introduced when the first truck is worn out. Who finds it before may open it, but no job leads there.</summary>
    void OpenStation(StationType type, int id)
    {
        var isToCome = type == StationType.Maintenance && id == 0 && !tutorials.IsCompleted(TutorialId.Maintenance);
        if (isToCome && !stations[type, id].UnlockModel.IsUnlocked.Value) feedbackBannerModel.ShowBannerForLocaKey("Feedback.ComeBackLater");
        else stationUpgradePanelModel.OpenAt(type, id);
    }

    void OpenInvestments()
    {
        if (features[FeatureId.Investment].IsUnlocked.Value) openPanelService.OpenPanel<InvestmentPanelView>();
    }
}
