/*
 * Checks the way of a reward from booking to display. The processor or the feedback model takes a
 * reward, the panel model announces its items through OnReceived, and the next one waits until
 * Complete is called. The tests subscribe to OnReceived in place of the visible panel and call
 * Complete as the player would by closing it. Steps run inside game.Do.
 */
using Dazidiro.Balance;
using Dazidiro.Progression;
using Dazidiro.Testing;
using static Dazidiro.Common.GameItemType;

namespace Dazidiro.Inventory.Tests;

public sealed class RewardTests
{
    [Fact]
    public async Task A_reward_is_the_players_before_he_has_seen_it()
    {
        await using var game = PlayedGame.Start();
        var (items, panel) = (game.Resolve<IGameItemCollectionModel>(), game.Resolve<IDefaultFeedbackItemModel>());
        // An empty handler is enough to play a panel that has received the items and is still
        // open.
        using var open = panel.OnReceived.Subscribe(_ => { });

        Task shown = null!;
        game.Do(() => shown = game.Resolve<IGameItemProcessorFacade>().ProcessAsync(new(RewardFeedbackType.Fullscreen, new RewardItem(Worker, 4, 2))));
        Assert.Equal(2, items[Worker, 4].Amount.Value);
        // The workers are booked already while the task still waits for the panel, so leaving the
        // game at this point would not take them away.
        Assert.False(shown.IsCompleted);

        game.Do(panel.Complete);
        Assert.True(shown.IsCompleted);
    }

    [Fact]
    public async Task Rewards_are_shown_one_after_the_other_with_equal_items_together()
    {
        await using var game = PlayedGame.Start();
        var (rewards, panel, seen) = (game.Resolve<IRewardFeedbackModel>(), game.Resolve<IDefaultFeedbackItemModel>(), new List<string>());
        using var open = panel.OnReceived.Subscribe(items => seen.Add(string.Join(' ', items.Select(item => $"{item.GameItemType}:{item.Amount}"))));

        Task allSeen = null!;
        // The three rewards are handed over in one step, so the second and third arrive while the
        // first is still on display.
        game.Do(() =>
        {
            rewards.Reward(new(RewardFeedbackType.Fullscreen, new RewardItem(PremiumCurrency, 0, 3), new RewardItem(Cash, 0, 10), new RewardItem(Cash, 0, 20)));
            rewards.Reward(new(RewardFeedbackType.CurrencyParticles, new RewardItem(Cash, 0, 5)));
            // A card cannot fly.
            allSeen = rewards.RewardAsync(new(RewardFeedbackType.CurrencyParticles, new RewardItem(Cash, 0, 5), new RewardItem(ManagerCard, 1, 1)));
        });
        // Cash of 10 and 20 is joined to 30 and comes before the premium currency, although it was
        // given after it.
        Assert.Equal(["Cash:30 PremiumCurrency:3"], seen);
        Assert.True(rewards.IsProcessing && rewards.HasRewardFeedbackInQueue());

        game.Do(panel.Complete);
        // The flying 5 of the second reward did not pass through the panel. In the third, the card
        // brings its cash along to the panel, as a reward is not split between two displays.
        Assert.Equal("Cash:5 ManagerCard:1", seen[^1]);
        Assert.False(allSeen.IsCompleted);
        game.Do(panel.Complete);
        Assert.True(allSeen.IsCompleted);
    }

    [Fact]
    public async Task A_reward_that_cannot_be_shown_holds_up_no_other()
    {
        await using var game = PlayedGame.Start();
        var rewards = game.Resolve<IRewardFeedbackModel>();
        // The throwing handler is gone after this statement, so the next reward shows whether the
        // failed one still blocks the queue.
        using (game.Resolve<IDefaultFeedbackItemModel>().OnReceived.Subscribe(_ => throw new InvalidOperationException("no such icon")))
            game.Do(() => rewards.Reward(new(RewardFeedbackType.Fullscreen, new RewardItem(Cash, 0, 1))));

        Task shown = null!;
        game.Do(() => shown = rewards.RewardAsync(new(RewardFeedbackType.CurrencyParticles, new RewardItem(Cash, 0, 1))));
        Assert.True(shown.IsCompleted);
    }

    [Fact]
    public async Task A_random_manager_is_one_of_those_who_can_come_and_as_rare_as_possible()
    {
        await using var game = PlayedGame.Start();
        var managers = game.Resolve<IGameBalanceProvider>().CurrentBalance.Value.ManagerDataProvider;
        // Looked up in the balance instead of written down, so the test survives a change of the
        // manager list.
        var epic = managers.AllManagerIds.Last(id => managers.GetManagerRarity(id) == Rarity.Epic);
        // For a random card the sub type carries the wanted rarity, not the id of a manager.
        var (seen, reward) = (new List<IRewardItem>(), new RewardDto(RewardFeedbackType.Fullscreen, new RewardItem(RandomManagerCard, (int)Rarity.Epic, 3)));
        var panel = game.Resolve<IDefaultFeedbackItemModel>();
        using var open = panel.OnReceived.Subscribe(items =>
        {
            seen.AddRange(items);
            // Closes the display at once, so that each following reward finds the queue free.
            panel.Complete();
        });

        game.Do(() => game.Resolve<IGameItemProcessorFacade>().Process(reward));
        Assert.Empty(seen); // nobody can come yet
        game.Resolve<IManagerCollectionPersistence>()[epic].CanBeCollected.Value = true;
        game.Do(() => game.Resolve<IGameItemProcessorFacade>().Process(reward));

        game.Do(() => game.Resolve<IGameItemProcessorFacade>().Process(reward));
        var tooEarly = new RewardItem(RandomManagerCard, (int)Rarity.Legendary, 3); // their stations are still asleep
        // No Legendary manager can come, so the reward falls back to the Epic one that was
        // released above.
        game.Do(() => game.Resolve<IGameItemProcessorFacade>().Process(new(RewardFeedbackType.Fullscreen, tooEarly)));

        Assert.All(seen, card => Assert.Equal((ManagerCard, epic, 3), (card.GameItemType, card.SubType, card.Amount)));
        // Three cards were seen, and just the first is marked as new. This also guards the line
        // before, since Assert.All would accept an empty list.
        Assert.Equal([true, false, false], seen.Select(card => card.TryGetPayloadAs<NewCardPayload>(out _)));
    }
}
