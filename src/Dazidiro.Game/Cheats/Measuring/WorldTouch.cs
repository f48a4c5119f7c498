using System.Numerics;
using System.Reactive.Linq;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

static class WorldTouch
{
    const int World = 1 << (int)UiLayer.Backdrop | 1 << (int)UiLayer.World; // buildings are touched through their signs

    /// <summary>Places in the window that were tapped, unless a button, a panel or the console lies there. Whoever moves the view taps nothing.</summary>
    public static IObservable<Vector2> OnWorldTapped(this IInputModel pointer, UserInput input) =>
        pointer.OnClick.Where(_ => !pointer.IsPointerOverLayerMask(~World)).Select(_ => input.Touches[0].Position);
}
