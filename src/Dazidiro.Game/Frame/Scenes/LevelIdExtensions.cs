/*
 * Sorts levels by the number of their id, so a new id must lie in the right range: 999 is main
 * progression, 1000 is no Dazidiro level.
 */
namespace Dazidiro.Frame;

public static class LevelIdExtensions
{
    public static bool IsDazidiroLevel(this LevelId levelId) => levelId.IsMainProgressionDazidiroLevel() || levelId.IsEventDazidiroLevel();
    public static bool IsMainProgressionDazidiroLevel(this LevelId levelId) => (int)levelId is >= 0 and < 1000;
    public static bool IsCityLevel(this LevelId levelId) => levelId is LevelId.CityCleanupPatrol or LevelId.CityCleanupBattle;
    public static bool IsEventDazidiroLevel(this LevelId levelId) => (int)levelId is >= 10000 and < 20000;
}
