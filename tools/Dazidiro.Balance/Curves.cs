using static Dazidiro.Common.StationType;

namespace Dazidiro.Balance.Tool;

/// <summary>One yard of the game.</summary>
/// <param name="Stations">Cranes, sorters, workshops, pit stops.</param>
/// <param name="Route">Units of road for a round of a truck.</param>
/// <param name="Traffic">What queues and broken trucks leave of the estimated income.</param>
/// <param name="Scale">Size of all numbers.</param>
/// <param name="Pace">Price level.</param>
/// <param name="Power">Ten levels cost what they bring to this power: above 1, waiting grows.</param>
/// <param name="Reach">How far beyond the planned minutes the jobs go, because jobs pay.</param>
/// <param name="Garages">Archetype, and the garage levels that bring a truck.</param>
sealed record YardCurve(
    int Id, int[] Stations, int Jobs, int Milestones, int Minutes, int Route, double Traffic, double Scale, double Pace, double Power, double Reach,
    params (string Archetype, int[] Unlocks)[] Garages)
{
    public int JobsForMilestone => (Jobs + Milestones - 1) / Milestones;
    public bool IsEvent => Id == Curves.EventYard;
}

/// <summary>The curves from which every balance sheet follows. Turn them one at a time, by a tenth, and read the table again.</summary>
static class Curves
{
    public const int EventYard = 10000;

    public static readonly YardCurve[] Yards =
    [
        new(0, [3, 2, 3, 0], 30, 6, 52, 240, 1, 1, 1.4, 1.5, 1.25, ("Speedy", [1, 2, 4, 7, 11, 16])),
        new(1, [4, 2, 4, 1], 48, 8, 120, 260, 0.9, 50, 2.5, 1.42, 1, ("Heavy", [1, 1, 2, 4, 7, 11, 16, 22])),
        new(2, [5, 3, 5, 1], 72, 9, 240, 300, 0.72, 2e3, 3, 1.38, 1.2, ("Endurance", [1, 1, 3, 7, 12, 18]), ("Speedy", [1, 1, 3, 6, 10, 15])),
        new(3, [6, 3, 6, 2], 100, 10, 480, 320, 0.7, 1e5, 3, 1.38, 1.05, ("Efficient", [1, 1, 3, 6, 10, 15, 21]), ("Heavy", [1, 1, 3, 6, 10, 15, 21])),
        new(4, [7, 4, 7, 2], 144, 12, 960, 340, 0.53, 5e6, 3, 1.36, 1.08,
            ("Speedy", [1, 1, 3, 7, 12, 18]), ("Heavy", [1, 1, 3, 7, 12, 18]), ("Endurance", [1, 1, 3, 7, 12, 18])),
        new(EventYard, [3, 2, 3, 1], 15, 10, 150, 260, 0.9, 10, 2.5, 1.42, 1, ("Speedy", [1, 1, 2, 4, 7, 11, 16, 22])),
    ];

    // ---- Stations ----

    public static readonly StationType[] Kinds = [PickUp, DropOff, Recycle, Maintenance, Garage];

    /// <summary>What station 1, 2, 3 and so on does against station 1. Trucks take the newest crane that is free, so it must be a better one.</summary>
    public static double[] Output(StationType kind) => kind switch
    {
        PickUp => [1, 4, 18, 80, 330, 1300, 5000],
        DropOff => [1, 8, 100, 1500],
        Recycle => [1, 2, 4, 8, 16, 32, 64],
        Maintenance => [1, 60],
        _ => [1, 16, 250],
    };

    /// <summary>How far the yard has grown when a station opens.</summary>
    public static double[] Opens(StationType kind) => kind == Recycle ? [1, 3, 9, 27, 70, 180, 450] : Output(kind);

    public static double FirstPrice(StationType kind) => kind switch
    {
        PickUp => 110,
        DropOff or Recycle => 60,
        Maintenance => 80,
        _ => 150,
    };

    public const int MaxLevel = 60;
    public const double StartCash = 400;
    public const double OpeningPrice = 1.5; // times the first upgrade; station 1 of a kind is free, so that nobody can get stuck

    public const double Growth = 0.2; // for a level
    public const double Leap = 1; // at levels 10, 20, 30 and 40
    public const double TierStep = 0.8; // extra price step after every tenth level
    public const int LevelsForTier = 10;

    /// <summary>Each leap has a bracket of its own.</summary>
    public static readonly int[] BracketStarts = [1, 10, 11, 20, 21, 30, 31, 40, 41, 50];

    public static readonly double[] LevelGrowth = [Growth, Leap, Growth, Leap, Growth, Leap, Growth, Leap, Growth, Growth];
    public const double SpeedGrowth = 0.005;

    /// <summary>Station 1 at level 1, a second.</summary>
    public static readonly StationBaseValuesSheet.Row First = new()
    {
        JunkLoadSec = 2.5, DistBaseCap = 10, RecLoadSpeed = 1.5, RecBurnSpeed = 4.5, RecHunger = 15, MaintenanceDuraBase = 16,
        TruckLoadCap = 20, TruckDropSec = 5, TruckSpeed = 17, TruckDura = 140, TruckSpeedBoost = 0.2, TruckSpeedBoostTime = 40,
    };

    public const double CrewOutput = 0.1, CrewPrice = 0.3; // a worker does a tenth of what his station does; his levels cost 30 %

    // ---- Junk ----

