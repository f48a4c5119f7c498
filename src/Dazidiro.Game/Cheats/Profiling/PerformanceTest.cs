namespace Dazidiro.Cheats;

/// <summary>Looks rows of a made-up sheet up in every frame, in each way that there is: their costs then stand beside those of the frame.</summary>
public sealed class PerformanceTest : IDisposable
{
    readonly MyStruct[] rows;
    readonly Dictionary<int, MyStruct> map;
    readonly int[] ids;
    readonly IDisposable frames;

    public PerformanceTest(int arrayLength)
    {
        rows = [.. Enumerable.Range(0, arrayLength).Select(id => new MyStruct(id, id))];
        map = rows.ToDictionary(row => row.ID);
        ids = [0, 100, 200, 300, 500, arrayLength / 2, arrayLength - 1];
        frames = MainThread.EveryUpdate.Subscribe(_ => LookUp());
    }

    public void Dispose() => frames.Dispose();

    void LookUp()
    {
        Measure("Lookup by column", id => rows.FindByColumn(row => row.ID, id));
        Measure("Lookup by Array.Find", id => Array.Find(rows, row => row.ID == id));
        Measure("Lookup by FirstOrDefault", id => rows.FirstOrDefault(row => row.ID == id));
        Measure("Lookup in a dictionary", id => map.GetValueOrDefault(id));
    }

    void Measure(string way, Func<int, MyStruct> find)
    {
        AutoProfilerMarker.Begin(way);
        foreach (var id in ids) find(id);
        AutoProfilerMarker.End();
    }

    readonly record struct MyStruct(int ID, int Value);
}
