using Dazidiro.Desktop.Sound;
using Dazidiro.Ui;

namespace Dazidiro.Desktop.Tests.Sound;

public class EffectsTests
{
    [Fact]
    public void Every_effect_of_the_game_can_be_heard() =>
        Assert.All(Enum.GetNames<SoundEffectId>().Except([nameof(SoundEffectId.None)]), name => Assert.Contains(name, Effects.All.Keys));
}
