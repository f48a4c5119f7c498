/*
 * Shows one currency as an icon and a number. Amounts come from the controller through SetValue,
 * which writes them at once or starts a count; both ways end in UpdateValue, where the number is
 * rounded and written. The icon is registered as a target for flying particles until the view is
 * disposed of.
 */
using Dazidiro.Economy;
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Tweens;

namespace Dazidiro.Ui;

/// <summary>What the player has of a currency. It counts up to new amounts, and what he earns flies here.</summary>
public sealed class CurrencyHudView : UiNode
{
    const float PillWidth = 236, SecondsPerUnit = 0.1f, LongestCount = 1, ShortCount = 0.2f;

    readonly CounterPill pill;
    /// <summary>
    /// Used again for each step of a count, so it is cleared before each text.
    /// </summary>
    readonly TextBuffer valueTextBuffer = new(16);
    double currentCurrencyAmount;
    double? lastCurrencyAmount;
    Tween? countUpAnimation;

    public CurrencyHudView(CurrencyType currencyType, CurrencyHudController controller, IStageCurrencyProvider currencies,
        IFloatersParticleLocationRegistrar registrar)
        : this(currencyType, GameItemVisualsResolver.GetIconSprite(currencyType.ToGameItemType(), currencies.GetCurrencyVisualSubtype(currencyType)))
    {
        // Also while it is hidden: then its money flies to the counters beside it.
        registrar.RegisterLocation(LocationOf(currencyType), pill.Icon, priority: 0);
        Lifetime.OnDisposal(() => registrar.UnregisterLocation(LocationOf(currencyType), pill.Icon));
        // Comes last, as it can lead to SetValue at once, and that needs the pill.
        controller.RegisterView(this);
    }

    /// <summary>Without a game behind it.</summary>
    public CurrencyHudView(CurrencyType currencyType, string icon)
    {
        CurrencyType = currencyType;
        Name = $"{currencyType}Counter";
        pill = Add(new CounterPill(icon) { MinWidth = PillWidth });
    }

    public CurrencyType CurrencyType { get; }

    public bool IsVisible { get => Active; set => Active = value; }

    public void SetValue(double currencyAmount)
    {
        // The first amount, or one for a hidden counter, is written without counting. A running
        // count is killed before that, or its next step would overwrite the new number.
        if (lastCurrencyAmount is not { } last || !IsVisible)
        {
            countUpAnimation?.Kill();
            UpdateValue(currencyAmount);
            lastCurrencyAmount = currentCurrencyAmount;
            return;
        }
        // A gain of 3 takes 0.3 seconds, one of 10 or more the full second; anything that is no
        // gain takes 0.2.
        var seconds = currencyAmount > last ? MathF.Min((float)(currencyAmount - last) * SecondsPerUnit, LongestCount) : ShortCount;
        lastCurrencyAmount = currentCurrencyAmount;
        countUpAnimation?.Kill();
        // Starts from the number on show, so a count that was cut short goes on from where it
        // stood.
        countUpAnimation = Change.Run(currentCurrencyAmount, currencyAmount, seconds, UpdateValue).Unscaled().TieTo(this);
    }

    public void UpdateValue(double value)
    {
        // Rounds down: 99.7 shows as 99, so the counter does not promise more than there is.
        currentCurrencyAmount = Math.Floor(value);
        pill.Number.SetText(valueTextBuffer.Clear()
            .ExponentialSuffixed(currentCurrencyAmount, round: false, thresholdDigitsCount: 3, showDecimalZeroes: 0).Buffer);
    }

    /// <summary>
    /// A type without a place of its own, such as InvestmentCurrency, gets Center.
    /// </summary>
    static FloatersParticleLocation LocationOf(CurrencyType type) => type switch
    {
        CurrencyType.Cash => FloatersParticleLocation.HudCash,
        CurrencyType.Premium => FloatersParticleLocation.HudPremium,
        CurrencyType.ManagerCurrency => FloatersParticleLocation.HudManagerCurrency,
        CurrencyType.SuperTruckCurrency => FloatersParticleLocation.HudSuperTruckCurrency,
        CurrencyType.CityCleanupCurrency => FloatersParticleLocation.CityCleanupCurrency,
        CurrencyType.RngCurrency => FloatersParticleLocation.RngCurrency,
        _ => FloatersParticleLocation.Center,
    };
}
