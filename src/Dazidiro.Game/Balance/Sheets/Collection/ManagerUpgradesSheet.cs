namespace Dazidiro.Balance;

/// <summary>How managers of each rarity grow. Super trucks take their levels and promotions from here, too.</summary>
public sealed class ManagerUpgradesSheet : Sheet<ManagerUpgradesSheet.Row>
{
    public sealed class Row
    {
        [Key(isUnique: true)] public string ManagerRarity = "";
        public double SpecialValue, SpecialUp, SpecialPromote, ProfitBoost, ProfitBoostUp;
        public int SpecialCopies1, SpecialCopies2, SpecialCopies3, SpecialCopies4, SpecialCopies5;
        public double UpgradeCost, UpgradeCostUp;
        public int ManagerPromoLevel; // a promotion is due after every so many levels; 0 for never
        public int MaxLevel;
    }
}
