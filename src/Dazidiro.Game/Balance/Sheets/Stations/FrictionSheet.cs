namespace Dazidiro.Balance;

/// <summary>Carried along for remote balances; nothing reads it.</summary>
public sealed class FrictionSheet : Sheet<FrictionSheet.Row>
{
    public sealed class Row
    {
        public int SectionId;
        public string FrictionStat = "";
    }
}
