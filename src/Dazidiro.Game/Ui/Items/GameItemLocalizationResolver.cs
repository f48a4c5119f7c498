/*
 * Puts the names and amounts of items into words for the player. The two reward methods unpack an
 * IRewardItem for GetName and GetAmountText, and GetNameWithAmount joins the results of those two.
 * Truck and manager cards get their names from LocalizationService, other named kinds from the
 * settings resolver; amounts of instant items are formatted by the models that estimate them.
 */
using Dazidiro.Economy;
using static Dazidiro.Common.GameItemType;

namespace Dazidiro.Ui;

/// <summary>The words on tiles, cards and in messages for anything that one can get.</summary>
public interface IGameItemLocalizationResolver
{
    string GetName(GameItemType gameItemType, int subType);

    /// <summary>Empty for what has no amount.</summary>
    string GetAmountText(GameItemType gameItemType, int subType, double amount);
    string GetNameWithAmount(GameItemType gameItemType, int subType, double amount);
    string GetRewardName(IRewardItem rewardItem);
    string GetRewardAmountText(IRewardItem rewardItem);
}

public sealed class GameItemLocalizationResolver(IGameItemSettingsResolver gameItemSettingsResolver, IInstantCurrencyEstimationProviderCollection instantCash,
    IInstantBoltModel instantBolts)
    : IGameItemLocalizationResolver
{
    /// <summary>
    /// The subtype counts only for some kinds. The currencies listed here read it as a stage and
    /// have a name of their own on event stages; on other stages they fall through to the name of
    /// the kind.
    /// </summary>
    public string GetName(GameItemType gameItemType, int subType) => gameItemType switch
    {
        DialogTrigger => "",
        TruckCard => LocalizationService.GetSuperTruckName(subType),
        ManagerCard => LocalizationService.GetManagerName(subType),
        Gacha => gameItemSettingsResolver.GetItemSettings(gameItemType, subType).GameItemName.Localized(),
        Cash or ManagerCurrency or SuperTruckCurrency or InvestmentCurrency when ((StageId)subType).IsEventDazidiro() =>
            gameItemSettingsResolver.GetItemSettings(gameItemType, subType).GameItemName.Localized(),
        _ => gameItemSettingsResolver.GetItemSettings(gameItemType).GameItemName.Localized(),
    };

    public string GetAmountText(GameItemType gameItemType, int subType, double amount) => gameItemType switch
    {
        MissionSlot or DialogTrigger => "",
        InstantCash => instantCash[subType].FormatInstantCashEstimation(amount),
        InstantSuperTruckCurrency => instantBolts.FormatMinutes(amount),
        _ when IsCounted(gameItemType) => LocalizationService.CurrencyAmount(amount),
        _ => LocalizationService.AmountTimesX(amount),
    };

    /// <summary>
    /// Counted kinds give the number alone, and mission slots and dialog triggers an empty text, so
    /// that no name follows a missing amount. A truck card gives its amount, a space and its name.
    /// </summary>
    public string GetNameWithAmount(GameItemType gameItemType, int subType, double amount)
    {
        var amountText = GetAmountText(gameItemType, subType, amount);
        return IsCounted(gameItemType) || gameItemType is MissionSlot or DialogTrigger ? amountText : $"{amountText} {GetName(gameItemType, subType)}";
    }

    public string GetRewardName(IRewardItem rewardItem) => GetName(rewardItem.GameItemType, rewardItem.SubType);

    public string GetRewardAmountText(IRewardItem rewardItem) => GetAmountText(rewardItem.GameItemType, rewardItem.SubType, rewardItem.Amount);

    /// <summary>The number alone says it, beside its icon.</summary>
    static bool IsCounted(GameItemType type) =>
        type is Cash or PremiumCurrency
            or ManagerCurrency or CityCleanupCurrency or SuperTruckCurrency or InvestmentCurrency;
}
