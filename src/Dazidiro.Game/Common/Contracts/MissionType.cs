namespace Dazidiro.Common;

/// <summary>What a mission asks for.</summary>
public enum MissionType
{
    Collect = 0,
    Upgrade = 1,
    Unlock = 2,
    Spend = 3,
    Recycle = 4,
    Maintenance = 5,
    Burn = 6,
    UpgradeTo = 7,
    CompleteStage = 8,
}
