/*
 * Drives the game's window with a real pointer and judges the outcome by the colours on the
 * screen. Each test starts its own window with arguments that lead straight to the scene it needs,
 * finds or waits for a known patch of colour, and then acts. All are skipped where such a window
 * is not possible.
 */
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
        // The pointer arrives before the reference picture is taken, so a change caused by
        // hovering is not mistaken for the press.
        window.MoveTo(120, 422);

        var released = Button();
        window.Press();
        window.Until(() => !Button().SequenceEqual(released), "a pressed button");
        window.Release();
        window.Until(() => Button().SequenceEqual(released), "the button as it was");
    }

    [Fact]
    public void A_film_in_which_something_turns_fills_the_window_and_so_does_the_shop_behind_it()
    {
        Assert.SkipUnless(PlayedWindow.IsPossible, "Needs Xvfb and xdotool");
        const int backdrop = 0x96C478;
        using var window = new PlayedWindow(
            "--tap Consent/No --cheat Tutorials/SkipAll --cheat \"Unlockable Features/Unlock\" --tap OpenShop --tap Shop/gems-ad/Watch");
        int[] Top() => window.Look(0, 2, 540, 1);
        window.Until(() => Top().All(colour => (colour & 255) is < 180 and var blue && blue > (colour >> 16) + 40), "the night above the film"); // no sky
        // The assertion sits inside the condition to look at each polled picture on the way from
        // film to shop, not just at the last.
        window.Until(() =>
        {
            var top = Top();
            Assert.DoesNotContain(backdrop, top);
            return top.All(colour => (colour >> 16) > 200);
        }, "the awning of the shop");
    }

    [Fact]
    public void Every_tap_counts_however_quick_and_every_click_once()
    {
        Assert.SkipUnless(PlayedWindow.IsPossible, "Needs Xvfb and xdotool");
        using var window = new PlayedWindow("--gallery Settings");
        var y = 0;
        window.Until(() => (y = FirstSwitch()) > 0, "a switch that is off");
        window.MoveTo(427, y);
        for (var tap = 1; tap <= 8; tap++)
        {
            // Taps 4 and 8 are clicks and the others quick taps. The switch starts off, so odd
            // counts leave the knob at 433 and even ones at 402; a lost or doubled tap would show
            // the wrong side.
            if (tap % 4 == 0) window.Click(427, y);
            else window.Tap();
            window.Until(() => HasKnob(tap % 2 == 0 ? 402 : 433) && !HasKnob(tap % 2 == 0 ? 433 : 402), $"what tap {tap} has done");
        }

        bool HasKnob(int x) => window.Look(x, y - 10, 20, 20).Count(colour => (colour & 0xFF) > 240) > 300;

        // Its right end is a stretch of bluish grey.
        int FirstSwitch()
        {
            const int top = 200, height = 30;
            bool[] isGrey = [.. window.Look(450, top, 1, 500).Select(colour => (colour >> 16) is > 180 and < 215 && (colour & 255) - (colour >> 16) > 15)];
            // Finds the first 30 grey pixels in a row. Without such a run the result is 0, which
            // the caller takes as not found yet.
            var first = Enumerable.Range(0, isGrey.Length - height).FirstOrDefault(start => isGrey.AsSpan(start, height).IndexOf(false) < 0);
            return first > 0 ? top + first + height / 2 : 0;
        }
    }
}
