namespace Dazidiro.Cheats.Tests;

public sealed class AutoplayTests
{
    /// <summary>Wide bounds: they hold for whatever the sheets become, as long as nothing stalls.</summary>
    [Fact]
    public void A_greedy_player_works_his_way_through_the_first_junkyard()
    {
        var table = Autoplay.Run(new(Minutes: 60), TextWriter.Null);
        Assert.InRange(table.FirstCash!.Value, 1, 60);
        Assert.InRange(table.LongestPause, 1, 60);
        Assert.All(table.Stations, station => Assert.InRange(station.Level.Value, 1, station.UpgradeModel.MaxLevel.Value));
        Assert.Contains(table.Stations, station => station.Level.Value >= 15);
        Assert.True(table.Income > 100);
    }
}
