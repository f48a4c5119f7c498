using Dazidiro.Testing;

namespace Dazidiro.Desktop.Tests;

public class GameWindowTests
{
    [Fact]
    public void A_real_click_presses_the_button_that_the_window_shows()
    {
        Assert.SkipUnless(PlayedWindow.IsPossible, "Needs Xvfb and xdotool");
        using var window = new PlayedWindow("--gallery Buttons");
        int[] Button() => window.Look(60, 410, 120, 40);
        window.Until(() => Button().Count(colour => (colour >> 8 & 255) > (colour >> 16 & 255) + 60) > 2000, "a green button");
        window.MoveTo(120, 422);

        var released = Button();
        window.Press();
        window.Until(() => !Button().SequenceEqual(released), "a pressed button");
        window.Release();
        window.Until(() => Button().SequenceEqual(released), "the button as it was");
    }
}
