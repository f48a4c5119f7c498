/*
 * Keeps the list of prizes on the wheel and picks one of them by weight. A new balance, level or
 * factor leads to UpdateRewards, which builds the whole list anew and then tells the listeners
 * whether a level-up was the cause. DrawReward remembers the chosen slot and GrantReward pays it
 * out, so a draw has to come first. The tickets are not taken here: LuckyWheelSpinModel does that
 * before it calls the two.
 */
using System.Reactive.Linq;
using System.Reactive.Subjects;
using Dazidiro.Balance;
using Dazidiro.Inventory;
using Dazidiro.Progression;

namespace Dazidiro.Events;

/// <summary>What can be won on the raffle wheel, and the draw.</summary>
public interface ILuckyWheelRewardModel
{
    IReadOnlyList<RngSlotDto> RewardSlots { get; }

    /// <summary>Each time they have changed.</summary>
    IObservable<LuckyWheelRewardModel.RewardUpdateType> RewardsUpdated { get; }

    /// <summary>One for each slot, as the wheel shows them.</summary>
    IEnumerable<IRewardItem> PotentialRewards { get; }

    /// <summary>
    /// Needs at least one slot to choose from; TrySpin checks this before it takes the tickets.
    /// </summary>
    void DrawReward();

    /// <summary>Gives the player what was drawn last.</summary>
    void GrantReward();

    /// <summary>The slot that was drawn last.</summary>
    int CurrentRewardIndex { get; }

    /// <summary>On price and prize: 1 or 3.</summary>
    IReadOnlyReactiveProperty<int> RewardFactor { get; }
    void SetMultiRewardDraw(bool isOn);
}

public sealed class LuckyWheelRewardModel : ILuckyWheelRewardModel
{
    public enum RewardUpdateType
    {
        Silent = 0,
        LevelUp = 1,
    }

    const int MultipleDraw = 3;

    readonly IRngModel rngModel;
    readonly IRngSlotDtoFactory slots;
    readonly IGameItemProcessorFacade gameItemProcessorFacade;
    readonly StageId stage;
    readonly IRandomGeneratorFactory draws;
    readonly ReactiveProperty<int> rewardFactor = new(1);
    readonly Subject<RewardUpdateType> rewardsUpdated = new();
    /// <summary>
    /// The rows of this stage alone, in slot order; kept so that a new level or factor need not
    /// read the sheet again.
    /// </summary>
    RNGRewardsSheet.Row[] rows = [];

    public LuckyWheelRewardModel(
        IGameBalanceProvider gameBalanceProvider, IEventProgress eventDazidiro, IRngModel rngModel, IRngSlotDtoFactory slots,
        IGameItemProcessorFacade gameItemProcessorFacade, IRandomGeneratorFactory draws, IDisposer disposer)
    {
        (this.rngModel, this.slots, this.gameItemProcessorFacade, this.draws) = (rngModel, slots, gameItemProcessorFacade, draws);
        stage = eventDazidiro.StageId;
        rewardFactor.AddTo(disposer);
        rewardsUpdated.AddTo(disposer);
        // Comes after the fields are set, since the handler uses the slot factory, the level and
        // the factor, possibly while still subscribing.
        gameBalanceProvider.CurrentBalance.Subscribe(OnBalanceChanged).AddTo(disposer);
        // The current level arrives on subscribing and is no level-up, so it is skipped.
        rngModel.Level.Skip(1).SubscribeBlind(() => UpdateRewards(RewardUpdateType.LevelUp)).AddTo(disposer);
        rewardFactor.Skip(1).SubscribeBlind(() => UpdateRewards(RewardUpdateType.Silent)).AddTo(disposer);
    }

    public IReadOnlyList<RngSlotDto> RewardSlots { get; private set; } = [];
    public IObservable<RewardUpdateType> RewardsUpdated => rewardsUpdated;
    public IEnumerable<IRewardItem> PotentialRewards => RewardSlots.Select(slot => slot.Rewards[0]!);
    /// <summary>
    /// A position in RewardSlots, not a SlotId: if the second of three rows has no prize, the third
    /// gets index 1.
    /// </summary>
    public int CurrentRewardIndex { get; private set; }

    /// <summary>The slot as it was when it was drawn.</summary>
    public RngSlotDto? CurrentRewardDrawResult { get; private set; }
    public IReadOnlyReactiveProperty<int> RewardFactor => rewardFactor;

    public void SetMultiRewardDraw(bool isOn) => rewardFactor.Value = isOn ? MultipleDraw : 1;

    public void DrawReward()
    {
        var draw = draws.CreateGenerator<int>();
        // Outcomes have whole weights, so thousandths are rounded up: 2.5 becomes 2500, and 0.0004
        // becomes 1 instead of dropping out.
        foreach (var (slot, i) in RewardSlots.WithIndex()) draw.AddOutcome(i, (slot.Probability * 1000).Ceiling()); // a fraction counts, too
        CurrentRewardIndex = draw.GetRandom();
        // Holds the record itself, so a later rebuild with another level or factor does not alter
        // the amount that was won.
        CurrentRewardDrawResult = RewardSlots[CurrentRewardIndex];
    }

    public void GrantReward()
    {
        // Does nothing before the first draw. The result is not cleared afterwards, so call this
        // once for each draw.
        if (CurrentRewardDrawResult?.Rewards[0] is { } prize)
            gameItemProcessorFacade.Process(new(RewardFeedbackType.Fullscreen, new RewardItem(prize.GameItemType, prize.SubType, prize.Amount)));
    }

    void OnBalanceChanged(GameBalance balance)
    {
        // Without the sheet there are no rows, and the wheel stays empty. The sorting decides
        // which field each prize gets.
        rows = [.. balance.GetAdditionalSheetOrEmpty<RNGRewardsSheet>().Rows.Where(row => row.DazidiroId == (int)stage).OrderBy(row => row.SlotId)];
        UpdateRewards(RewardUpdateType.Silent);
    }

    /// <summary>A slot on which nothing lies is no slot.</summary>
    void UpdateRewards(RewardUpdateType type)
    {
        // The list is replaced before the event goes out, so listeners read the new prizes. The
        // filter is also what lets PotentialRewards rely on a first reward.
        RewardSlots = [.. rows.Select(row => slots.Create(row, rngModel.Level.Value, rewardFactor.Value)).Where(slot => slot.Rewards[0] is not null)];
        rewardsUpdated.OnNext(type);
    }
}