    /// <summary>Cash for a piece, and what it becomes. A yard's own items come first in its stage balance.</summary>
    public static readonly (string Type, double Cash, (string Item, int FromYard)[] Items)[] Junk =
    [
        ("Paper", 6, [("Newspaper", 0), ("Cardboard", 2)]),
        ("Plastic", 8, [("Bottle", 0), ("BathDuck", 3)]),
        ("Metal", 10, [("Can", 0), ("Bicycle", 2), ("Engine", 4)]),
        ("Glass", 13, [("Jar", 1), ("Window", 3), ("Spectacles", 4)]),
    ];

    /// <summary>What workshop 1, 2, 3 and so on takes in.</summary>
    public static readonly string[] Workshops = ["Paper", "Plastic", "Metal", "Glass", "Plastic", "Metal", "Glass"];

    // ---- People, classics and projects ----

    /// <param name="Value">What a manager makes of his station.</param>
    /// <param name="Load">What a classic makes of the load of its garage.</param>
    /// <param name="Copies">For the five promotions.</param>
    public sealed record RarityCurve(string Name, double Value, double ProfitBoost, double FirstPrice, double Load, int[] Copies);

    public static readonly RarityCurve[] Rarities =
    [
        new("Common", 1.08, 0.006, 10, 1.2, [2, 6, 12, 24, 40]),
        new("Rare", 1.1, 0.008, 20, 1.35, [2, 4, 8, 16, 30]),
        new("Epic", 1.13, 0.01, 40, 1.5, [2, 3, 6, 12, 20]),
        new("Legendary", 1.17, 0.013, 80, 1.7, [1, 2, 4, 8, 12]),
        new("Event", 1.3, 0.05, 10, 2, [1, 1, 1, 1, 1]),
    ];

    /// <summary>Rarities by id: the first letter of each.</summary>
    public const string Managers = "CCRECCRLCRCCERCRECLR";

    public const string Classics = "CCCCCCRRRREEEELL";
    public const int EventManagers = 4, EventClassics = 3;

    public const double ProjectBoost = 0.03;

    /// <summary>What all projects of a yard cost together: as many ideas as a good player has just before its end.</summary>
    public static readonly int[] Ideas = [14, 20, 34, 54, 80];

    /// <summary>The first reward of each milestone. Sandwiches or bolts, marbles and minutes of cash follow.</summary>
    public static readonly string[][] Cards =
    [
        ["MissionSlot", "MissionSlot", "", "", "", ""],
        ["Manager 4", "Manager 0", "Truck 4", "Manager 2", "Manager 1", "Manager 5", "Manager 6", "Manager 3"],
        ["Manager 8", "Manager 10", "Truck 1", "Manager 11", "Manager 13", "Manager 9", "Truck 6", "Manager 14", "Manager 15"],
        ["Manager 16", "Manager 17", "Truck 3", "Manager 7", "RareManager", "EpicTruck", "CommonManager", "EpicManager", "RareTruck", "RareManager"],
        [
            "Manager 18", "Manager 12", "Truck 7", "Manager 19", "EpicManager", "EpicTruck", "RareManager", "CommonManager", "RareTruck", "EpicManager",
            "EpicTruck", "LegendaryTruck",
        ],
    ];

    public const int PicnicBasket = 2;

    /// <summary>Every second milestone from yard 1 on brings a box in place of marbles: for managers, and for classics.</summary>
    public static readonly (int Managers, int Classics)[] MilestoneBoxes = [(0, 0), (1, 3), (2, 3), (2, 4), (5, 6)];

    // ---- Ten Corners: one falls about every day ----

    public const int Blocks = 10;
    public const double FirstHeap = 950, HeapGrowth = 1.21; // the power that it takes
    public const double ClassicEndurance = 0.05; // for a level; only the city feels it

    public static readonly int[] TreasureBoxes = [3, 1, 3, 2, 4, 2, 4, 2, 4, 2, 6, 5, 6, 5, 6, 5, 6, 5, 6, 5, 6, 5, 6, 5];
    public const int LastSteepTreasure = 13; // whoever has it has all that the yards ask for

    // ---- Seasons: four weeks; whoever does all errands but the commercials is through in 24 days ----

    public const int SeasonLevels = 20;
    public const double LastPoints = 2200;

    /// <summary>Nothing that ends with the last yard, such as jobs.</summary>
    public static readonly (string Type, double Amount, string Component, double Points)[] Errands =
    [
        ("Login", 1, "Any", 20), ("Upgrade", 3, "Any", 20), ("Perform", 15, "CityCleanup", 20), ("Collect", 1, "Gacha", 15),
        ("Spend", 100, "ManagerCurrency", 10), ("Collect", 20, "PremiumCurrency", 10), ("WatchOrSkipAds", 2, "Any", 5),
    ];

    public static readonly (string Item, double Amount)[] FreeTrack = [("Marbles", 15), ("Sandwiches", 200), ("Box 3", 1), ("Bolts", 400), ("Box 2", 1)];
    public static readonly (string Item, double Amount)[] SilverTrack = [("Marbles", 20), ("Box 4", 1), ("Sandwiches", 500), ("Box 2", 2), ("Bolts", 1000)];
    public static readonly (string Item, double Amount)[] GoldTrack = [("EpicTruck", 1), ("NoAds", 3), ("EpicManager", 1), ("Box 6", 1), ("Box 5", 1)];

    /// <summary>Every fifth level of Gold pays one of them, too.</summary>
    public static readonly (string Item, double Amount)[] GoldExtras = [("LegendaryTruck", 1), ("EpicManager", 2)];
}
