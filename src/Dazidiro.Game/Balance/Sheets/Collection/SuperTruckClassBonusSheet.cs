namespace Dazidiro.Balance;

/// <summary>What super trucks of a class add to the truck they drive.</summary>
public sealed class SuperTruckClassBonusSheet : Sheet<SuperTruckClassBonusSheet.Row>
{
    public sealed class Row
    {
        [Key] public string Type = "";
        public double TruckLoadCap, TruckLoadCapUp, TruckDropSec, TruckDropSecUp, TruckSpeed, TruckSpeedUp, TruckDurability;
        public double TruckDurabilityUp;
    }
}
