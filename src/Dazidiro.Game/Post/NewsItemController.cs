/*
 * Joins one INewsItemModel to one NewsItemView, with the whole work done in the constructor.
 * Rewards and end date are read once, while the read and claimed states stay subscribed until the
 * view's Lifetime ends.
 */
using System.Reactive.Linq;
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;
using Dazidiro.Shop;
using Dazidiro.Ui;

namespace Dazidiro.Post;

/// <summary>Writes a letter on its sheet, and keeps its time running.</summary>
public sealed class NewsItemController
{
    public interface IFactory : IFactory<INewsItemModel, NewsItemView, NewsItemController>;

    public sealed class Factory(CustomFactory factory)
        : CustomFactory<INewsItemModel, NewsItemView, NewsItemController, NewsItemController>(factory), IFactory;

    const int TimeUnits = 3;

    public NewsItemController(INewsItemModel model, NewsItemView view, IGameItemContainerFactory gameItems, IServerTimeBroadcastService time)
    {
        var lifetime = view.Lifetime;
        view.HeaderText.Text = TagParser.ReplaceTags(ShopOfferTexts.TextOf(model.Header));
        view.SubHeaderText.SetText(() => TagParser.ReplaceTags(ShopOfferTexts.TextOf(model.SubHeader)));
        view.ContentText.SetText(() => TagParser.ReplaceTags(ShopOfferTexts.TextOf(model.Content)));
        view.NewsImage.Key = PictureKeys.Speaker("Kito", "Happy"); // unless it has one
        model.NewsImage.GetAsync(view.NewsImage, lifetime).Forget();

        // Must come before the container is used below. For more than 3 rewards the setter puts a
        // new GameItemContainerView in place of the old one, and tiles created earlier would stay
        // in the hidden one.
        view.RewardsCount = model.RewardsCount.Value;
        // Taken once for the tiles; a claim made while the sheet lies open reaches them through
        // PlayClaimed.
        var state = model.IsClaimed.Value ? GameItemClaimState.Claimed : GameItemClaimState.Claimable;
        gameItems.Create(model.NewsRewards.Select(reward => new GameItemViewDto(reward) { ClaimState = state }), view.GameItemContainerView, lifetime);
        model.IsClaimed.IfSwitchedToTrue().SubscribeBlind(view.PlayClaimed).AddTo(lifetime);

        model.IsRead.Subscribe(isRead => view.IsNew = !isRead).AddTo(lifetime);
        // Without an end date the pill stays hidden and the clock is not subscribed to.
        view.TimerView.Active = model.ExpiresAt is not null;
        if (model.ExpiresAt is { } end)
            time.SecondPrecisionUtcNow.Select(now => LocalizationService.TimeLeft((end - now).TotalSeconds, TimeUnits))
                .Subscribe(left => view.TimerView.Time = left).AddTo(lifetime);
    }
}
