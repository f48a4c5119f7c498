namespace Dazidiro.Common;

/// <summary>A place that can be loaded; its level file is named after the member.</summary>
public enum LevelId
{
    None = -1,
    Dazidiro_0 = 0,
    Dazidiro_1 = 1,
    Dazidiro_2 = 2,
    Dazidiro_3 = 3,
    Dazidiro_4 = 4,
    Dazidiro_5 = 5,
    CityCleanupBattle = 1000,
    CityCleanupPatrol = 1001,
    Event_WildWest = 10000,
}
