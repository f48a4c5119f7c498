/*
 * Puts amounts, stats and dedications into words for labels. Numbers shortens the figures, GetTerm
 * supplies the words and formats, and InLineSprite the icons, which are part of the string. The
 * results are plain strings in the language of the moment, so a label that should follow a change
 * of language needs a function that calls these methods again, as SetText takes it.
 */
using Dazidiro.Stats;

namespace Dazidiro.Common;

// Amounts and stats, with their icons and units.
public static partial class LocalizationService
{
    public static string CurrencyAmount(double amount) => Numbers.Minified(amount);

    /// <summary>What comes in a second, or in an hour if it is less than one.</summary>
    public static string AmountInTime(double perSecond) =>
        perSecond is > 0 and < 1
            ? $"{CurrencyAmount(perSecond * TimeUtils.HoursToSeconds(1))}/{SuffixHours()}"
            : $"{CurrencyAmount(perSecond)}/{SuffixSeconds()}";

    /// <summary>
    /// Only the amount is coloured, not the icon; without a colour the amount stays as it is.
    /// </summary>
    public static string CurrencyAmountWithIcon(double amount, CurrencyType currencyType, Rgba? color = null) =>
        CurrencyInLineSprite(currencyType) + (color is { } given ? CurrencyAmount(amount).Colorize(given) : CurrencyAmount(amount));

    public static string NotEnoughCurrency(CurrencyType type) => GetTerm("Feedback.NotEnoughCurrency", GetCurrencyName(type));
    public static string Level(int level) => GetTerm("Label.LVL", level);
    public static string Max() => GetTerm("Label.Max");
    public static string XValueBanner(double value) => GetTerm("Format.TimesValue", Numbers.Minified(value));
    public static string XValueMinified(double value) => AmountTimesX(Numbers.Minified(value));
    public static string AmountTimesX(object times) => GetTerm("Format.AmountTimesX", times);
    /// <summary>
    /// The number itself goes to the term here, whereas XValueMinified shortens it to a text first.
    /// </summary>
    public static string GetAmountTimesX(double amount) => GetTerm("Label.Get_Wildcard", AmountTimesX(amount));
    /// <summary>
    /// Takes whole percents, unlike Percentage: 30 here is 0.3 there.
    /// </summary>
    public static string DiscountPercentage(int percentage) => $"-{percentage}{InLineSprite.Percentage}";

    /// <param name="percentage">A part of one.</param>
    public static string Percentage(double percentage) => percentage.ToString("P0", Culture);

    public static string XOutOfY(int x, int y) => $"{x}/{y}";
    public static string UnlockDazidiro(string dazidiroName) => GetTerm("Feedback.Description.UnlockDazidiro", dazidiroName);
    public static string Dots() => "...";

    /// <summary>
    /// A rate such as SpeedBoost ends in a slash and the suffix for seconds, and has a plus in
    /// front only if isAdded is true.
    /// </summary>
    public static string StatAmount(double amount, UpgradeableStatType statType, bool isAdded)
    {
        var unit = statType switch
        {
            UpgradeableStatType.SpeedBoost or UpgradeableStatType.PickUpTransferRate or UpgradeableStatType.RecycleTransferRate or
                UpgradeableStatType.RecycleBurnRate or UpgradeableStatType.DurabilityPerSecond or UpgradeableStatType.TruckTransferRate =>
                    "/" + SuffixSeconds(),
            UpgradeableStatType.MultiplierValue => "x",
            _ => "",
        };
        // AddedValue has its plus whatever isAdded says, and MultiplierValue never has one, as its
        // x already tells how it applies.
        var sign = statType == UpgradeableStatType.AddedValue || isAdded && statType != UpgradeableStatType.MultiplierValue ? "+" : "";
        return sign + Numbers.MinifiedStat(amount) + unit;
    }

    /// <summary>
    /// Passes false for isAdded, so only AddedValue shows a plus here.
    /// </summary>
    public static string StatAmountWithIcon(double amount, UpgradeableStatType statType, string colorHex) =>
        $"{InLineSprite.ToInLineSprite(statType, colorHex)} {StatAmount(amount, statType, false)}";

    /// <summary>
    /// The x stands before the number for every type of stat; the type only selects the icon. The
    /// amount is taken as the whole factor, without the 1 that SuperTruckStatAmount adds.
    /// </summary>
    public static string StatMultiplierWithIcon(double amount, UpgradeableStatType statType, string colorHex) =>
        $"{InLineSprite.ToInLineSprite(statType, colorHex)} x{Numbers.MinifiedStat(amount)}";

    /// <summary>A bonus as the factor that it is: 0.5 gives ×1.5.</summary>
    public static string SuperTruckStatAmount(double amount) => AmountTimesX(Numbers.MinifiedStat(amount + 1));

    /// <summary>
    /// Expects the bonus, not the factor: for a factor of 1.5 pass 0.5.
    /// </summary>
    public static string SuperTruckStatAmountWithIcon(double amount, UpgradeableStatType statType, string colorHex) =>
        InLineSprite.ToInLineSprite(statType, colorHex) + SuperTruckStatAmount(amount);

    /// <returns>Empty for a manager without a station.</returns>
    public static string ManagerDedication(StationType managedStationType, int? stationId) => stationId is { } id
        ? GetTerm("Feedback.ManagerDedication", InLineSprite.ToInLineSprite(managedStationType),
            GetStationName(managedStationType, id).Colorize(InlineTextColor.Highlight))
        : "";

    /// <summary>What a classic is good at.</summary>
    public static string SuperTruckDedication(TruckArchetype archetype, StatName boostedStat) =>
        $"{InLineSprite.ToInlineSprite(archetype)} {GetTerm("Feedback.SuperTruckDedication", GetStatName(boostedStat).Colorize(InlineTextColor.Highlight))}";
}
