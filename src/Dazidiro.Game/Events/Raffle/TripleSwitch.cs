/*
 * Draws a two-part switch whose amber knob slides between ×1 and ×3. It shows a state but does not
 * decide it: a press changes nothing until someone sets IsOn.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>Three times the tickets, three times the prize.</summary>
public sealed class TripleSwitch : ReactiveButton
{
    /// <summary>
    /// The knob is 108 wide: from 10 it reaches 118, from 118 it reaches 226, which leaves 10 free
    /// of the 236 on either side.
    /// </summary>
    const float Left = 10, Right = 118, Faint = 0.6f;

    readonly Box knob;
    readonly Label one, three;

    public TripleSwitch()
    {
        Name = "Triple";
        (Gradient, Radius, Width, Height) = (Rgba.Of(0x1A1438, 0.75f), 36, 236, 168);
        knob = Add(new Box(UiStyle.Amber, 28) { Size = new(108, 148), Position = new(Left, 10), Shadow = UiStyle.PillShadow, TakesTouches = false });
        Add(new Row { Anchor = Anchor.Fill, Padding = new(10, 0), Align = Align.Centre, Children = { (one = Text("×1")), (three = Text("×3")) } });
        // Matches the knob's place on the left, so the switch starts as off without a slide.
        three.Alpha = Faint;
        Add(new ButtonSoundComponent { Button = this });
    }

    public bool IsOn
    {
        set
        {
            (one.Alpha, three.Alpha) = (value ? Faint : 1, value ? 1 : Faint);
            knob.MoveXTo(value ? Right : Left, 0.2f).Ease(Ease.OutBack);
        }
    }

    static Label Text(string text) => new(text, UiStyle.Bright(50)) { Width = 108, Align = Align.Centre };
}
