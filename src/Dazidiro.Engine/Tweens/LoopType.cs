namespace Dazidiro.Engine.Tweens;

public enum LoopType
{
    /// <summary>From the start again.</summary>
    Restart,

    /// <summary>There and back.</summary>
    Yoyo,

    /// <summary>On from where the last round ended. A sequence starts again instead.</summary>
    Incremental,
}
