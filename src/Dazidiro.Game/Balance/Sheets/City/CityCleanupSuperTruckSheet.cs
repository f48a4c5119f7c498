namespace Dazidiro.Balance;

/// <summary>What all super trucks share on patrol. One row.</summary>
public sealed class CityCleanupSuperTruckSheet : Sheet<CityCleanupSuperTruckSheet.Row>
{
    public sealed class Row
    {
        public double BaseCapacity, BaseBossDistance;
    }
}
