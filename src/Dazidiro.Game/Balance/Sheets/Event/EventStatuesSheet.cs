namespace Dazidiro.Balance;

/// <summary>How much the statue of an event junkyard multiplies income, for good.</summary>
public sealed class EventStatuesSheet : Sheet<EventStatuesSheet.Row>
{
    public sealed class Row
    {
        [Key] public int DazidiroId;
        public double BoostFactor;
    }
}
