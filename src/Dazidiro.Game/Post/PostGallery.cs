/*
 * Provides sample screens of the post, built from fixed data without models or controllers. Letter
 * goes through the steps that NewsPanelController and NewsItemController take with a real letter,
 * so changes to the order of calls there concern it too.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Post;

sealed class PostGallery : IGallery
{
    /// <summary>
    /// States for the bundle. The gifts on the sheet come from Letter's parameter, so the two have
    /// to agree.
    /// </summary>
    static readonly (bool HasGift, bool IsRead)[] Letters = [(true, false), (false, false), (false, true), (false, true), (true, false)];

    /// <summary>
    /// The counts 0, 1, 3 and 7 show the button alone, gifts beside it and the scrolling row above
    /// it.
    /// </summary>
    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Post.Gift", () => Letter(0, 1)),
        new("Post.Gifts", () => Letter(4, 3)),
        new("Post.ManyGifts", () => Letter(4, 7)),
        new("Post.Gloves", () => Letter(1, 0)),
        new("Post.Photographs", Photographs),
        new("Post.Empty", () => new NewsPanelView { HasNews = false }),
    ];

    static UiNode Photographs()
    {
        const float width = 540, height = 360;
        var all = new UiNode { Anchor = Anchor.Fill };
        // Two columns and five rows. The integer division gives the row: picture 5 lies at x 540
        // and y 720.
        for (var i = 0; i < 10; i++)
            all.Add(new Picture
            {
                Key = $"Scene.Post.{i}", Anchor = Anchor.TopLeft, Position = new(i % 2 * width, i / 2 * height), Width = width, Height = height, Aspect = 0,
            });
        return all;
    }

    /// <summary>
    /// The page counts from 0, as do the picture keys, while the text keys and the page number
    /// shown count from 1.
    /// </summary>
    static NewsPanelView Letter(int page, int gifts)
    {
        var panel = new NewsPanelView { HasNews = true };
        panel.Bundle.Fill(Letters.Length);
        Letters.ForEach((letter, i) => panel.Bundle.Show(i, letter.HasGift, letter.IsRead, i == page));
        var sheet = panel.NextSheet(0);
        sheet.HeaderText.Text = LocalizationService.Localize($"Post.{page + 1}.Header");
        sheet.SubHeaderText.Text = LocalizationService.Localize($"Post.{page + 1}.SubHeader");
        sheet.ContentText.Text = LocalizationService.Localize($"Post.{page + 1}.Text");
        sheet.NewsImage.Key = $"Scene.Post.{page}";
        sheet.IsNew = !Letters[page].IsRead;
        (sheet.RewardsCount, sheet.PageText.Text) = (gifts, LocalizationService.XOutOfY(page + 1, Letters.Length));
        // Letters 0, 1 and 4 are unread, so on page 4 the badge shows 2.
        sheet.UnreadOthers = Letters.Where((letter, place) => place != page && !letter.IsRead).Count();
        // Has to follow RewardsCount, which for 7 gifts exchanges the container.
        for (var i = 0; i < gifts; i++)
            sheet.GameItemContainerView.Add(new GameItemView(PictureKeys.Currency(CurrencyType.Premium), Rarity.Rare) { Text = "10", ShowOuterGlow = true });
        sheet.SetAction(gifts > 0 ? "Label.Claim" : "Panel.News.Next", gifts > 0 ? ButtonStyle.Green : ButtonStyle.Blue);
        return panel;
    }
}
