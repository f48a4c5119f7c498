namespace Dazidiro.Engine.Interface;

/// <summary>What lies over what, from the world up to the debug tools.</summary>
public enum UiLayer
{
    /// <summary>Behind everything; touching it counts as touching nothing.</summary>
    Backdrop,

    /// <summary>Signs that are pinned to places in the world.</summary>
    World,
    Hud,
    Panels,

    /// <summary>Flying particles, floaters and the banner.</summary>
    Effects,
    Tutorial,

    /// <summary>Keeps touches from all below it.</summary>
    InputBlocker,
    Loading,

    /// <summary>What comes from outside the game and lies over all of it: questions before the start, commercials.</summary>
    Overlay,
    Debug,
}
