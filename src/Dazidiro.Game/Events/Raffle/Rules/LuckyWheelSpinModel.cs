using System.Reactive.Linq;
using Dazidiro.Economy;
using Dazidiro.Inventory;
using Dazidiro.Ui;

namespace Dazidiro.Events;

/// <summary>A turn of the raffle wheel: tickets against a prize.</summary>
public interface ILuckyWheelSpinModel
{
    /// <summary>In tickets.</summary>
    IReadOnlyReactiveProperty<int> SpinCost { get; }
    IReadOnlyReactiveProperty<bool> CanAfford { get; }

    /// <summary>
    /// Takes the tickets and gives the prize at once: whatever happens to the wheel, nothing is lost. False, and nothing is
    /// taken, without enough tickets or without prizes on the wheel.
    /// </summary>
    /// <param name="wheelStands">Until then nobody sees what was won.</param>
    bool TrySpin(Task wheelStands);
}

public sealed class LuckyWheelSpinModel : ILuckyWheelSpinModel
{
    readonly ILuckyWheelRewardModel rewards;
    readonly IRewardFeedbackModel rewardFeedback;
    readonly IParticlesEffectModel particles;
    readonly ICurrencyModel tickets;

    public LuckyWheelSpinModel(
        ILuckyWheelRewardModel rewards, IRngModel rngModel, IStageCurrencyProvider currencies, IRewardFeedbackModel rewardFeedback,
        IParticlesEffectModel particles, IDisposer disposer)
    {
        (this.rewards, this.rewardFeedback, this.particles, tickets) = (rewards, rewardFeedback, particles, currencies[CurrencyType.RngCurrency]);
        SpinCost = rewards.RewardFactor.Select(factor => factor * rngModel.RngCostPerTurn).ToReactiveProperty().AddTo(disposer);
        CanAfford = tickets.Amount.CombineLatest(SpinCost, (amount, cost) => amount >= cost).ToReactiveProperty().AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<int> SpinCost { get; }
    public IReadOnlyReactiveProperty<bool> CanAfford { get; }

    public bool TrySpin(Task wheelStands)
    {
        if (rewards.RewardSlots.Count == 0 || !tickets.TryDeduct(SpinCost.Value, EconomyTransactionSource.SpinLuckyWheel)) return false;
        rewards.DrawReward();
        var shown = rewardFeedback.HoldUntil(wheelStands);
        particles.HoldCounters(shown);
        rewards.GrantReward();
        return true;
    }
}
