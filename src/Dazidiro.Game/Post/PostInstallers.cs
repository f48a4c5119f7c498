/*
 * Binds the parts of the post, puts its button on the HUD and offers a cheat that resets it. The
 * letters and their panel are bound for a level, the button in an installer of its own. That
 * button takes NewsCollectionModel from the container and opens the panel, and shows itself by the
 * state of the news and of the feature.
 */
using System.ComponentModel;
using System.Reactive.Linq;
using Dazidiro.Engine.Composition;
using Dazidiro.Engine.Interface;
using Dazidiro.Ui;

namespace Dazidiro.Post;

/// <summary>Context of every level: a letter that cannot wait comes to Ten Corners, too.</summary>
public sealed class NewsLevelInstaller : Installer
{
    public override void InstallBindings(Binder binder)
    {
        binder.Bind<NewsItemAppearanceFactory>();
        binder.Bind<NewsItemModel.Factory>();
        binder.Bind<NewsService>();
        binder.Bind<NewsCollectionModel>();
        binder.Bind<NewsItemController.Factory>();
        binder.BindPanel<NewsPanelController, NewsPanelView>();
    }
}

/// <summary>Context of a junkyard.</summary>
public sealed class NewsHudInstaller : Installer
{
    public override void InstallBindings(Binder binder) => binder.Bind<OpenNewsPanelButtonView>();
}

/// <summary>The way to the post, on the HUD as soon as there is a postman.</summary>
public sealed class OpenNewsPanelButtonView(
    MainHudView hud, NewsCollectionModel news, IFeatureUnlockCollectionModel features, INotificationBadgesHubModel badges, IOpenPanelService panels)
    : HudPlaceButton(PictureKeys.Post, LocalizationService.Localize("Hud.Post"), FourCornerColor.Of(0x9BE3DA, 0x46A6A2)), IInitializable
{
    /// <summary>
    /// Adds the button to the HUD before subscribing; whether it is seen there is settled by the
    /// last subscription.
    /// </summary>
    public void Initialize()
    {
        Name = "OpenNews";
        hud.Places.Add(this);
        Add(new NotificationBadgeView(badges, NotificationBadgeType.UnreadNews));
        OnClickAsObservable().Subscribe(panels.OpenPanel<NewsPanelView>).AddTo(Lifetime);
        // Waits until the count has been quiet for a frame, so that letters arriving together are
        // compared as a group. It happens once, and later letters do not change the picture.
        news.TotalUnreadNews.Where(count => count > 0).ThrottleFrame(1).SubscribeBlindOnce(TakePictureOfNext).AddTo(Lifetime);
        // Both are needed: news that is enabled and a feature that is unlocked. The button goes
        // again if either ends.
        news.Enabled.CombineUsingAnd(features[FeatureId.News].IsUnlocked).Subscribe(isThere => Active = isThere).AddTo(Lifetime);
    }

    void TakePictureOfNext()
    {
        // The highest priority wins, and the first among equals. With no unread letter MaxBy gives
        // null, and the chain below does nothing, as it does for a letter without a picture.
        var next = news.Models.Where(letter => letter.IsAvailable.Value && !letter.IsRead.Value).MaxBy(letter => letter.Priority);
        next?.NewsImage?.Get().CreateDisposablePromise().AddTo(Lifetime).Then(picture =>
        {
            picture.AddTo(Lifetime, Do.Nothing);
            this.ComesWith(picture.Object!);
        });
    }
}

[Category("News")]
public sealed class NewsCheatsContainer(INewsService news, ICheatNewsPersistence persistence) : ICheatContainer
{
    public void ResetNewsSavedData()
    {
        // Both halves are needed. Without this loop the living models would keep their state, and
        // without the reset of the persistence new models would load the old one.
        foreach (var letter in news.NewsItemModels.OfType<ICheatNewsItemModel>()) letter.Reset();
        persistence.Reset();
    }
}
