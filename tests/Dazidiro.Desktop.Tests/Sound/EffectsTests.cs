/*
 * Compares the names of the sound ids, None aside, with the keys of the effects, and records each
 * effect to measure its peak, its start and its two ends.
 */
using Dazidiro.Common;
using Dazidiro.Desktop.Sound;

namespace Dazidiro.Desktop.Tests;

public class EffectsTests
{
    [Fact]
    public void Every_effect_of_the_game_can_be_heard() =>
        Assert.All(Enum.GetNames<SoundEffectId>().Except([nameof(SoundEffectId.None)]), name => Assert.Contains(name, Effects.All.Keys));

    [Fact]
    public void Effects_are_heard_at_once_end_in_silence_and_are_never_distorted()
    {
        // The fixed seed makes the random numbers repeatable from run to run.
        var (track, tape) = (new Track(Effect.Longest, new Random(1)), Effect.NewTape());
        Assert.All(Effects.All, effect =>
        {
            var samples = effect.Value.Record(track, tape).ToArray();
            Assert.InRange(samples.Max(MathF.Abs), 0.05f, 0.95f);
            Assert.InRange(samples.Take(Track.Rate / 10).Max(MathF.Abs), 0.02f, 1);
            Assert.InRange(MathF.Abs(samples[0]) + MathF.Abs(samples[^1]), 0, 0.002f);
        });
    }
}
