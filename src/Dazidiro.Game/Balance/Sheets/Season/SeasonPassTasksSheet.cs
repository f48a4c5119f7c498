/*
 * Holds daily tasks keyed by season and task together, so two seasons may use the same TaskId.
 */
namespace Dazidiro.Balance;

/// <summary>The daily tasks of a season.</summary>
public sealed class SeasonPassTasksSheet : Sheet<SeasonPassTasksSheet.Row>
{
    public sealed class Row
    {
        [Key] public int SeasonPassId, TaskId;
        public string TaskType = "";
        public double RequiredAmount;
        public string TaskComponent = "";
        public double Points;
    }
}
