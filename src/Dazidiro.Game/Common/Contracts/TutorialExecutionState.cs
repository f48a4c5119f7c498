/*
 * Tells how far a tutorial is, keeping completed and skipped ones apart.
 */
namespace Dazidiro.Common;

public enum TutorialExecutionState
{
    None = 0,
    Running = 1,
    Completed = 2,
    Skipped = 3,
}
