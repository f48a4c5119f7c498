/*
 * Holds the amount of one item and keeps it within the limits of its kind. Every change made
 * through the model ends in SetAmount, which cuts the value to the limits; the Try methods check
 * first and refuse instead. The subclasses differ in the property they hand to the base:
 * GameItemModel gives the one tied to the savegame record, TransientGameItemModel a new one that
 * starts at 0. Switching an item off touches only the Effective values.
 */
using System.Reactive.Linq;

namespace Dazidiro.Inventory;

/// <summary>The rules that all amounts share, wherever they are kept.</summary>
public abstract class AbstractGameItemModel : IGameItemModel, IDebugGameItemModel
{
    readonly IReactiveProperty<double> amount;
    readonly IGameItemAmountConstraintResolver amountConstraintResolver;
    readonly ReactiveProperty<bool> isEnabled;

    protected AbstractGameItemModel(
        ILogger logger, GameItemType gameItemType, int subType, IReactiveProperty<double> amount, IGameItemAmountConstraintResolver amountConstraintResolver,
        IDisposer disposer)
    {
        Logger = logger;
        GameItemType = gameItemType;
        SubType = subType;
        this.amount = amount;
        this.amountConstraintResolver = amountConstraintResolver;
        isEnabled = new ReactiveProperty<bool>(true).AddTo(disposer);
        // These three follow the amount and the switch by themselves. With an amount of 5 and the
        // item switched off, HasAny stays true, while EffectiveHasAny is false and EffectiveAmount
        // 0.
        HasAny = amount.Select(value => value > 0).ToReactiveProperty().AddTo(disposer);
        EffectiveHasAny = isEnabled.CombineUsingAnd(HasAny).ToReactiveProperty().AddTo(disposer);
        EffectiveAmount = isEnabled.CombineLatest(amount, (enabled, value) => enabled ? value : 0).ToReactiveProperty().AddTo(disposer);
    }

    public GameItemType GameItemType { get; }
    public int SubType { get; }
    public double MinAmount => amountConstraintResolver.GetMinAmount(GameItemType, SubType);
    public double MaxAmount => amountConstraintResolver.GetMaxAmount(GameItemType, SubType);
    public bool HasMaxAmount => amount.Value >= MaxAmount;
    public IReadOnlyReactiveProperty<bool> IsEnabled => isEnabled;
    public IReadOnlyReactiveProperty<double> Amount => amount;
    public IReadOnlyReactiveProperty<bool> HasAny { get; }
    public IReadOnlyReactiveProperty<bool> EffectiveHasAny { get; }

    /// <summary>0 while the item is switched off.</summary>
    public IReadOnlyReactiveProperty<double> EffectiveAmount { get; }

    protected ILogger Logger { get; }

    public void AddAmount(double amount) => SetAmount(this.amount.Value + amount);
    /// <summary>
    /// Taking 5 from 3 leaves the minimum, 0, and the caller is not told. Whoever must know that
    /// the price was paid in full uses TryDeductAmount.
    /// </summary>
    public void DeductAmount(double amount) => SetAmount(this.amount.Value - amount);
    /// <summary>
    /// With 2 of at most 3 mission slots, adding 2 would give 4: the answer is false and 2 remain,
    /// where AddAmount would fill up to 3.
    /// </summary>
    public bool TryAddAmount(double amount) => TrySetAmount(this.amount.Value + amount);
    public bool TryDeductAmount(double amount) => TrySetAmount(this.amount.Value - amount);

    public void SetAmount(double amount)
    {
        // A NaN must not get in: whatever is added to it or taken from it, the result is NaN
        // again, so the amount could not recover.
        if (double.IsNaN(amount)) Logger.Error("GameItem {0}.{1} stays at {2}: the new amount is no number", GameItemType, SubType, this.amount.Value);
        else this.amount.Value = amount.Clamp(MinAmount, MaxAmount);
    }

    public void Reset() => SetAmount(MinAmount);

    public bool TrySetAmount(double amount)
    {
        // The condition asks for the valid range and negates it, because comparisons with NaN are
        // false. Asking whether the amount is too small or too large would let NaN pass, and the
        // method would return true although SetAmount had changed nothing.
        if (!(amount >= MinAmount && amount <= MaxAmount)) return false;
        SetAmount(amount);
        return true;
    }

    /// <summary>While switched off, the item has no effect; the amount stays.</summary>
    public void SetIsEnabled(bool value) => isEnabled.Value = value;
}

/// <summary>For debug tools.</summary>
public interface IDebugGameItemModel
{
    void Reset();
    void SetAmount(double amount);
}

/// <summary>An item whose amount is saved.</summary>
public class GameItemModel : AbstractGameItemModel
{
    public GameItemModel(ILogger logger, IGameItemPersistence persistence, IGameItemAmountConstraintResolver amountConstraintResolver, IDisposer disposer)
        : base(logger, persistence.GameItemType, persistence.SubType, persistence.Amount, amountConstraintResolver, disposer)
    {
        // A saved NaN fails both comparisons, too, and so reaches the repair below.
        if (Amount.Value >= MinAmount && Amount.Value <= MaxAmount) return;
        Logger.Error("GameItem Self-Sanitization: Type {0} | Amount {1} | ValidAmountRange [{2}, {3}]", GameItemType, Amount.Value, MinAmount, MaxAmount);
        // SetAmount refuses NaN, so the minimum takes its place; other values are cut to the
        // nearest limit. A saved 5 for a kind of which one can have 3 becomes 3, in the savegame
        // record as well.
        SetAmount(double.IsNaN(Amount.Value) ? MinAmount : Amount.Value);
    }
}

/// <summary>An item that only starts something when it comes. It is not saved.</summary>
public sealed class TransientGameItemModel(
    ILogger logger, GameItemType gameItemType, int subType, IGameItemAmountConstraintResolver amountConstraintResolver, IDisposer disposer)
    : AbstractGameItemModel(logger, gameItemType, subType, new ReactiveProperty<double>(0).AddTo(disposer), amountConstraintResolver, disposer);
