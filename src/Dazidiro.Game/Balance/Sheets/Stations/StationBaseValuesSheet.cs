namespace Dazidiro.Balance;

/// <summary>What each station is at level 1, before the multipliers of its junkyard. A list holds the growth per level in each level bracket.</summary>
public sealed class StationBaseValuesSheet : Sheet<StationBaseValuesSheet.Row>
{
    public sealed class Row
    {
        [Key] public string StationType = "";
        [Key] public int StationId;
        public double Max_Level, UnlockCost, UpgradeCost;
        public double[] CostLevelUp__Bracket = [];
        public double FrictionCost, FrictionCostUp, FrictionBenefitUp;
        public double JunkLoadSec; // junk a second
        public double[] JunkLoadUp_Bracket = [];
        public double JunkBaseValue, DistAddValue;
        public double DistBaseCap; // junk
        public double[] DistCapUp_Bracket = [];
        public double RecLoadSpeed;
        public double[] RecLoadUp_Bracket = [];
        public double RecBurnSpeed;
        public double[] RecBurnUp_Bracket = [];
        public double RecHunger; // junk for a batch
        public double[] RecHungerUp_Bracket = [];
        public double MaintenanceDuraBase; // damage repaired a second
        public double[] MaintenanceDuraUp_Bracket = [];
        public double TruckLoadCap;
        public double[] TruckLoadUp_Bracket = [];
        public double TruckDropSec; // junk unloaded a second
        public double[] TruckDropUp_Bracket = [];
        public double TruckSpeed; // units of road a second
        public double[] TruckSpeedUp_Bracket = [];
        public double TruckDura; // junk loaded until a truck is worn out
        public double[] TruckDuraUp_Bracket = [];
        public double TruckSpeedBoost;
        public double TruckSpeedBoostTime; // seconds
    }
}
