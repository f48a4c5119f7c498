/*
 * Numbers the tutorials and gives each a string representation next to its number.
 */
namespace Dazidiro.Common;

public enum TutorialId
{
    [StringRepresentation("StartGame")] StartGame = 0,
    [StringRepresentation("Maintenance")] Maintenance = 1,
    [StringRepresentation("Managers")] Managers = 2,
    [StringRepresentation("ManagerLeveling")] ManagerLeveling = 3,
    [StringRepresentation("Investments")] Investments = 4,
    [StringRepresentation("SuperTrucks")] SuperTrucks = 5,
    [StringRepresentation("SuperTruckUpgrades")] SuperTruckUpgrades = 6,
    [StringRepresentation("Shop")] Shop = 7,
    /// <summary>
    /// Both parts of the patrol tutorial carry the same string, so only the numbers 8 and 9 tell
    /// them apart.
    /// </summary>
    [StringRepresentation("CityCleanupPatrol")] CityCleanupPatrolPartOne = 8,
    [StringRepresentation("CityCleanupPatrol")] CityCleanupPatrolPartTwo = 9,
    [StringRepresentation("CityCleanupBattle")] CityCleanupBattle = 10,
    [StringRepresentation("EventDazidiro")] EventDazidiro = 11,
}
