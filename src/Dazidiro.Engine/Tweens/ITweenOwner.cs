namespace Dazidiro.Engine.Tweens;

/// <summary>Something that a tween must not outlive.</summary>
public interface ITweenOwner
{
    bool IsDestroyed { get; }

    /// <summary>There and switched on, with everything that it is a part of.</summary>
    bool IsLive { get; }
}

/// <summary>What happens to a tween whose owner is switched off. It is killed in any case when the owner is destroyed.</summary>
public enum LinkBehaviour
{
    KillOnDestroy,
    KillOnDisable,
    CompleteOnDisable,

    /// <summary>Stands still until the owner is back.</summary>
    PauseOnDisable,
}
