/*
 * Tests that preferences are kept in the key-value store, how odd stored values are read and what
 * a debug build changes. The tests write through the typed preferences or straight into the
 * storage below them and read back on the other side. Services are resolved anew after a restart.
 */
using Dazidiro.Engine.Storage;
using Dazidiro.Tests;

namespace Dazidiro.Common.Tests;

public class PlayerPrefsTests
{
    [Fact]
    public async Task Preferences_survive_a_kill_and_start_with_defaults()
    {
        await using var game = CommonGame.Start();
        var prefs = game.Resolve<IPlayerPrefs>();
        Assert.Equal((-1, false, "", default), (prefs.Language, prefs.MusicMuted, prefs.SavegameId, prefs.EventDazidiroIdleBoltPopupLastShowTime));
        Assert.True(game.Resolve<IDebugPlayerPrefs>().UserInterfaceEnabled);

        // The 123 milliseconds show that the time is stored without being cut to whole seconds.
        var time = new DateTime(2030, 5, 1, 8, 0, 0, 123, DateTimeKind.Utc);
        prefs.EventDazidiroIdleBoltPopupLastShowTime = time;
        prefs.Language = 3;
        prefs.IncrementEventDazidiroVisits(10000);
        prefs.IncrementEventDazidiroVisits(10000);
        game.KillAndRestart();

        prefs = game.Resolve<IPlayerPrefs>();
        Assert.Equal((3, 2, time), (prefs.Language, prefs.GetEventDazidiroVisits(10000), prefs.EventDazidiroIdleBoltPopupLastShowTime));
        // The event id is part of the key, so each event has its own counter. Such counters do not
        // appear in GetAll, which the next line shows.
        Assert.Equal(2, game.Resolve<IKeyValueStore>().GetInt("Game.EventDazidiroVisits.10000"));
        Assert.Equal(["Game.Language", "Game.EventDazidiroIdleBoltPopupLastShowTime"], game.Resolve<PlayerPrefsStorage>().GetAll().Keys);
        prefs.DeleteEventDazidiroVisits(10000);
        Assert.Equal(0, prefs.GetEventDazidiroVisits(10000));
    }

    [Fact]
    public async Task Values_of_another_hand_are_read_with_care()
    {
        await using var game = CommonGame.Start();
        var store = game.Resolve<IKeyValueStore>();
        // A negative number reads as false and 2 as true, and text that is no date falls back to
        // the default time.
        store.SetInt("Game.MusicMuted", -3);
        store.SetInt("Game.SoundMuted", 2);
        store.SetString("Game.EventDazidiroIdleBoltPopupLastShowTime", "yesterday");
        var prefs = game.Resolve<IPlayerPrefs>();
        Assert.Equal((false, true, default), (prefs.MusicMuted, prefs.SoundMuted, prefs.EventDazidiroIdleBoltPopupLastShowTime));
    }

    /// <summary>
    /// The trailing spaces are part of the expected line: account and spender mark are empty in the
    /// second case, but their separators stay.
    /// </summary>
    [Theory]
    [InlineData(true, "1.4.0zd (812) p-17 S")]
    [InlineData(false, "1.4.0zr (812)  ")]
    public async Task A_released_game_ignores_debug_switches_and_says_what_it_is(bool isDebugBuild, string line)
    {
        // The replacement works because CommonGame installs the build info before it calls this
        // callback.
        await using var game = CommonGame.Start(binder => binder.Instance(new TestBuild(isDebugBuild)).Replace());
        var storage = game.Resolve<PlayerPrefsStorage>();
        storage.SetBool("Debug.OnlineCheckSkipped", true);
        storage.SetBool("Debug.IsDevicePlatformAuthEnabled", false);
        var prefs = game.Resolve<IDebugPlayerPrefs>();
        // The stored true for the online check reads as false in the released build; the second
        // switch was stored as false and reads so in both.
        Assert.Equal((isDebugBuild, false), (prefs.IsForceOnlineOnGameLaunchSkipped, prefs.IsDevicePlatformAuthEnabled));

        game.Resolve<IPlayerPrefs>().IsSpender = isDebugBuild;
        var info = new ClientInfoService(
            game.Resolve<IBuildInfoProvider>(), game.Resolve<IApplicationPlatformService>(), game.Resolve<IPlayerPrefs>(),
            isDebugBuild ? new Account("p-17") : null);
        Assert.Equal(line, info.CompleteInfoFormatted);
    }

    sealed class Account(string id) : IPBStorage
    {
        public string AccountId { get; set; } = id;
    }
}
