namespace Dazidiro.Ui;

/// <summary>How a panel comes or goes.</summary>
public abstract class PanelTransitionComponent
{
    /// <summary>Calls back when it has ended. Played again while it plays, it only calls back somebody else.</summary>
    public abstract void PlayTransition(Action? callBack);

    /// <summary>Stops it where it is, without calling back.</summary>
    public virtual void SkipTransition() { }
}

public sealed class InstantPanelTransitionComponent : PanelTransitionComponent
{
    public override void PlayTransition(Action? callBack) => callBack?.Invoke();
}
