namespace Dazidiro.Common;

/// <summary>A junkyard as the player's progress knows it. What belongs to one stage is stored under its id.</summary>
public enum StageId
{
    None = -1,
    Stage_0 = 0,
    Stage_1 = 1,
    Stage_2 = 2,
    Stage_3 = 3,
    Stage_4 = 4,
    Stage_5 = 5,
    Stage_6 = 6,
    Stage_7 = 7,
    Stage_8 = 8,
    Stage_9 = 9,
    Stage_10 = 10,
    Event_WildWest = 10000,
    CityCleanup = 20000,
    Shared = 1000000,
}
