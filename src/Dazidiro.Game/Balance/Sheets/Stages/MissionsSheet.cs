namespace Dazidiro.Balance;

/// <summary>The missions of the junkyards, in the order in which they come.</summary>
public sealed class MissionsSheet : Sheet<MissionsSheet.Row>
{
    public class Row
    {
        [Key] public int DazidiroId, Id;
        public string MissionType = "";
        public double RequiredAmount;
        public string RequiredComponent = "", RequiredSubtype = "";
        public int RewardGameItemId;
        public double RewardAmount;
    }
}
