namespace Dazidiro.Balance;

/// <summary>How fast each type of junk burns, as a factor.</summary>
public sealed class RecycleTypesSheet : Sheet<RecycleTypesSheet.Row>
{
    public sealed class Row
    {
        [Key(isUnique: true)] public string RecType = "";
        public double RecWeight;
    }
}
