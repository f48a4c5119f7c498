using Dazidiro.App;
using Dazidiro.Simulation;

namespace Dazidiro.Game.Tests.Simulation;

public sealed class YardTests(ITestOutputHelper output)
{
    static TestYard Full(int trucks)
    {
        var yard = new TestYard();
        for (var i = 0; i < 3; i++) yard.Open(StationType.PickUp, i, rate: 2.5 * (i + 1) * 4);
        for (var i = 0; i < 2; i++) yard.Open(StationType.DropOff, i, capacity: 100);
        for (var i = 0; i < 3; i++) yard.Open(StationType.Recycle, i, rate: 15, capacity: 150, burn: 45, value: 1);
        for (var i = 0; i < trucks; i++) yard.SendTruck();
        return yard;
    }

    [Theory]
    [InlineData(0.416667f)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(6)]
    public void Rates(float scale)
    {
        foreach (var trucks in new[] { 1, 3, 6, 12 })
        {
            using var yard = Full(trucks);
            yard.TimeScale = scale;
            yard.Run(60 / scale);
            var cash = yard.Cash;
            var watch = System.Diagnostics.Stopwatch.StartNew();
            yard.Run(7200 / scale);
            output.WriteLine($"{60 / scale:0} fps {trucks} trucks: {(yard.Cash - cash) / 7200:0.000} in {watch.Elapsed.TotalMilliseconds / 7200:0.000} ms per game second");
        }
    }

    [Fact]
    public void Frame()
    {
        using var yard = Full(20);
        yard.Run(120);
        var before = GC.GetAllocatedBytesForCurrentThread();
        var watch = System.Diagnostics.Stopwatch.StartNew();
        yard.Run(60);
        output.WriteLine($"{(GC.GetAllocatedBytesForCurrentThread() - before) / 3600.0} bytes {watch.Elapsed.TotalMilliseconds / 3600} ms a frame");
    }
}
