/*
 * Maps a game item type and its sub type to the key of the picture that shows it, through one
 * switch. What the sub type means depends on the arm: for money it is cast to a stage id, for
 * truck cards, manager cards and boxes it goes into the picture key, and the other arms ignore it.
 * An item type without an arm throws, so a new one needs an arm before its picture is asked for.
 */
using static Dazidiro.Common.GameItemType;

namespace Dazidiro.Ui;

/// <summary>
/// Cash with an event stage as sub type gets the event picture, while PremiumCurrency with the same
/// sub type keeps its usual one.
/// </summary>
public static class GameItemVisualsResolver
{
    /// <summary>Key of the picture that stands for an item everywhere.</summary>
    public static string GetIconSprite(GameItemType gameItemType, int subType) => gameItemType switch
    {
        Cash => Currency(CurrencyType.Cash, subType),
        PremiumCurrency => Currency(CurrencyType.Premium, subType),
        ManagerCurrency => Currency(CurrencyType.ManagerCurrency, subType),
        SuperTruckCurrency => Currency(CurrencyType.SuperTruckCurrency, subType),
        InvestmentCurrency => Currency(CurrencyType.InvestmentCurrency, subType),
        CityCleanupCurrency => Currency(CurrencyType.CityCleanupCurrency, subType),
        RngCurrency => Currency(CurrencyType.RngCurrency, subType),
        SkillPoint => PictureKeys.Star,
        InstantCash => PictureKeys.EarlyPay,
        InstantSuperTruckCurrency => PictureKeys.BoltDelivery,
        TruckCard => PictureKeys.Classic(subType),
        ManagerCard => PictureKeys.Manager(subType),
        RandomTruckCard or RandomManagerCard => PictureKeys.AnyCard,
        Gacha => PictureKeys.Box(subType),
        NoAds => PictureKeys.QuietDays,
        NoAdsPermanent => PictureKeys.QuietForGood,
        MissionSlot => PictureKeys.JobHook,
        DialogTrigger => PictureKeys.Letter,
        Worker => PictureKeys.Worker,
        PermanentBoost => PictureKeys.Radio,
        EventStatue => PictureKeys.GoldenHorse,
        SeasonPassTicket => PictureKeys.SeasonTicket,
        _ => throw new IncompleteEnumHandlerException<GameItemType>(gameItemType),
    };

    /// <summary>Event junkyards pay in their own money.</summary>
    static string Currency(CurrencyType type, int subType) =>
        PictureKeys.Currency(type, atEvent: ((StageId)subType)
            .IsEventDazidiro() && type is not (CurrencyType.Premium or CurrencyType.CityCleanupCurrency or CurrencyType.RngCurrency));
}
