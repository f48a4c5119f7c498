namespace Dazidiro.Balance;

/// <summary>The missions of an event junkyard that come again and again.</summary>
public sealed class EventRepeatingMissionsSheet : Sheet<EventRepeatingMissionsSheet.Row>
{
    public sealed class Row : MissionsSheet.Row;
}
