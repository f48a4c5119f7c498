/*
 * Checks how items are named, turned into rewards and given a rarity, on the balance files that
 * the game ships with. The importer alone answers for ids and rewards. For rarities, the helper
 * Rarities joins the balance, the local settings and whatever a test lets the remote service send
 * into a new provider.
 */
using Dazidiro.Balance;
using Dazidiro.Testing;
using Dazidiro.Tests;

namespace Dazidiro.Inventory.Tests;

public sealed class GameItemTests
{
    readonly GameItemImporter items = new(new BalanceFiles().ReadItems());

    [Fact]
    public void An_id_in_a_sheet_becomes_a_reward()
    {
        // Goes there and back: the type and sub type give the sheet's id, and the reward made from
        // that id has to show the same type and sub type again.
        var reward = items.CreateRewardItem(items.GetId(GameItemType.ManagerCard, 4), 2);
        Assert.Equal((GameItemType.ManagerCard, 4, 2d), (reward.GameItemType, reward.SubType, reward.Amount));
        Assert.True(items.HasSubType(GameItemType.ManagerCard));
        Assert.False(items.HasSubType(GameItemType.MissionSlot));
        Assert.Equal("No GameItem found with ID [999]", Assert.Throws<KeyNotFoundException>(() => items.CreateRewardItem(999, 1)).Message);
    }

    [Fact]
    public void The_id_of_an_item_names_as_many_keys_as_it_has()
    {
        // An id without keys is written with a 0, one key stands alone, and with three keys the
        // zero in the middle is kept.
        Assert.Equal(["Worker.0", "Worker.4", "Worker.4.0.2"],
            [$"{new GameItemId(GameItemType.Worker)}", $"{new GameItemId(GameItemType.Worker, 4)}", $"{new GameItemId(GameItemType.Worker, 4, 0, 2)}"]);
        Assert.Equal("Cash.10000", $"{new CashItemId((int)StageId.Event_WildWest).ToGameItemId()}");
    }

    [Theory]
    [InlineData(GameItemType.TruckCard, 4, Rarity.Common)]
    [InlineData(GameItemType.ManagerCard, 18, Rarity.Legendary)]
    [InlineData(GameItemType.RandomTruckCard, 2, Rarity.Epic)]
    [InlineData(GameItemType.Gacha, 1, Rarity.Common)] // no setting of its own
    [InlineData(GameItemType.Gacha, 6, Rarity.Legendary)]
    [InlineData(GameItemType.Cash, 0, Rarity.Undefined)]
    public void An_item_is_as_rare_as_its_card_or_its_setting_says(GameItemType type, int subType, Rarity expected)
    {
        Assert.Equal(expected, Rarities(new LocalRemoteConfigService()).GetRarity(type, subType));
    }

    [Fact]
    public void Rarities_that_cannot_be_used_change_nothing()
    {
        // The sixth Gacha is Legendary by the local setting, so an answer of Common proves that
        // the sent one was used.
        GameItemRaritySetting gacha = new(new(null, GameItemType.Gacha, 6), Rarity.Common);
        Assert.Equal(Rarity.Common, After(gacha));
        // Naming the same item twice makes the sent settings unusable, even though both entries
        // agree.
        Assert.Equal(Rarity.Legendary, After(gacha, gacha));
        // This passes null as the whole array, not an array with a null in it, because a bare null
        // fits the params parameter itself.
        Assert.Equal(Rarity.Legendary, After(null!));

        Rarity After(params GameItemRaritySetting[] sent) =>
            Rarities(new LocalRemoteConfigService { Sent = new GameItemRarityRemoteConfig(sent) }).GetRarity(GameItemType.Gacha, 6);
    }

    static GameItemRarityProvider Rarities(LocalRemoteConfigService remote)
    {
        var logger = new TestLogger();
        var balance = new GameBalanceProvider(new BalanceFiles().ReadGameBalance(), logger);
        return new(balance, remote, ConfigFile.Read<GameItemRarityLocalFallbackConfig>(), logger, new Disposer(logger, DisposerType.Game));
    }
}
