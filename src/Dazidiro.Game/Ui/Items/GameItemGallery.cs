/*
 * Shows sample item tiles on one page: six of different rarities, a container at the largest size,
 * and one tile for each kind of item. All are made by Tile, which takes the icon from
 * GameItemVisualsResolver and the text as given, without the factory or localization.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

sealed class GameItemGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries => [new("GameItems", GameItems)];

    static UiNode GameItems()
    {
        // The order matters: the states are set by index below, from claimed on the first tile to
        // the notification on the fourth, and the last two stay plain.
        GameItemView[] states =
        [
            Tile(GameItemType.PremiumCurrency, 0, Rarity.Common, "250"),
            Tile(GameItemType.ManagerCard, 8, Rarity.Rare, "×3"),
            Tile(GameItemType.TruckCard, 12, Rarity.Epic, "×10"),
            Tile(GameItemType.Gacha, 6, Rarity.Legendary, "×1"),
            Tile(GameItemType.TruckCard, 16, Rarity.Event, "×2"),
            Tile(GameItemType.PermanentBoost, 0, Rarity.Unique, ""),
        ];
        (states[0].IsClaimed, states[1].IsLocked, states[2].ShowOuterGlow, states[3].ShowNotificationHigh) = (true, true, true, true);
        var all = new Grid { Columns = 7, Spacing = new(14) };
        // Distinct drops the repeats that GetValues gives for names sharing one number.
        foreach (var type in Enum.GetValues<GameItemType>().Distinct())
            all.Children.Add(Tile(type, type == GameItemType.Gacha ? 1 : 0, Rarity.Common, "12.5K"));
        return new Column
        {
            Width = 960, Padding = 36, Spacing = 48, Radius = UiStyle.PanelRadius, Gradient = UiStyle.Panel, Shadow = UiStyle.PanelShadow,
            Children =
            {
                new GameItemContainerView { Children = { states } },
                new GameItemContainerView { MaxScalingType = GameItemStepScalingType.XL,
                Children = { Tile(GameItemType.Cash, 0, Rarity.Common, "1.25M"), Tile(GameItemType.ManagerCurrency, 0, Rarity.Common, "40") } },
                all,
            },
        };
    }

    static GameItemView Tile(GameItemType type, int subType, Rarity rarity, string text) =>
        new(GameItemVisualsResolver.GetIconSprite(type, subType), rarity) { Text = text };
}
