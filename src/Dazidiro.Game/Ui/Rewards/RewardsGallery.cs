/*
 * Builds sample reward panels for the gallery: one with three fixed items, one with a tile for
 * each sample manager.
 */
using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

sealed class RewardsGallery : IGallery
{
    /// <summary>
    /// The entries hold functions, so a view is built only when its entry is called.
    /// </summary>
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Rewards", () => Show(
            new GameItemView(PictureKeys.Manager(4), Rarity.Rare) { Text = "×1" },
            new GameItemView(PictureKeys.JobHook, Rarity.Common),
            new GameItemView(PictureKeys.Currency(CurrencyType.Premium), Rarity.Common) { Text = "20" })),
        new("Rewards.Many", () => Show([.. Enumerable.Range(0, SampleCards.ManagerCount).Select(id =>
        {
            var manager = SampleCards.Manager(id);
            var tile = new GameItemView(manager.Picture, manager.Rarity) { Text = "×1" };
            tile.SetCaption(manager.Name, UiStyle.Bright(30));
            return tile;
        })])),
    ];

    /// <summary>
    /// Puts finished tiles straight into the container, without controller or model; PlayArrival is
    /// not called, so they stand at full size.
    /// </summary>
    static DefaultFeedbackPanelView Show(params GameItemView[] rewards)
    {
        var view = new DefaultFeedbackPanelView();
        view.ItemContainer.Children.Add([.. rewards]);
        return view;
    }
}
