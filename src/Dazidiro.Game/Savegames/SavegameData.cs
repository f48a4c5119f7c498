using Newtonsoft.Json;

namespace Dazidiro.Savegames;

/// <summary>
/// Everything that the game remembers of a player, a section for each feature. A new one is a new game. Each section
/// belongs to one persistence, and files are read strictly: a member that goes or changes its name needs a migration.
/// </summary>
public sealed class SavegameData
{
    public SessionSavegame SessionSavegame = new();
    public GameItemCollectionSavegame GameItemCollectionSavegame = new();
    public StageStateCollectionSavegame StageStateCollectionSavegame = new();
    public LevelStateCollectionSavegame LevelStateCollectionSavegame = new();
    public StageMissionCollectionSavegame StageMissionCollectionSavegame = new();
    public MilestoneCollectionSavegame MilestoneCollectionSavegame = new();
    public TimedBoostCollectionSavegame TimedBoostCollectionSavegame = new();
    public CityCleanupSavegame CityCleanupSavegame = new();
    public IdleBoltCollectionSavegame IdleBoltCollectionSavegame = new();
    public ManagerCollectionSavegame ManagerCollectionSavegame = new();
    public SuperTruckCollectionSavegame SuperTruckCollectionSavegame = new();
    public FeatureUnlockCollectionSavegame FeatureUnlockCollectionSavegame = new();
    public TutorialCollectionSavegame TutorialCollectionSavegame = new();
    public PlayerStatisticsSavegame PlayerStatisticsSavegame = new();
    public RewardedVideoStatisticsCollectionSavegame RewardedVideoStatisticsCollectionSavegame = new();
    public NotificationBadgesSavegame NotificationBadgesSavegame = new();
    public NoAdsSavegame NoAdsSavegame = new();
    public PlayerFeedbackSavegame PlayerFeedbackSavegame = new();
    public RateUsSavegame RateUsSavegame = new();
    public PersonalizedAdsPanelSavegame PersonalizedAdsPanelSavegame = new();
    public NewsSavegame NewsSavegame = new();
    public CurrencyTrackingCollectionSavegame CurrencyTrackingCollectionSavegame = new();
    public RemoteShopSavegame RemoteShopSavegame = new();
    public ShopPackagePopupCollectionSavegame ShopPackagePopupCollectionSavegame = new();
    public ChainShopPackageCollectionSavegame ChainShopPackageCollectionSavegame = new();
    public ServerTimedDurationCollectionSavegame ServerTimedDurationCollectionSavegame = new();
    public EventDazidiroCollectionSavegame EventDazidiroCollectionSavegame = new();
    public SeasonPassFeatureSavegame SeasonPassFeatureSavegame = new();

    /// <summary>Older files have it, and nobody needs it.</summary>
    [JsonProperty]
    object ApplicationTimeSavegame { set { } }
}
