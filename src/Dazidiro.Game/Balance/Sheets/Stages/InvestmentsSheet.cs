namespace Dazidiro.Balance;

/// <summary>What the people of a junkyard would like to build.</summary>
public sealed class InvestmentsSheet : Sheet<InvestmentsSheet.Row>
{
    public sealed class Row
    {
        [Key] public int Dazidiro, Investment;
        public int Cost;
        public double IncomeBoost;
        public int WorkersReward;
        public string InvestmentType = "", LocaKey = "";
        public string Enables = ""; // what can be seen from then on
        public string Disables = "";
    }
}
