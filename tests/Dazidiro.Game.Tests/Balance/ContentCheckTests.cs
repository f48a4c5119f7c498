namespace Dazidiro.Balance.Tests;

public sealed class ContentCheckTests
{
    [Fact]
    public void The_shipped_balance_keeps_all_rules()
    {
        var output = new StringWriter();
        Assert.True(ContentCheck.Run(output), output.ToString());
    }
}
