/*
 * Switches the effects off and follows the volumes of the player through a temporary mute and a
 * restart of the game, to see that the setting outlasts both.
 */
using Dazidiro.Engine.Sound;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public class AudioServiceTests
{
    [Fact]
    public async Task Sound_that_is_switched_off_stays_off_through_commercials_and_restarts()
    {
        await using var game = PlayedGame.Start();
        Assert.True(game.Resolve<SilentAudioPlayer>().HasMusic);
        // Taken before anything is switched, as the measure for the music later on.
        var loud = Volumes();
        Assert.True(loud is { Music: > 0, Effects: > 0 });

        game.Resolve<IAudioService>().SoundEnabled = false;
        game.Resolve<IAudioService>().TemporaryMute();
        Assert.Equal((0, 0), Volumes());
        // Restoring must go by the settings: the music returns to its old volume, while the
        // effects stay at 0.
        game.Resolve<IAudioService>().RestoreSettings();
        Assert.Equal((loud.Music, 0), Volumes());

        game.Restart();
        Assert.Equal((loud.Music, 0), Volumes());
        Assert.True(game.Resolve<IAudioService>() is { MusicEnabled: true, SoundEnabled: false });

        (float Music, float Effects) Volumes() => (game.Resolve<IAudioPlayer>().MusicVolume, game.Resolve<IAudioPlayer>().EffectsVolume);
    }
}
