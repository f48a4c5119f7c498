using Dazidiro.Common;
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Desktop.Tests.Window;

public class FirstStationTests
{
    [Fact]
    public async Task Real_clicks_open_the_first_station_and_upgrade_it()
    {
        Assert.SkipUnless(PlayedWindow.IsPossible, "Needs Xvfb and xdotool");
        using var window = new PlayedWindow();
        int[] seen = [];
        window.Until(() => IsGreen(285, 255), "the sign over the crane");
        window.Click(300, 270);
        window.Until(() => IsGreen(60, 840) && IsGreen(450, 840) && IsStill(), "the price of the crane");
        window.Click(270, 825);
        window.Until(() => !IsGreen(60, 840) && IsGreen(450, 840) && IsStill(), "the upgrade button");
        var firstLevel = Level();
        window.Click(330, 825);
        window.Until(() => !Level().SequenceEqual(firstLevel), "the next level");

        var savegame = Path.Combine(window.Profile, "savegame.json");
        var lastSave = File.GetLastWriteTimeUtc(savegame);
        window.Until(() => File.GetLastWriteTimeUtc(savegame) > lastSave, "a new savegame");
        using var copy = new TemporaryProfile();
        File.Copy(savegame, Path.Combine(copy.Path, "savegame.json"));
        await using var game = await PlayedGame.Start(copy.Path);
        Assert.Equal(2, game.Resolve<IAllStationsCollectionModel>()[StationType.PickUp, 0].Level.Value);

        bool IsGreen(int x, int y) => window.Look(x, y, 30, 6).Count(colour => (colour >> 8 & 255) > Math.Max(colour >> 16, colour & 255) + 60) > 150;
        int[] Level() => window.Look(170, 715, 250, 30);

        // The panel has come to rest when it looks as it did at the question before.
        bool IsStill()
        {
            var (before, now) = (seen, seen = window.Look(30, 720, 480, 140));
            return now.SequenceEqual(before);
        }
    }
}
