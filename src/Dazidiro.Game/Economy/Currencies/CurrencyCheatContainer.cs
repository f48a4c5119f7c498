/*
 * Debug page that shows and sets the balance of a chosen currency in the current stage, and logs
 * the currencies of all stages.
 */
using System.ComponentModel;
using System.ComponentModel.DataAnnotations;
using Dazidiro.Balance;
using Dazidiro.Inventory;

namespace Dazidiro.Economy;

[Category("Currency")]
public sealed class CurrencyCheatContainer(
    IStageCurrencyProvider currencies, IGameItemCollectionModel gameItems, IGameItemData catalogue, ILogger logger) : ICheatContainer
{
    [Sort(0)] public CurrencyType CurrencyType { get; set; }
    [Sort(1), Range(0, double.MaxValue)] public double Amount { get; set; }
    /// <summary>
    /// Asks the provider on each read, so it follows both the chosen type and a switch of stage.
    /// </summary>
    [Sort(3)] public string CurrentCash => Numbers.Minified(currencies[CurrencyType].Amount.Value);

    /// <summary>
    /// Overwrites the balance: 500 leaves 500, whatever was there before.
    /// </summary>
    [Sort(2)] public void SetCurrencyAmount() => currencies[CurrencyType].SetAmount(Amount);

    /// <summary>In all junkyards, also those that the player has left.</summary>
    [Sort(4)]
    public void LogAll() => logger.Log(LogLevel.Information, gameItems.OfTypes(Enum.GetValues<GameItemType>().Where(catalogue.IsCurrency))
        .ToMultiLineString(currency => $"{currency.GameItemType} of {(StageId)currency.SubType}: {Numbers.Minified(currency.Amount.Value)}"));
}
