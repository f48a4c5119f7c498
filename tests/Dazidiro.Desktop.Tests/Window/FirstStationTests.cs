/*
 * Plays the opening of the game through real clicks in a window and then checks the result in the
 * savegame. Each step waits for pixels that prove the one before it has taken effect, since
 * nothing but the picture tells the test what the game is doing. Last, a copy of the savegame is
 * loaded into a second game, where the station's level can be read as a number.
 */
using Dazidiro.Simulation;
using Dazidiro.Testing;

namespace Dazidiro.Desktop.Tests;

public class FirstStationTests
{
    [Fact]
    public async Task Real_clicks_open_the_first_station_and_upgrade_it()
    {
        Assert.SkipUnless(PlayedWindow.IsPossible, "Needs Xvfb and xdotool");
        using var window = new PlayedWindow("--tap Consent/No --cheat Tutorials/SkipAll");
        int[] seen = [];
        (int X, int Y) sign = default;
        // The condition stores the place it finds, and (0, 0) stands for no sign yet.
        window.Until(() => (sign = TopmostSign()) != default, "a sign over a station");
        window.Click(sign.X, sign.Y);
        window.Until(() => IsGreen(60, 840) && IsGreen(450, 840) && IsStill(), "its price");
        window.Click(270, 825);
        window.Until(() => !IsGreen(60, 840) && IsGreen(450, 840) && IsStill(), "the upgrade button");
        var firstLevel = Level();
        await Task.Delay(500, TestContext.Current.CancellationToken); // sooner, the click could pass for a second one on the button before
        window.Click(330, 825);
        window.Until(() => !Level().SequenceEqual(firstLevel), "the next level");

        var savegame = Path.Combine(window.Profile, "savegame.json");
        var lastSave = File.GetLastWriteTimeUtc(savegame);
        window.Until(() => File.GetLastWriteTimeUtc(savegame) > lastSave, "a new savegame");
        // The copy lets the second game start without touching the profile of the open window.
        using var copy = new TemporaryProfile();
        File.Copy(savegame, Path.Combine(copy.Path, "savegame.json"));
        await using var game = PlayedGame.Start(copy.Path);
        Assert.Equal(2, game.Resolve<IAllStationsCollectionModel>().All.Max(station => station.Level.Value));

        // The patch has 30 x 6 = 180 pixels, of which more than 150 must be green.
        bool IsGreen(int x, int y) => window.Look(x, y, 30, 6).Count(IsSignal) > 150;

        // Four signs offer a station for nothing.
        (int X, int Y) TopmostSign()
        {
            const int top = 150, width = 540, height = 400, widthOfSign = 50, insideSign = 18;
            var colours = window.Look(0, top, width, height);
            for (var y = 0; y < height; y++)
            {
                int[] green = [.. Enumerable.Range(0, width).Where(x => IsSignal(colours[y * width + x]))];
                if (green.Length > widthOfSign) return (green[green.Length / 2], top + y + insideSign);
            }
            return default;
        }

        static bool IsSignal(int colour) => (colour >> 8 & 255) > Math.Max(colour >> 16 & 255, colour & 255) + 82; // greener than trees
        int[] Level() => window.Look(170, 715, 250, 30);

        // The panel has come to rest when it looks as it did at the question before.
        bool IsStill()
        {
            // The right side is evaluated from left to right, so the old picture is read before
            // the new one replaces it. The first call compares with an empty array and is false.
            var (before, now) = (seen, seen = window.Look(30, 720, 480, 140));
            return now.SequenceEqual(before);
        }
    }
}
