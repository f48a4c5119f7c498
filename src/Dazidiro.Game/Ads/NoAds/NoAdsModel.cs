/*
 * Turns growing amounts of two inventory items into time without ads, which the persistence keeps.
 * IsActive holds while the flag is set or the end lies after the server's time, and is reckoned
 * anew when either of them changes.
 */
using System.Reactive.Linq;
using Dazidiro.Inventory;

namespace Dazidiro.Ads;

/// <summary>Quiet Days and Quiet for Good. That days have run out is noticed when the game is loaded anew.</summary>
public sealed class NoAdsModel : INoAdsModel
{
    readonly INoAdsPersistence persistence;
    readonly ICustomLifecycle grants;

    public NoAdsModel(INoAdsPersistence persistence, IGameItemCollectionModel gameItems, IServerTimeService serverTime, IDisposer disposer)
    {
        this.persistence = persistence;
        grants = CustomLifecycle.Create(disposer);
        IsActive = persistence.IsPermanent.CombineUsingOr(persistence.ExpirationDate.Select(end => serverTime.UtcNow < end)).ToReactiveProperty()
            .AddTo(disposer);
        // Whoever has it for good gains nothing from further items, so they are not watched.
        if (IsPermanent.Value) return;
        // Only the increase counts: from 2 items to 5 adds 3 days.
        gameItems[GameItemType.NoAds, 0].Amount.RegisterIncreaseDelta().Subscribe(persistence.ExtendDuration).AddTo(grants);
        gameItems[GameItemType.NoAdsPermanent, 0].Amount.RegisterIncrease().SubscribeBlind(SetPermanent).AddTo(grants);
    }

    public IReadOnlyReactiveProperty<bool> IsActive { get; }
    public IReadOnlyReactiveProperty<bool> IsPermanent => persistence.IsPermanent;

    public void SetPermanent()
    {
        grants.Reset();
        persistence.SetPermanent();
    }
}
