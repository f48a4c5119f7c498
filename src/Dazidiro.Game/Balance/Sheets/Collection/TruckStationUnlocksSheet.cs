namespace Dazidiro.Balance;

/// <summary>Which trucks a garage sends out, and from which level on.</summary>
public sealed class TruckStationUnlocksSheet : Sheet<TruckStationUnlocksSheet.Row>
{
    public sealed class Row
    {
        [Key] public int DazidiroId, StationId;
        public string StationType = ""; // an archetype, not a kind of station
        public int[] TruckUnlock = [];
    }
}
