namespace Dazidiro.Balance;

/// <summary>Who works in an event junkyard.</summary>
public sealed class EventManagerAvailabilitySheet : Sheet<EventManagerAvailabilitySheet.Row>
{
    public sealed class Row
    {
        public int DazidiroId, ManagerId;
    }
}
