namespace Dazidiro.Simulation;

public static class HashExtensions
{
    /// <summary>Tells two stretches of road apart by their ends, each way round.</summary>
    public static int GetUniqueId(int from, int to) => unchecked(from >= to ? from * from + from + to : to * to + from);
}
