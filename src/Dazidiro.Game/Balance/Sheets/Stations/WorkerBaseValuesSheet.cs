/*
 * Holds the starting values and growth of a worker, keyed by kind of station and station id
 * together. Lists hold growth by level bracket and start empty, not null.
 */
namespace Dazidiro.Balance;

/// <summary>What one worker does at level 1.</summary>
public sealed class WorkerBaseValuesSheet : Sheet<WorkerBaseValuesSheet.Row>
{
    public sealed class Row
    {
        /// <summary>
        /// Called StationType in StationBaseValuesSheet; the field's name is the column's name, so
        /// the two can't be swapped.
        /// </summary>
        [Key] public string WorkerStationType = "";
        [Key] public int StationId;
        public double Max_Level, UpgradeCost;
        public double[] CostLevelUp__Bracket = [];
        public double JunkLoadSec;
        public double[] JunkLoadUp_Bracket = [];
        public double DistBaseCap;
        public double[] DistCapUp_Bracket = [];
        public double RecLoadSpeed;
        public double[] RecLoadUp_Bracket = [];
        public double RecBurnSpeed;
        public double[] RecBurnUp_Bracket = [];
        public double RecHunger;
        public double[] RecHungerUp_Bracket = [];
        public double MaintenanceDuraBase;
        public double[] MaintenanceDuraUp_Bracket = [];
    }
}
