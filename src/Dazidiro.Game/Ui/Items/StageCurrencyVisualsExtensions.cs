using Dazidiro.Economy;

namespace Dazidiro.Ui;

public static class StageCurrencyVisualsExtensions
{
    /// <summary>Key of the currency's picture in the look that it has here.</summary>
    public static string GetPicture(this IStageCurrencyProvider currencies, CurrencyType type) =>
        GameItemVisualsResolver.GetIconSprite(type.ToGameItemType(), currencies.GetCurrencyVisualSubtype(type));
}
