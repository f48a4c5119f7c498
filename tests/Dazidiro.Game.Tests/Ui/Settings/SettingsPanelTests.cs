/*
 * Opens the settings panel in a running game by tapping, then checks that its controls reach the
 * services behind them: audio, clipboard and platform login. Time is run after opening and closing
 * because the panel needs a moment to come and go.
 */
using Dazidiro.Backend;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Systems;
using Dazidiro.Engine.Time;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public class SettingsPanelTests
{
    [Fact]
    public async Task Settings_are_changed_and_the_player_id_copied()
    {
        await using var game = PlayedGame.Start();
        game.Tap("OpenSettings/Open");
        game.Run(TimeSpan.FromSeconds(0.5));
        Assert.DoesNotContain("Open", game.Tappable); // gone while a panel is open
        game.Tap("Settings/Music");
        Assert.False(game.Resolve<IAudioService>().MusicEnabled);
        game.Resolve<Finger>().Tap(game.Resolve<UiTree>().Find("Settings/Sound")!.Parent!.WindowCentre); // the text beside it will do
        game.Run(FrameLoop.LengthOf(2));
        Assert.False(game.Resolve<IAudioService>().SoundEnabled);

        game.Tap("CopyPlayerId");
        Assert.Equal(game.TextOf("PlayerId"), game.Resolve<IClipboard>().Text);
        // The account id is the end of the shown text, so something may stand before it. The
        // clipboard receives the text just as it is shown.
        Assert.EndsWith(game.Resolve<IPBStorage>().AccountId, game.TextOf("PlayerId"), StringComparison.Ordinal);
        Assert.DoesNotContain("Privacy", game.Tappable); // it has no address yet

        game.Tap("Settings/Close");
        game.Run(TimeSpan.FromSeconds(0.5));
        // The node has left the tree, so the panel opened next has to take the state of its music
        // switch from what was set before.
        Assert.Null(game.Resolve<UiTree>().Find("Settings"));
        game.Tap("OpenSettings/Open");
        Assert.False(((SlidingSwitch)game.Resolve<UiTree>().Find("Settings/Music")!).IsOn);
    }

    [Fact]
    public async Task The_cloud_is_only_offered_to_whoever_has_to_do_something_there()
    {
        await using var game = PlayedGame.Start();
        game.Tap("OpenSettings/Open");
        game.Run(TimeSpan.FromSeconds(1));
        Assert.DoesNotContain("CloudSave", game.Tappable);
        // The panel stays open during the logout, so the button has to turn up in it without being
        // opened again.
        game.Do(game.Resolve<IDevicePlatformAuthService>().Logout);
        game.Run(TimeSpan.FromSeconds(0.1));
        game.Tap("Settings/CloudSave");
    }
}
