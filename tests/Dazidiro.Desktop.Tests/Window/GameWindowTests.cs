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

    [Fact]
    public void Every_tap_counts_however_quick_and_every_click_once()
    {
        Assert.SkipUnless(PlayedWindow.IsPossible, "Needs Xvfb and xdotool");
        using var window = new PlayedWindow("--gallery Settings");
        bool HasKnob(int x) => window.Look(x, 355, 20, 20).Count(colour => (colour & 0xFF) > 240) > 300;
        window.Until(() => HasKnob(402), "a switch that is off");
        window.MoveTo(427, 367);
        for (var tap = 1; tap <= 8; tap++)
        {
            if (tap % 4 == 0) window.Click(427, 367);
            else window.Tap();
            window.Until(() => HasKnob(tap % 2 == 0 ? 402 : 433) && !HasKnob(tap % 2 == 0 ? 433 : 402), $"what tap {tap} has done");
        }
    }
}
