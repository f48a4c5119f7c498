namespace Dazidiro.Balance;

/// <summary>The places for workers at a station, and the levels of station and manager that open each; -1 for never.</summary>
public sealed class WorkerUnlocksSheet : Sheet<WorkerUnlocksSheet.Row>
{
    public sealed class Row
    {
        [Key] public int DazidiroId;
        [Key] public string StationType = "";
        [Key] public int StationId;
        public int[] StationRequirement = [], ManagerRequirement = [];
    }
}
