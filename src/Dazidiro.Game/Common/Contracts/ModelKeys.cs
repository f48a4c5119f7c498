namespace Dazidiro.Common;

/// <summary>
/// Keys of the models that game code names itself; level files name the rest. A key may end in "@" and the name of a
/// <see cref="Palette"/>, which matters to models that are painted in the colours of their place.
/// </summary>
public static class ModelKeys
{
    /// <summary>Gates and trucks of garages 0, 1 and 2.</summary>
    static readonly string[] GarageColours = ["Red", "Blue", "Green"];

    /// <summary>A garage's truck without load and bed, which tips.</summary>
    public static string Truck(TruckArchetype archetype, int garage) => $"Truck.{archetype}.{GarageColours[garage % GarageColours.Length]}";

    /// <summary>One of the classics, by its id.</summary>
    public static string Classic(int id) => $"Classic.{id}";

    /// <summary>What lies on a truck; scale its height between almost nothing and 1.</summary>
    public static string Load(RecycleType material) => $"Load.{material}";

    /// <summary>A heap on the ground as a crane has it; scale its height with the stock.</summary>
    public static string Pile(RecycleType material) => $"Pile.{material}";

    /// <summary>A manager's figure, by his id.</summary>
    public static string Manager(int id) => $"Manager.{id}";

    public static string In(this string model, string palette) => $"{model}@{palette}";
}
