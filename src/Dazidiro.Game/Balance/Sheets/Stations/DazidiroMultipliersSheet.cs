/*
 * Holds the factors that set one junkyard apart from another, in one row for each junkyard. A
 * factor of 1 leaves the base value as it is. The row is not sealed, as
 * DazidiroWorkersMultipliersSheet.Row inherits its columns.
 */
namespace Dazidiro.Balance;

/// <summary>Each column multiplies the base value of the same name at all stations of a junkyard.</summary>
public sealed class DazidiroMultipliersSheet : Sheet<DazidiroMultipliersSheet.Row>
{
    public class Row
    {
        [Key] public int Dazidiro;
        /// <summary>
        /// StationBaseValuesSheet spells this Max_Level, so the two don't pair by exact name.
        /// </summary>
        public double MaxLevel, UnlockCost, UpgradeCost;
        /// <summary>
        /// One underscore here, but two in the sheets of base values.
        /// </summary>
        public double[] CostLevelUp_Bracket = [];
        public double JunkLoadSec;
        public double[] JunkLoadUp_Bracket = [];
        public double JunkBaseValue, DistAddValue, DistBaseCap;
        public double[] DistCapUp_Bracket = [];
        public double RecLoadSpeed;
        public double[] RecLoadUp_Bracket = [];
        public double RecBurnSpeed;
        public double[] RecBurnUp_Bracket = [];
        public double RecHunger;
        public double[] RecHungerUp_Bracket = [];
        public double MaintenanceDuraBase;
        public double[] MaintenanceDuraUp_Bracket = [];
        public double TruckLoadCap;
        public double[] TruckLoadUp_Bracket = [];
        public double TruckDropSec;
        public double[] TruckDropUp_Bracket = [];
        public double TruckSpeed;
        public double[] TruckSpeedUp_Bracket = [];
        public double TruckDura;
        public double[] TruckDuraUp_Bracket = [];
        public double TruckSpeedBoost, TruckSpeedBoostTime;
    }
}
