/*
 * Answers for the stage being played by reading its id on each call, so nothing has to be
 * refreshed after a switch.
 */
namespace Dazidiro.Economy;

public sealed class StageCurrencyProvider(ICurrencyCollectionProvider currencies, ICurrentStage currentStage) : IStageCurrencyProvider
{
    public ICurrencyModel this[CurrencyType type] => currencies[type, currentStage.CurrentId.Value];

    public int GetCurrencyVisualSubtype(CurrencyType type) =>
        type != CurrencyType.Premium && currentStage.CurrentId.Value == StageId.Event_WildWest
            ? (int)StageId.Event_WildWest : StageConstants.SharedStageSubtype;

    /// <summary>
    /// The sub-type comes from the model found, not from the current stage, so a currency shared by
    /// the stages keeps its own.
    /// </summary>
    public IRewardItem CreateRewardItem(CurrencyType type, double amount) => new RewardItem(type.ToGameItemType(), this[type].SubType, amount);
}
