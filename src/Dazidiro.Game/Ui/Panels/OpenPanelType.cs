namespace Dazidiro.Ui;

/// <summary>What happens to the panels that are open when another one opens.</summary>
public enum OpenPanelType
{
    /// <summary>The topmost one closes.</summary>
    CloseTop = 0,
    CloseAll = 1,

    /// <summary>All stay open below it.</summary>
    OnTop = 2,

    /// <summary>All close. It is the ground of its place: the others come over it, and it never counts as in their way.</summary>
    Ground = 3,
}
