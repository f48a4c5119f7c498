namespace Dazidiro.Ui;

/// <summary>How the map shows a junkyard.</summary>
public enum StageState
{
    /// <summary>Nobody knows it yet.</summary>
    Undefined = -1,
    Completed = 0,
    Active = 1,
    Locked = 2,
}
