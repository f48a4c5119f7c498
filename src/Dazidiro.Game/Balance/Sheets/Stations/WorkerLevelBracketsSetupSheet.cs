namespace Dazidiro.Balance;

/// <summary>Carried along for remote balances; workers follow the brackets of their station.</summary>
public sealed class WorkerLevelBracketsSetupSheet : Sheet<WorkerLevelBracketsSetupSheet.Row>
{
    public sealed class Row : StationLevelBracketsSetupSheet.Row;
}
