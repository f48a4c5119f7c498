namespace Dazidiro.Balance;

/// <summary>What a rarity means for the price and the class bonus of super trucks.</summary>
public sealed class SuperTruckRaritySheet : Sheet<SuperTruckRaritySheet.Row>
{
    public sealed class Row
    {
        [Key] public string Rarity = "";
        public double UpgradeCost, UpgradeCostUp, BonusPower, BonusUpPower;
    }
}
