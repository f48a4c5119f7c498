/*
 * Adds three friction columns, which come after the inherited ones in the order of Columns.
 */
namespace Dazidiro.Balance;

/// <summary>The multipliers for workers.</summary>
public sealed class DazidiroWorkersMultipliersSheet : Sheet<DazidiroWorkersMultipliersSheet.Row>
{
    public sealed class Row : DazidiroMultipliersSheet.Row
    {
        public double FrictionCost, FrictionCostUp, FrictionBenefitUp;
    }
}
