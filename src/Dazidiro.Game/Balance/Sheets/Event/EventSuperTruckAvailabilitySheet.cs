namespace Dazidiro.Balance;

/// <summary>Which super trucks drive in an event junkyard.</summary>
public sealed class EventSuperTruckAvailabilitySheet : Sheet<EventSuperTruckAvailabilitySheet.Row>
{
    public sealed class Row
    {
        public int DazidiroId, Id;
    }
}
