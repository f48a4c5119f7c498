/*
 * Replaces a random card in a reward by copies of one concrete card. The base class walks the
 * items and draws, while its subclass says through FindCards which card ids fit the rarity. Other
 * items pass unchanged and keep their order.
 */
using Dazidiro.Balance;
using Dazidiro.Progression;

namespace Dazidiro.Inventory;

/// <summary>Turns items that stand for something else into what the player gets.</summary>
public interface IRewardItemsProcessor
{
    IEnumerable<IRewardItem> Process(IEnumerable<IRewardItem> rewardItems);
}

/// <summary>Draws one card of the rarity that is the random card's sub type; its amount becomes copies of that card.</summary>
public abstract class RandomCardRewardItemProcessor(GameItemType randomCard, GameItemType card, ILogger logger) : IRewardItemsProcessor
{
    /// <summary>
    /// Runs while the result is enumerated, and a second enumeration would draw again. The caller
    /// must keep one result, as the facade does with its array.
    /// </summary>
    public IEnumerable<IRewardItem> Process(IEnumerable<IRewardItem> rewardItems)
    {
        foreach (var item in rewardItems)
        {
            if (item.GameItemType != randomCard)
            {
                yield return item;
                continue;
            }
            int[] candidates = [.. FindCards((Rarity)item.SubType)];
            // One draw serves the whole amount: a random card with amount 3 becomes 3 copies of a
            // single id. Without a candidate the item drops out of the reward and is logged.
            if (candidates.Length > 0) yield return new RewardItem(card, candidates.Random(), item.Amount);
            else logger.Error("There is no {0} of rarity {1} that the player can get now", card, (Rarity)item.SubType);
        }
    }

    protected abstract IEnumerable<int> FindCards(Rarity rarity);
}

public sealed class RandomManagerCardRewardItemProcessor(
    IGameBalanceProvider gameBalanceProvider, IManagerCollectionPersistence managerCollectionPersistence, ILogger logger)
    : RandomCardRewardItemProcessor(GameItemType.RandomManagerCard, GameItemType.ManagerCard, logger)
{
    protected override IEnumerable<int> FindCards(Rarity rarity)
    {
        // Read anew for each draw, so a changed balance counts from the next one.
        var managers = gameBalanceProvider.CurrentBalance.Value.ManagerDataProvider;
        return managers.AllManagerIds.Where(id => managers.GetManagerRarity(id) == rarity && managerCollectionPersistence[id].CanBeCollected.Value);
    }
}
