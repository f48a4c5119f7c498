/*
 * Writes base values for every station and its worker, then multipliers that fit them to each
 * yard. The base values use the price power of the first yard, and the multipliers carry the
 * scale, the cost and the difference in price growth of the others. Worker values are derived from
 * station values that are already rounded. OfYard is separate: it reorders the recycling items
 * that Write has put into the data, so it has to run after it.
 */
using static Dazidiro.Balance.Tool.Curves;
using static Dazidiro.Balance.Tool.Rounding;

namespace Dazidiro.Balance.Tool;

/// <summary>Stations, their workers and trucks, and the multipliers of the yards.</summary>
static class StationSheets
{
    public static GameBalanceData Write(GameBalanceData data)
    {
        foreach (var kind in Kinds)
            for (var id = 0; id < Output(kind).Length; id++)
                AddStation(data, kind, id);
        foreach (var yard in Yards) AddYard(data, yard);
        foreach (var (type, cash, items) in Junk)
        {
            data.RecycleTypesSheet.Rows.Add(new() { RecType = type, RecWeight = 1 });
            // An item has no value of its own here: each takes the cash of its junk type.
            data.RecycleItemsSheet.Rows.AddRange(items.Select(item =>
                new RecycleItemsSheet.Row { RecName = item.Item, RecType = type, RecHungerMulti = 1, RecValueMulti = cash }));
        }
        data.FrictionSheet.Rows.Add(new() { FrictionStat = "None" });
        return data;
    }

    /// <summary>In a yard, what is made there first comes first: workshops make the first item of their type.</summary>
    public static StageBalanceData? OfYard(YardCurve yard, GameBalanceData data)
    {
        var own = Junk.SelectMany(junk => junk.Items).Where(item => item.FromYard == yard.Id).Select(item => item.Item).ToHashSet();
        // Yards below 2, and those where no item is new, get no sheet of their own; the caller
        // filters out the null.
        if (yard.Id < 2 || own.Count == 0) return null;
        // False sorts before true, so the yard's own items move to the front. The sort is stable,
        // so both groups keep their order.
        var rows = data.RecycleItemsSheet.Rows.OrderBy(row => !own.Contains(row.RecName)).ToList();
        return new((StageId)yard.Id, new() { RecycleItemsSheet = new() { Rows = rows } }, []);
    }

    static void AddStation(GameBalanceData data, StationType kind, int id)
    {
        // The power is that of the first yard for all base values; Multipliers corrects the price
        // growth where a yard has another.
        var (output, price, power) = (Output(kind)[id], FirstPrice(kind), Yards[0].Power);
        // The first station of a kind costs nothing to open. For the others the opening price
        // follows Opens, while the upgrade price follows output, both raised to the same power.
        var station = new StationBaseValuesSheet.Row
        {
            StationType = kind.ToString(),
            StationId = id,
            Max_Level = MaxLevel,
            UnlockCost = id == 0 ? 0 : Nice(price * Math.Pow(Opens(kind)[id], power) * OpeningPrice),
            UpgradeCost = Nice(price * Math.Pow(output, power)),
            CostLevelUp__Bracket = Repeat(Nice(PriceGrowth(power), 3)),
        };
        // Built for every kind, garages too, and only added further down where it is wanted. It
        // shares the price growth array of its station, so changing an entry in one changes both.
        var worker = new WorkerBaseValuesSheet.Row
        {
            WorkerStationType = kind.ToString(), StationId = id, Max_Level = MaxLevel, UpgradeCost = Nice(station.UpgradeCost * CrewPrice),
            CostLevelUp__Bracket = station.CostLevelUp__Bracket,
        };
        // Each kind fills only the columns that it uses. Outputs scale with the station, and a
        // worker gets the CrewOutput share of the rounded station value.
        switch (kind)
        {
            case StationType.PickUp:
                (station.JunkLoadSec, station.JunkLoadUp_Bracket) = (Nice(First.JunkLoadSec * output), LevelGrowth);
                (worker.JunkLoadSec, worker.JunkLoadUp_Bracket) = (Nice(station.JunkLoadSec * CrewOutput), LevelGrowth);
                break;
            case StationType.DropOff:
                (station.DistBaseCap, station.DistCapUp_Bracket) = (Nice(First.DistBaseCap * output), LevelGrowth);
                (worker.DistBaseCap, worker.DistCapUp_Bracket) = (Nice(station.DistBaseCap * CrewOutput), LevelGrowth);
                break;
            case StationType.Recycle:
                (station.RecLoadSpeed, station.RecLoadUp_Bracket) = (Nice(First.RecLoadSpeed * output), LevelGrowth);
                (station.RecBurnSpeed, station.RecBurnUp_Bracket) = (Nice(First.RecBurnSpeed * output), LevelGrowth);
                (station.RecHunger, station.RecHungerUp_Bracket) = (Nice(First.RecHunger * output), LevelGrowth);
                (worker.RecLoadSpeed, worker.RecLoadUp_Bracket) = (Nice(station.RecLoadSpeed * CrewOutput), LevelGrowth);
                (worker.RecBurnSpeed, worker.RecBurnUp_Bracket) = (Nice(station.RecBurnSpeed * CrewOutput), LevelGrowth);
                (worker.RecHunger, worker.RecHungerUp_Bracket) = (Nice(station.RecHunger * CrewOutput), LevelGrowth);
                break;
            case StationType.Maintenance:
                (station.MaintenanceDuraBase, station.MaintenanceDuraUp_Bracket) = (Nice(First.MaintenanceDuraBase * output), LevelGrowth);
                (worker.MaintenanceDuraBase, worker.MaintenanceDuraUp_Bracket) = (Nice(station.MaintenanceDuraBase * CrewOutput), LevelGrowth);
                break;
            // Speed and its boost are the same for every garage; only load, unloading and
            // durability grow with output. The worker gets nothing, as it is not added for
            // garages.
            case StationType.Garage:
                (station.TruckLoadCap, station.TruckLoadUp_Bracket) = (Nice(First.TruckLoadCap * output), LevelGrowth);
                (station.TruckDropSec, station.TruckDropUp_Bracket) = (Nice(First.TruckDropSec * output), LevelGrowth);
                (station.TruckSpeed, station.TruckSpeedUp_Bracket) = (First.TruckSpeed, Repeat(SpeedGrowth));
                (station.TruckDura, station.TruckDuraUp_Bracket) = (Nice(First.TruckDura * output), LevelGrowth);
                (station.TruckSpeedBoost, station.TruckSpeedBoostTime) = (First.TruckSpeedBoost, First.TruckSpeedBoostTime);
                break;
        }
        data.StationBaseValuesSheet.Rows.Add(station);
        // Yard has no worker posts for garages either, so the two must agree.
        if (kind != StationType.Garage) data.WorkerBaseValuesSheet.Rows.Add(worker);
        data.StationLevelBracketsSheet.Rows.Add(new() { StationType = kind.ToString(), StationId = id, Level_Bracket = BracketStarts });
        data.WorkerLevelBracketsSheet.Rows.Add(new() { StationType = kind.ToString(), StationId = id, Level_Bracket = BracketStarts });
    }

