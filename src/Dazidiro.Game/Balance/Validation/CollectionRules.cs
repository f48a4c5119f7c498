/*
 * Checks that managers and super trucks find the rows they refer to in other sheets, and that the
 * two ids the game counts on exist. Both kinds take their levels from ManagerUpgradesSheet, so
 * they share HasUpgrades, which looks up a rarity there. Faults land in the shared SheetRules.
 */
using static Dazidiro.Balance.SheetRules;

namespace Dazidiro.Balance;

/// <summary>The rules of managers and super trucks.</summary>
sealed class CollectionRules(GameBalanceData data, SheetRules rules)
{
    public void Check()
    {
        CheckManagers();
        CheckSuperTrucks();
    }

    void CheckManagers()
    {
        // Type and subtype are compared as a pair: a manager needs a station of the same kind with
        // the same id, not just one of the two.
        rules.Check(data.ManagersSheet, row =>
        [
            IsMember<StationType>(row.ManagerType),
            HasUpgrades(row.ManagerRarity),
            (data.StationBaseValuesSheet.Rows.Exists(station => (station.StationType, station.StationId) == (row.ManagerType, row.ManagerSubtype)),
                $"there is no station {row.ManagerType} {row.ManagerSubtype}"),
        ]);
        rules.Check(data.ManagersSheet, data.ManagersSheet.Rows.Exists(row => row.ManagerId == 4), "the tutorial of managers needs manager 4");
        rules.Check(data.ManagerUpgradesSheet, row => [IsMember<Rarity>(row.ManagerRarity), (row.MaxLevel > 0, "MaxLevel must be above 0")]);
    }

    void CheckSuperTrucks()
    {
        rules.Check(data.SuperTrucksSheet, row =>
        [
            IsMember<TruckArchetype>(row.Element),
            HasUpgrades(row.Rarity),
            (data.SuperTruckRaritySheet.Rows.Exists(rarity => rarity.Rarity == row.Rarity), $"SuperTruckRaritySheet has no row for {row.Rarity}"),
            (data.SuperTruckClassBonusSheet.Rows.Exists(bonus => bonus.Type == row.BonusEffectId),
                $"SuperTruckClassBonusSheet has no row for {row.BonusEffectId}"),
        ]);
        // This concerns the sheet as a whole, so the fault carries the file but no line.
        rules.Check(data.SuperTrucksSheet, data.SuperTrucksSheet.Rows.Exists(row => row.ID == 4), "old savegames hold super truck 4");
    }

    (bool, string) HasUpgrades(string rarity) =>
        (data.ManagerUpgradesSheet.Rows.Exists(upgrade => upgrade.ManagerRarity == rarity), $"ManagerUpgradesSheet has no row for {rarity}");
}
