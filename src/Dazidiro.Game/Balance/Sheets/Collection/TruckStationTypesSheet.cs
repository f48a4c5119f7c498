namespace Dazidiro.Balance;

/// <summary>What the trucks of an archetype do better, as a part of the whole.</summary>
public sealed class TruckStationTypesSheet : Sheet<TruckStationTypesSheet.Row>
{
    public sealed class Row
    {
        [Key] public string Element = "";
        public double LoadCapBonus;
        public double[] TruckLoadUp_Bracket = [];
        public double DropSecBonus;
        public double[] TruckDropUp_Bracket = [];
        public double SpeedBonus;
        public double[] TruckSpeedUp_Bracket = [];
        public double Durability;
        public double[] TruckDuraUp_Bracket = [];
    }
}
