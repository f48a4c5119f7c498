using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>Three times the tickets, three times the prize.</summary>
public sealed class TripleSwitch : ReactiveButton
{
    readonly Box knob;
    readonly Label one, three;

    public TripleSwitch(bool isOn = false)
    {
        (Gradient, Radius, Width, Height) = (Rgba.Of(0x1A1438, 0.75f), 36, 236, 168);
        knob = Add(new Box(UiStyle.Amber, 28) { Size = new(108, 148), Position = new(isOn ? 118 : 10, 10), Shadow = UiStyle.PillShadow,
            TakesTouches = false });
        Add(new Row { Anchor = Anchor.Fill, Padding = new(10, 0), Align = Align.Centre, Children = { (one = Text("×1")), (three = Text("×3")) } });
        IsOn = isOn;
    }

    public bool IsOn
    {
        set
        {
            (one.Alpha, three.Alpha) = (value ? 0.6f : 1, value ? 1 : 0.6f);
            if (Tree is not null) knob.MoveXTo(value ? 118 : 10, 0.2f).Ease(Ease.OutBack);
        }
    }

    static Label Text(string text) => new(text, UiStyle.Bright(50)) { Width = 108, Align = Align.Centre };
}
