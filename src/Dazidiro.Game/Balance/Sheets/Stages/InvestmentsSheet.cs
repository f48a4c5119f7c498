namespace Dazidiro.Balance;

/// <summary>What the people of a junkyard would like to build.</summary>
public sealed class InvestmentsSheet : Sheet<InvestmentsSheet.Row>
{
    public sealed class Row
    {
        public int Dazidiro, Investment, Cost;
        public double IncomeBoost;
        public int WorkersReward;
        public string InvestmentType = "", LocaKey = "";
        public string Enables = ""; // what can be seen from then on
        public string Disables = "";
    }
}
