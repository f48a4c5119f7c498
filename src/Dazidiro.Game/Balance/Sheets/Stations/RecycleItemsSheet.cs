namespace Dazidiro.Balance;

/// <summary>What junk becomes. The first item of a type is what a station makes.</summary>
public sealed class RecycleItemsSheet : Sheet<RecycleItemsSheet.Row>
{
    public sealed class Row
    {
        [Key(isUnique: true)] public string RecName = "";
        public string RecType = "";
        public double RecHungerMulti, RecValueMulti;
    }
}
