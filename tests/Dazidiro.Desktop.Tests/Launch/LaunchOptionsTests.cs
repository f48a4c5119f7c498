/*
 * Checks how LaunchOptions reads the command line, how it writes one for reminders that can be
 * read back, and how it refuses what it does not understand. The options are given as separate
 * words, as a shell would pass them.
 */
using Dazidiro.Common;
using Dazidiro.Desktop.Launch;

namespace Dazidiro.Desktop.Tests;

public class LaunchOptionsTests
{
    [Fact]
    public void Every_option_is_understood()
    {
        var options = LaunchOptions.Parse(
            "--profile p --size 720x1280 --quality low --speed 2.5 --tap Station.Recycle.0 --tap 12,30.5 --shot a.png --after 3 --quit --fps --gallery Button"
                .Split(' '));

        Assert.Equal(("p", (720, 1280), false, 2.5), (options.Profile, options.Size, options.HighQuality, options.Speed));
        Assert.Equal(["Station.Recycle.0", "12,30.5"], options.Taps);
        // A tap is either a name, for which Place returns null, or a point in the window.
        Assert.Equal([null, new(12, 30.5f)], options.Taps.Select(LaunchOptions.Place));
        Assert.Equal(("a.png", 3, true, true), (options.Shot, options.After, options.Quit, options.Fps));
        Assert.Equal((true, "Button"), (options.Gallery, options.GalleryEntry));
        // The entry after --gallery is optional, and a following option must not be taken for it.
        Assert.Equal((true, null, true), LaunchOptions.Parse(["--gallery", "--fps"]) is var list ? (list.Gallery, list.GalleryEntry, list.Fps) : default);
        // A cheat takes up to two words, and missing ones become empty. "-5" is a value despite
        // its dash, while "--cheat" begins the next one.
        Assert.Equal([("Stages/Next", ""), ("Cash/Add", "-5"), ("", "")],
            LaunchOptions.Parse(["--cheat", "Stages/Next", "--cheat", "Cash/Add", "-5", "--cheat"]).Cheats);
        Assert.Equal((StageId.Event_WildWest, "3,12"),
            LaunchOptions.Parse(["--economy", "Event_WildWest", "3,12"]) is var table ? (table.Economy, string.Join(',', table.Levels!)) : default);
    }

    [Fact]
    public void A_reminder_starts_the_game_for_the_same_player()
    {
        var words = LaunchOptions.Parse(["--profile", "p", "--fps", "--account", "annabel"]).CommandForReminders().Words;
        // The profile becomes a full path, so it means the same folder wherever the reminder
        // starts the game. The command ends in an option without its value, which is added on
        // opening, here "{}".
        Assert.Equal(["--profile", Path.GetFullPath("p"), "--account", "annabel", "--opened-by"], words.TakeLast(5));
        Assert.Equal("{}", LaunchOptions.Parse([.. words.TakeLast(5), "{}"]).OpenedBy);
    }

    /// <summary>
    /// Each hint is a piece of the expected message. NaN is listed because double parsing would
    /// accept it, and "annabel" is long enough but may not stand as a former account alone.
    /// </summary>
    [Theory]
    [InlineData("--colour", "--colour")]
    [InlineData("play", "play")]
    [InlineData("--size 720", "720x1280")]
    [InlineData("--size 10x10", "200")]
    [InlineData("--quality best", "low or high")]
    [InlineData("--speed fast", "number")]
    [InlineData("--after NaN", "number")]
    [InlineData("--shot", "a file")]
    [InlineData("--savegame", "a file")]
    [InlineData("--account anna", "at least five")]
    [InlineData("--former-account annabel", "needs --account")]
    [InlineData("--economy 7", "There is no junkyard 7")]
    [InlineData("--economy 0 ten", "such as 1,5,12")]
    public void What_is_not_understood_gets_one_line_and_code_2(string words, string hint)
    {
        var refusal = Assert.Throws<LaunchException>(() => LaunchOptions.Parse(words.Split(' ')));

        Assert.Equal(2, refusal.ExitCode);
        Assert.Contains(hint, refusal.Message);
        Assert.DoesNotContain('\n', refusal.Message);
    }
}
