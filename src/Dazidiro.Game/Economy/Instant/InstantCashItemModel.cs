using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Engine.Composition;
using Dazidiro.Inventory;

namespace Dazidiro.Economy;

/// <summary>Rewards of "minutes of income".</summary>
public interface IInstantCashItemModel
{
    /// <summary>What they would pay now. It follows the income.</summary>
    IObservable<double> GetInstantCashAmountObservable(double minutes);

    /// <summary>Minutes that had to wait for an income and are paid now: by this time nobody thinks of them.</summary>
    IObservable<IRewardItem> OnPaidLate { get; }
}

/// <summary>
/// Turns them into cash as soon as the player has them. They wait while the income is not known, so that nobody gets
/// nothing for them.
/// </summary>
public sealed class InstantCashItemModel(
    IGameItemCollectionModel gameItems, IInstantCurrencyCalculationModel calculation, ICurrencyCollectionProvider currencies,
    IStageStateCollectionPersistence stages, ICurrentStage currentStage, IDisposer disposer) : IInstantCashItemModel, IInitializable
{
    /// <summary>In which the estimate must not have changed: it jumps when a level starts.</summary>
    const int QuietFrames = 10;

    readonly HashSet<IGameItemModel> waiting = [];
    readonly Subject<IRewardItem> onPaidLate = new Subject<IRewardItem>().AddTo(disposer);

    public IObservable<IRewardItem> OnPaidLate => onPaidLate;

    public void Initialize()
    {
        var settledIncome = calculation.GetInstantCashPerSecond().ThrottleFrame(QuietFrames).ToReactiveProperty(0).AddTo(disposer);
        gameItems.OfType(GameItemType.InstantCash).ToObservable()
            .Merge(gameItems.OnGameItemModelLazyCreated.Where(item => item.GameItemType == GameItemType.InstantCash))
            .Subscribe(item => item.HasAny.IfTrue().CombineLatest(settledIncome).Subscribe((_, income) => Convert(item, income)).AddTo(disposer))
            .AddTo(disposer);
    }

    public IObservable<double> GetInstantCashAmountObservable(double minutes) =>
        calculation.GetRawInstantCurrency(TimeUtils.MinutesToSeconds(minutes));

    /// <summary>Those of the junkyard that the player has reached are paid there, also while he is at an event; all others where he is.</summary>
    void Convert(IGameItemModel item, double currentIncome)
    {
        var (here, reached) = (currentStage.CurrentId.Value, stages.LastStageId.Value);
        var stage = item.SubType == (int)reached ? reached : here;
        var cashPerSecond = stage == here ? currentIncome : stages[stage].IdleCash.ActiveCashPerSecond.Value;
        var minutes = item.Amount.Value;
        if (minutes <= 0) return;
        if (cashPerSecond <= 0)
        {
            waiting.Add(item);
            return;
        }
        item.SetAmount(0);
        try
        {
            if (waiting.Remove(item) && stage == here) onPaidLate.OnNext(new RewardItem(item.GameItemType, item.SubType, minutes));
        }
        finally
        {
            currencies[CurrencyType.Cash, stage].Add(cashPerSecond * TimeUtils.MinutesToSeconds(minutes), EconomyTransactionSource.Untracked);
        }
    }
}
