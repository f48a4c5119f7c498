/*
 * Plays a hundred bars of the valley tune and measures peak, joins and loudness.
 */
using Dazidiro.Common;
using Dazidiro.Desktop.Sound;
using Dazidiro.Ui;

namespace Dazidiro.Desktop.Tests;

public class MusicTests
{
    [Fact]
    public void Music_is_heard_all_the_time_and_never_in_the_way()
    {
        var config = ConfigFile.Read<AudioConfig>();
        // Each step of a bar takes two floats, so bar[^2] lines up with bar[0] of the next bar.
        var (tune, bar, last) = (new ValleyTune(), new float[ValleyTune.BarLength * 2], 0f);
        for (var i = 0; i < 100; i++) // a little more than a round
        {
            tune.PlayBar(bar);
            Assert.InRange(bar.Max(MathF.Abs), 0, 0.95f);
            Assert.InRange(bar[0] - last, -0.1f, 0.1f); // no click from bar to bar
            Assert.InRange(Effect.Loudness(bar) * config.DefaultMusicVolume, Level(Heard.AllTheTime), Level(Heard.OnceADay));
            last = bar[^2];
        }

        // Turns decibels into amplitude: -20 gives a tenth of the effects' volume.
        float Level(Heard heard) => MathF.Pow(10, (int)heard / 20f) * config.DefaultSfxVolume;
    }
}
