namespace Dazidiro.Balance;

/// <summary>Carried along for remote balances; nothing reads it.</summary>
public sealed class FrictionSheet : Sheet<FrictionSheet.Row>
{
    public sealed class Row
    {
        [Key] public int SectionId;
        public string FrictionStat = "";
    }
}
