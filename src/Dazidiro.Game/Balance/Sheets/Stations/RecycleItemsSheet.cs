namespace Dazidiro.Balance;

/// <summary>What junk becomes. The first item of a type is what a station makes.</summary>
public sealed class RecycleItemsSheet : Sheet<RecycleItemsSheet.Row>
{
    public sealed class Row
    {
        public string RecName = "", RecType = "";
        public double RecHungerMulti, RecValueMulti;
    }
}
