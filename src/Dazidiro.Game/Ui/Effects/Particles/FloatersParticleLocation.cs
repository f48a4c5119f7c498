namespace Dazidiro.Ui;

/// <summary>Places on the screen from which and to which things fly. What is there registers itself.</summary>
public enum FloatersParticleLocation
{
    Center = 0,
    TopHalfCenter = 1,
    HudCash = 2,
    StationUpgradeButton = 3,
    StationFrictionButton = 4,
    TruckUpgradeButton = 5,
    CardCollectionButton = 6,
    HudPremium = 7,
    HudManagerCurrency = 8,
    HudSuperTruckCurrency = 9,
    StationMilestoneReward = 10,
    InvestmentsButton = 11,
    CityCleanupCurrency = 12,
    CityCleanupPower = 13,
    RngCurrency = 14,
    SeasonPassProgressBar = 15,
}
