namespace Dazidiro.Common;

/// <summary>
/// Keys of the models that game code names itself; level files name the rest. A key may end in "@" and the name of a
/// <see cref="Palette"/>, which matters to models that are painted in the colours of their place.
/// </summary>
public static class ModelKeys
{
    /// <summary>Gates and trucks of garages 0, 1 and 2.</summary>
    static readonly string[] GarageColours = ["Red", "Blue", "Green"];

    const int Classics = 19, Managers = 24;

    /// <summary>The land of a level with its yards and roads.</summary>
    public static string Ground(LevelId level) => $"Ground.{level}";

    /// <summary>What never moves of a crane, sorter or pit stop at a step of its growth.</summary>
    public static string StationBody(StationType kind, int step) => $"Station.{kind}.{step}";

    /// <summary>Workshops differ in their walls, garages in their gates.</summary>
    public static string Workshop(int id, int step) => $"Station.Recycle.{id}.{step}";
    public static string Garage(int id, int step) => $"Station.Garage.{id % GarageColours.Length}.{step}";

    /// <summary>The place of a station that nobody has opened yet.</summary>
    public static string StationAsleep(StationType kind) => $"Station.{kind}.Asleep";

    public const string CraneRope = "Crane.Rope", SorterBelt = "Sorter.Belt", PitStopLift = "PitStop.Lift";
    public static string GarageGate(int id) => $"Garage.Gate.{id % GarageColours.Length}";
    public static string CraneArm(int step) => $"Crane.Arm.{step}";
    public static string CraneTool(int id) => $"Crane.Tool.{id % 7}";
    public static string SorterHorn(int id, bool golden) => $"Sorter.Horn.{id % 4}{(golden ? ".Golden" : "")}";
    public static string PitStopSign(int id, bool neon) => $"PitStop.Sign.{id % 2}{(neon ? ".Neon" : "")}";

    /// <summary>A garage's truck without load and bed, which tips.</summary>
    public static string Truck(TruckArchetype archetype, int garage) => $"Truck.{archetype}.{GarageColours[garage % GarageColours.Length]}";

    /// <summary>A garage's bed, which tips over its back edge.</summary>
    public static string TruckBed(int garage) => $"Truck.Bed.{GarageColours[garage % GarageColours.Length]}";

    /// <summary>One of the classics, by its id.</summary>
    public static string Classic(int id) => $"Classic.{KnownClassic(id)}";

    /// <summary>What lies on a truck; scale its height between almost nothing and 1.</summary>
    public static string Load(RecycleType material) => $"Load.{material}";

    /// <summary>A heap on the ground as a crane has it; scale its height with the stock.</summary>
    public static string Pile(RecycleType material) => $"Pile.{material}";

    /// <summary>What waits in a sorter's tray; scale its height with the stock.</summary>
    public static string Stock(RecycleType material) => $"Stock.{material}";

    /// <summary>A single thing, as it flies or lies on a belt.</summary>
    public static string Piece(RecycleType material) => $"Piece.{material}";

    /// <summary>What a workshop makes of an item of the recycling sheet.</summary>
    public static string Product(string item) => $"Product.{item}";

    /// <summary>Somebody who helps at a station, his arms held out: 0 stands, 1 and 2 are a step with either foot.</summary>
    public static string Worker(StationType kind) => $"Worker.{kind}";

    /// <summary>What he carries: 1 unit wide, to be held at a height of 1.6 and 1.1 in front of him.</summary>
    public const string WorkerBox = "Worker.Box";

    /// <summary>A manager's figure, by his id.</summary>
    public static string Manager(int id) => $"Manager.{KnownManager(id)}";

    /// <summary>A talking heap of Ten Corners, by the number of its block from 1 on.</summary>
    public static string Heap(int block) => $"Heap.{block}";

    /// <summary>What is left of a heap, on the classic that takes it home.</summary>
    public static string RideHome(int block, int classic) => $"Ride.{block}.{KnownClassic(classic)}";

    /// <summary>Whoever is newer than this game, as a balance from afar may bring, looks like somebody else.</summary>
    internal static int Known(int id, int count) => (id % count + count) % count;
    internal static int KnownClassic(int id) => Known(id, Classics);
    internal static int KnownManager(int id) => Known(id, Managers);

    public static string In(this string model, string palette) => $"{model}@{palette}";
}
