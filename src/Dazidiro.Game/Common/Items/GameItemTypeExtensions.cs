/*
 * Sorts item types into groups and translates them into the enums for currencies, particles, cards
 * and tiles. The methods keep no state and build on each other: CanFly joins the two currency
 * groups, and both IsCard and IsStored ask IsRandomCard. Most groups list their members, but
 * IsStored works by exclusion, so a new type counts as stored until it is named there. The
 * translations into other enums throw for a type that they cannot map.
 */
using static Dazidiro.Common.GameItemType;

namespace Dazidiro.Common;

public static class GameItemTypeExtensions
{
    /// <summary>
    /// A plain cast without a check: a number that no member has passes here, and only IsStored and
    /// ToDisplayType test for it.
    /// </summary>
    public static GameItemType ToGameItemType(this int gameItemType) => (GameItemType)gameItemType;

    public static string SubTypeToString(this GameItemType _, int subType) => subType.ToString();

    /// <summary>
    /// SkillPoint is not among them although ToCurrency maps it, so it does not fly either.
    /// </summary>
    public static bool IsCurrency(this GameItemType gameItemType) =>
        gameItemType is Cash or PremiumCurrency or ManagerCurrency or CityCleanupCurrency or SuperTruckCurrency or InvestmentCurrency or RngCurrency;

    /// <summary>The amount is minutes of production.</summary>
    public static bool IsInstantCurrency(this GameItemType gameItemType) => gameItemType is InstantCash or InstantSuperTruckCurrency;

    /// <summary>It has a counter, to which it flies when the player gets it.</summary>
    public static bool CanFly(this GameItemType gameItemType) => gameItemType.IsCurrency() || gameItemType.IsInstantCurrency();

    /// <summary>
    /// Random cards count as cards here, yet they are not stored and ToCollectableCardType throws
    /// for them.
    /// </summary>
    public static bool IsCard(this GameItemType gameItemType) => gameItemType is TruckCard or ManagerCard || gameItemType.IsRandomCard();
    public static bool IsRandomCard(this GameItemType gameItemType) => gameItemType is RandomTruckCard or RandomManagerCard;

    /// <summary>Whether the player keeps it. The others only start something when they come, or stand for something else.</summary>
    public static bool IsStored(this GameItemType gameItemType) =>
        Enum.IsDefined(gameItemType) && gameItemType is not (NoAds or NoAdsPermanent or Gacha or DialogTrigger or SeasonPassTicket)
            && !gameItemType.IsRandomCard();

    /// <summary>Every change of its amount must be reported.</summary>
    public static bool IsTracked(this GameItemType gameItemType) => gameItemType is PremiumCurrency;

    /// <summary>
    /// Instant currencies throw here, so CanFly is no sufficient test before this call.
    /// </summary>
    public static CurrencyType ToCurrency(this GameItemType gameItemType) => gameItemType switch
    {
        Cash => CurrencyType.Cash,
        PremiumCurrency => CurrencyType.Premium,
        SkillPoint => CurrencyType.SkillPoint,
        ManagerCurrency => CurrencyType.ManagerCurrency,
        SuperTruckCurrency => CurrencyType.SuperTruckCurrency,
        InvestmentCurrency => CurrencyType.InvestmentCurrency,
        CityCleanupCurrency => CurrencyType.CityCleanupCurrency,
        RngCurrency => CurrencyType.RngCurrency,
        _ => throw new ArgumentOutOfRangeException(nameof(gameItemType), gameItemType, null),
    };

    /// <summary>
    /// Covers exactly the types for which CanFly is true; an instant currency shares the particle
    /// of the currency it yields.
    /// </summary>
    public static ParticleType ToParticleType(this GameItemType gameItemType) => gameItemType switch
    {
        Cash or InstantCash => ParticleType.Cash,
        PremiumCurrency => ParticleType.PremiumCurrency,
        ManagerCurrency => ParticleType.ManagerCurrency,
        SuperTruckCurrency or InstantSuperTruckCurrency => ParticleType.SuperTruckCurrency,
        InvestmentCurrency => ParticleType.InvestmentCurrency,
        CityCleanupCurrency => ParticleType.CityCleanupCurrency,
        RngCurrency => ParticleType.RngCurrency,
        _ => throw new ArgumentOutOfRangeException(nameof(gameItemType), gameItemType, null),
    };

    /// <summary>Random cards have none: they are drawn before they are shown.</summary>
    public static CollectableCardType ToCollectableCardType(this GameItemType gameItemType) => gameItemType switch
    {
        TruckCard => CollectableCardType.SuperTruck,
        ManagerCard => CollectableCardType.Manager,
        _ => throw new ArgumentOutOfRangeException(nameof(gameItemType), gameItemType, null),
    };

    /// <summary>
    /// Each defined type gets Sprite; the check only stops numbers that came through a cast.
    /// </summary>
    public static DisplayType ToDisplayType(this GameItemType gameItemType) =>
        Enum.IsDefined(gameItemType) ? DisplayType.Sprite : throw new IncompleteEnumHandlerException<GameItemType>(gameItemType);
}