    /// <summary>Growth of the price for a level, so that ten levels cost what they bring to this power.</summary>
    static double PriceGrowth(double power) =>
        Math.Pow(Math.Pow(Math.Pow(1 + Growth, 9) * (1 + Leap), power) / (1 + TierStep), 0.1) - 1;

    static void AddYard(GameBalanceData data, YardCurve yard)
    {
        // Prices follow the scale times the pace, outputs the scale alone, so a higher pace makes
        // a yard slower without changing what its stations do.
        var cost = Nice(yard.Scale * yard.Pace);
        data.DazidiroMultipliersSheet.Rows.Add(Multipliers<DazidiroMultipliersSheet.Row>(yard, cost));
        data.DazidiroWorkersMultipliersSheet.Rows.Add(Multipliers<DazidiroWorkersMultipliersSheet.Row>(yard, cost));
        // The two profit boosts are starting values, which the main program replaces for the yards
        // it plays. Start cash grows with the cost, so it buys about the same in each yard.
        data.DazidirosSheet.Rows.Add(new()
        {
            Dazidiro = yard.Id, CostTiers = LevelsForTier, CostTierUp = TierStep, MissionNum = yard.Jobs, MissionMilestone = yard.Milestones,
            StartingTrucks = 1, StartCash = Nice(StartCash * cost), RewardGameItemId = -1, MinimumProfitBoost = 0.1, RecommendedProfitBoost = 0.3,
        });
        for (var garage = 0; garage < yard.Garages.Length; garage++)
            data.TruckStationUnlocksSheet.Rows.Add(new()
            {
                DazidiroId = yard.Id, StationId = garage, StationType = yard.Garages[garage].Archetype, TruckUnlock = yard.Garages[garage].Unlocks,
            });
        // yard.Stations is read by position in Kinds, so the order of both has to match.
        for (var kind = 0; kind < yard.Stations.Length; kind++)
            for (var id = 0; id < yard.Stations[kind]; id++)
                data.WorkerUnlocksSheet.Rows.Add(new()
                {
                    DazidiroId = yard.Id, StationType = Kinds[kind].ToString(), StationId = id, StationRequirement = [1, 10, 20],
                    ManagerRequirement = [0, 3, 6],
                });
    }

    static TRow Multipliers<TRow>(YardCurve yard, double cost) where TRow : DazidiroMultipliersSheet.Row, new()
    {
        var row = new TRow();
        // Sets every public double field to 1, and every double array to ones, so a column not
        // named below leaves its base value as it is. This must come before the assignments, which
        // it would otherwise overwrite.
        foreach (var field in typeof(TRow).GetFields())
            if (field.FieldType == typeof(double)) field.SetValue(row, 1d);
            else if (field.FieldType == typeof(double[])) field.SetValue(row, Repeat(1d));
        var scale = Nice(yard.Scale);
        row.Dazidiro = yard.Id;
        row.UnlockCost = row.UpgradeCost = cost;
        // A ratio to the growth in the base values: a yard with the power of the first gets 1, a
        // higher power more. Three digits are kept because the factor compounds over many levels.
        row.CostLevelUp_Bracket = Repeat(Nice(PriceGrowth(yard.Power) / PriceGrowth(Yards[0].Power), 3));
        // Truck speed is left out on purpose of the scaled columns and stays at 1, so larger yards
        // move more junk per trip, not faster trucks.
        row.JunkLoadSec = row.DistBaseCap = row.RecLoadSpeed = row.RecBurnSpeed = row.RecHunger = row.MaintenanceDuraBase = scale;
        row.TruckLoadCap = row.TruckDropSec = row.TruckDura = scale;
        return row;
    }
}
