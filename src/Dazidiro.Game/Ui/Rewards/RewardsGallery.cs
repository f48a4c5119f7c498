using Dazidiro.Engine.Interface;

namespace Dazidiro.Ui;

sealed class RewardsGallery : IGallery
{
    public IEnumerable<GalleryEntry> Entries => [new("Rewards", Rewards)];

    static DefaultFeedbackPanelView Rewards()
    {
        var view = new DefaultFeedbackPanelView();
        view.ItemContainer.Children.Add([
            new GameItemView(PictureKeys.Manager(4), Rarity.Rare) { Text = "x1" },
            new GameItemView(PictureKeys.JobHook, Rarity.Common),
            new GameItemView(PictureKeys.Currency(CurrencyType.Premium), Rarity.Common) { Text = "20" },
        ]);
        return view;
    }
}
