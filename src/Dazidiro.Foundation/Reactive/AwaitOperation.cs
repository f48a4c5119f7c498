namespace Dazidiro.Foundation;

/// <summary>What becomes of a value that arrives while an earlier one is still being handled.</summary>
public enum AwaitOperation
{
    /// <summary>It waits for its turn.</summary>
    Sequential = 0,

    /// <summary>It is lost. For presses.</summary>
    Drop = 1,

    /// <summary>It cancels the earlier one and is handled at once. For state of which only the newest counts.</summary>
    Switch = 2,

    /// <summary>It is handled at once, beside the others.</summary>
    Parallel = 3,

    /// <summary>Not supported.</summary>
    SequentialParallel = 4,

    /// <summary>Not supported.</summary>
    ThrottleFirstLast = 5,
}
