/*
 * Checks that the items of the game data can be named and drawn as tiles, and that an amount is
 * worded to suit its kind. The first test walks through the item data with one shared container
 * and scope; the second compares single texts.
 */
using Dazidiro.Balance;
using Dazidiro.Testing;

namespace Dazidiro.Ui.Tests;

public class GameItemTextTests
{
    [Fact]
    public async Task Everything_one_can_get_has_a_name_a_picture_and_a_tile()
    {
        await using var game = PlayedGame.Start();
        var (texts, tiles, scope) = (game.Resolve<IGameItemLocalizationResolver>(), game.Resolve<IGameItemContainerFactory>(), new DisposalScope());
        var container = new GameItemContainerView();
        foreach (var item in game.Resolve<IGameItemData>().All())
        {
            var name = texts.GetName(item.GameItemType, item.SubType);
            // Fails on an empty name and on any digit or dot, so a raw key like "Item.3" would be
            // caught.
            if (item.GameItemType is not GameItemType.DialogTrigger) Assert.DoesNotMatch(@"^$|\d|\.", name);
            tiles.Create([new RewardItem(item.GameItemType, item.SubType, 1)], container, scope);
        }
        Assert.NotEmpty(container.Children);
        // The tiles belong to the scope, so disposing it must empty the container.
        scope.Dispose();
        Assert.Empty(container.Children);
    }

    /// <summary>
    /// Cash is a shortened number without a name, cards and boxes carry a count, and a mission slot
    /// has no text. For InstantCash the amount is a time: 60 is told as 1h.
    /// </summary>
    [Theory]
    [InlineData(GameItemType.Cash, 0, 1200, "1.2K")]
    [InlineData(GameItemType.ManagerCard, 8, 3, "×3 Nkechi")]
    [InlineData(GameItemType.RandomManagerCard, 0, 2, "×2 Any manager")]
    [InlineData(GameItemType.Gacha, 3, 1, "×1 Rusty Toolbox")]
    [InlineData(GameItemType.MissionSlot, 0, 1, "")]
    [InlineData(GameItemType.InstantCash, 0, 60, "1h Early Pay")] // what it is worth, once the yard earns something
    public async Task An_amount_is_told_as_its_kind_needs_it(GameItemType type, int subType, double amount, string expected)
    {
        await using var game = PlayedGame.Start();
        Assert.Equal(expected, game.Resolve<IGameItemLocalizationResolver>().GetNameWithAmount(type, subType, amount));
    }
}
