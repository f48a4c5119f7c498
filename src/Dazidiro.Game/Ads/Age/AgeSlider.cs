using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Ads;

/// <summary>From 0 to 99 years.</summary>
public sealed class AgeSlider : Slider
{
    const int MostYears = 99;

    bool wasTouched;

    public AgeSlider()
    {
        (Height, Radius, Gradient) = (64, 32, UiStyle.Track);
        Bar = new Box(UiStyle.Blue, 32) { TakesTouches = false };
        Handle = new Box(UiStyle.Row, 48) { Size = new(96), Shadow = UiStyle.CardShadow };
    }

    /// <summary>When the player lets go of it for the first time.</summary>
    public event Action? Touched;

    public int Age => (int)(Value * MostYears);

    protected override void OnLetGo()
    {
        if (!wasTouched) Touched?.Invoke();
        wasTouched = true;
    }
}
