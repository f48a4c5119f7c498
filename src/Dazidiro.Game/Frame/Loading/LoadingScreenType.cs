namespace Dazidiro.Frame;

public enum LoadingScreenType
{
    None = 0,

    /// <summary>The first thing a player sees, with a progress bar.</summary>
    Launch = 1,

    /// <summary>The mascot peeks in while one level gives way to another.</summary>
    WexelPeek = 2,
}
