using System.Numerics;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Cheats;

static class WorldTouch
{
    const int World = 1 << (int)UiLayer.Backdrop | 1 << (int)UiLayer.World; // buildings are touched through their signs

    /// <summary>Where a finger has just come down in the window, unless a button, a panel or the console lies there.</summary>
    public static Vector2? FindWorldTouch(this IInputModel pointer, UserInput input) =>
        input.Touches is [{ Phase: TouchPhase.Began } touch] && !pointer.IsPointerOverLayerMask(~World) ? touch.Position : null;
}
