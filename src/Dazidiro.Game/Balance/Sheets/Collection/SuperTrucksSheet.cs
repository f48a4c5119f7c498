namespace Dazidiro.Balance;

/// <summary>The super trucks at level 1 and their growth per level.</summary>
public sealed class SuperTrucksSheet : Sheet<SuperTrucksSheet.Row>
{
    public sealed class Row
    {
        [Key(isUnique: true)] public int ID;
        public string Name = "", Rarity = "", Element = "";
        public double LoadCap; // times the load of its garage
        public double LoadCapUp;
        public double DropSec; // seconds to unload a full load
        public double DropSecUp, Speed, SpeedUp;
        public double Durability; // full loads until it is worn out
        public double DuraUp, TrashValue;
        public string BonusEffectId = ""; // type of its class bonus
    }
}
