namespace Dazidiro.Balance;

/// <summary>Who manages which station.</summary>
public sealed class ManagersSheet : Sheet<ManagersSheet.Row>
{
    public sealed class Row
    {
        [Key(isUnique: true)] public int ManagerId;
        public string ManagerRarity = "", ManagerType = "";
        public int ManagerSubtype; // id of the station
    }
}
