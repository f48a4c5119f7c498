/*
 * Assembles a switch from a track and a round handle, and leaves sliding and recolouring to a
 * ToggleAnimationComponentView that listens to this toggle.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

/// <summary>On or off, as in the settings.</summary>
public sealed class SlidingSwitch : ReactiveToggle
{
    const float SwitchWidth = 150, SwitchHeight = 88, HandleSide = 68, Inset = 10;

    public SlidingSwitch(bool isOn = false)
    {
        IsOn = isOn;
        Gradient = Rgba.Clear;
        Size = new(SwitchWidth, SwitchHeight);
        var track = Add(new Box(UiStyle.Track, SwitchHeight / 2) { Anchor = Anchor.Fill, TakesTouches = false });
        var handle = Add(new Box(UiStyle.Row, HandleSide / 2) { Anchor = Anchor.Left, Size = new(HandleSide), Shadow = UiStyle.PillShadow,
            TakesTouches = false });
        // When on, the handle starts at 150 - 68 - 10 = 72, which leaves the same 10 free on the
        // right as on the left when off.
        Add(new ToggleAnimationComponentView
        {
            Toggle = this,
            AnimationTarget = handle,
            OffPosition = new(Inset, 0),
            OnPosition = new(SwitchWidth - HandleSide - Inset, 0),
            SliderImage = track,
            OnImageColor = UiStyle.Green,
            OffImageColor = UiStyle.Track,
        });
    }
}
