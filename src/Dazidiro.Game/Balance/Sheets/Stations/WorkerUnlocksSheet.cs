namespace Dazidiro.Balance;

/// <summary>The places for workers at a station, and the levels of station and manager that open each; -1 for never.</summary>
public sealed class WorkerUnlocksSheet : Sheet<WorkerUnlocksSheet.Row>
{
    public sealed class Row
    {
        public int DazidiroId;
        public string StationType = "";
        public int StationId;
        public int[] StationRequirement = [], ManagerRequirement = [];
    }
}
