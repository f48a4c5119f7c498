using System.ComponentModel;
using System.ComponentModel.DataAnnotations;

namespace Dazidiro.Economy;

[Category("Currency")]
public sealed class CurrencyCheatContainer(IStageCurrencyProvider currencies) : ICheatContainer
{
    [Sort(0)] public CurrencyType CurrencyType { get; set; }
    [Sort(1), Range(0, double.MaxValue)] public double Amount { get; set; }
    [Sort(3)] public string CurrentCash => Numbers.Minified(currencies[CurrencyType].Amount.Value);

    [Sort(2)] public void SetCurrencyAmount() => currencies[CurrencyType].SetAmount(Amount);
}
