/*
 * Finds super trucks in the sheet by id and turns the names in their rows into enum values. An
 * unknown id is logged: GetSuperTruckType goes on with the first row, while GetRarity returns
 * Undefined.
 */
namespace Dazidiro.Balance;

public interface ISuperTruckDataProvider
{
    int[] AllSuperTruckIds { get; }
    (TruckArchetype Archetype, Rarity Rarity) GetSuperTruckType(int truckId);
    Rarity GetRarity(int id);
}

public sealed class SuperTruckDataProvider(SuperTrucksSheet superTrucksSheet, ILogger logger) : ISuperTruckDataProvider
{
    public int[] AllSuperTruckIds { get; } = [.. superTrucksSheet.Rows.Select(row => row.ID)];

    public (TruckArchetype Archetype, Rarity Rarity) GetSuperTruckType(int truckId)
    {
        if (!superTrucksSheet.Rows.TryFindByColumn(row => row.ID, truckId, out var row))
        {
            logger.Error("Couldn't find data for super truck id {0}", truckId);
            row = superTrucksSheet.Rows[0];
        }
        // After a failed TryParse the enum's zero value is returned, so the log is the only sign
        // of it.
        if (!Enum.TryParse<TruckArchetype>(row.Element, out var archetype)) logger.Error("Couldn't parse bonus effect for super truck id {0}", truckId);
        if (!Enum.TryParse<Rarity>(row.Rarity, out var rarity)) logger.Error("Couldn't parse rarity for super truck id {0}", truckId);
        return (archetype, rarity);
    }

    public Rarity GetRarity(int id)
    {
        // Without a row, null reaches TryParse, which returns false, so this ends like a bad name.
        if (Enum.TryParse<Rarity>(superTrucksSheet.Rows.FindByColumn(row => row.ID, id)?.Rarity, out var rarity)) return rarity;
        logger.Error("Couldn't parse SuperTruck {0} Rarity", id);
        return Rarity.Undefined;
    }
}
