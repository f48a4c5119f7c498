using Dazidiro.Balance;
using Dazidiro.Progression;

namespace Dazidiro.Inventory;

/// <summary>Turns items that stand for something else into what the player gets.</summary>
public interface IRewardItemsProcessor
{
    IEnumerable<IRewardItem> Process(IEnumerable<IRewardItem> rewardItems);
}

/// <summary>Draws one card of the rarity that is the random card's sub type; its amount becomes copies of that card.</summary>
public abstract class RandomCardRewardItemProcessor(GameItemType randomCard, GameItemType card, IManagerCardDataProvider cards, ILogger logger)
    : IRewardItemsProcessor
{
    protected IManagerCardDataProvider Cards => cards;

    public IEnumerable<IRewardItem> Process(IEnumerable<IRewardItem> rewardItems)
    {
        foreach (var item in rewardItems)
        {
            if (item.GameItemType != randomCard)
            {
                yield return item;
                continue;
            }
            var rarity = (Rarity)item.SubType;
            var candidates = CandidatesOf(rarity);
            // The rarest work at stations that the player may not have yet. Then he gets the best that he can have, not nothing.
            for (var lower = rarity; candidates.Length == 0 && lower is > Rarity.Common and <= Rarity.Legendary;) candidates = CandidatesOf(--lower);
            if (candidates.Length > 0) yield return new RewardItem(card, candidates.Random(), item.Amount);
            else logger.Error("Collectable items of GameItemType {0} and Rarity {1} couldn't be found.", randomCard, rarity);
        }
    }

    protected abstract IEnumerable<int> AllIds { get; }
    protected abstract bool CanBeDrawn(int id, Rarity rarity);

    int[] CandidatesOf(Rarity rarity) => [.. AllIds.Where(id => cards.GetRarity(card.ToCollectableCardType(), id) == rarity && CanBeDrawn(id, rarity))];
}

public sealed class RandomManagerCardRewardItemProcessor(
    IGameBalanceProvider gameBalanceProvider, IManagerCollectionPersistence managers, IManagerCardDataProvider cards, ILogger logger)
    : RandomCardRewardItemProcessor(GameItemType.RandomManagerCard, GameItemType.ManagerCard, cards, logger)
{
    protected override IEnumerable<int> AllIds => gameBalanceProvider.CurrentBalance.Value.ManagerDataProvider.AllManagerIds;
    protected override bool CanBeDrawn(int id, Rarity rarity) => managers[id].CanBeCollected.Value;
}

/// <summary>The classics of an event come only to those who have met them there.</summary>
public sealed class RandomTruckCardRewardItemProcessor(IGameBalanceProvider gameBalanceProvider, IManagerCardDataProvider cards, ILogger logger)
    : RandomCardRewardItemProcessor(GameItemType.RandomTruckCard, GameItemType.TruckCard, cards, logger)
{
    protected override IEnumerable<int> AllIds => gameBalanceProvider.CurrentBalance.Value.SuperTruckDataProvider.AllSuperTruckIds;

    protected override bool CanBeDrawn(int id, Rarity rarity) =>
        rarity != Rarity.Event || Cards.HasBeenReceivedInToolboxBefore(CollectableCardType.SuperTruck, id);
}

/// <summary>The player has never had this card before: the presentation makes more of it.</summary>
public sealed record NewCardPayload : IRewardItemFeedbackPayload;

/// <summary>Marks new cards while they still are new. It comes after the draws.</summary>
public sealed class NewCardRewardItemProcessor(IManagerCardDataProvider cards) : IRewardItemsProcessor
{
    public IEnumerable<IRewardItem> Process(IEnumerable<IRewardItem> rewardItems) => rewardItems.Select(item =>
    {
        if (item.GameItemType.IsCard() && !cards.HasBeenReceivedInToolboxBefore(item.GameItemType.ToCollectableCardType(), item.SubType))
            item.SetFeedbackPayload(new NewCardPayload());
        return item;
    });
}
