/*
 * Turns rewards into GameItemView tiles, singly or to fill a GameItemContainerView. The overload
 * for rewards wraps each in a GameItemViewDto and calls the one for DTOs, which makes each tile
 * with the single Create and adds captions. The single Create sets icon, rarity and claim state,
 * then chooses the text by display type and kind of item. Tiles and their text subscriptions are
 * tied to the disposer passed in, so it must live as long as the tiles are shown.
 */
using Dazidiro.Economy;
using Dazidiro.Inventory;

namespace Dazidiro.Ui;

public enum GameItemClaimState
{
    Default = 0,
    Claimable = 1,
    Claimed = 2,
}

/// <summary>What a tile shows.</summary>
public sealed record GameItemViewDto(IRewardItem RewardItem)
{
    public GameItemClaimState ClaimState { get; init; }
    /// <summary>
    /// Follows the kind of item unless the initializer sets another, as the overload for rewards
    /// does to get captions.
    /// </summary>
    public DisplayType DisplayType { get; init; } = RewardItem.GameItemType.ToDisplayType();

    /// <summary>Chance to get it, for contents of boxes; 1 is certain.</summary>
    public float Probability { get; init; }
}

/// <summary>Makes the tiles of all screens that show rewards. They end with the scope.</summary>
public interface IGameItemContainerFactory
{
    /// <summary>One tile, to be put anywhere.</summary>
    GameItemView Create(GameItemViewDto viewDto, IDisposer disposer);

    /// <summary>Fills the container; what is in it already stays.</summary>
    void Create(IEnumerable<GameItemViewDto> viewDtos, GameItemContainerView view, IDisposer disposer);
    void Create(IEnumerable<IRewardItem> rewards, GameItemContainerView view, IDisposer disposer);
}

public sealed class GameItemContainerFactory(
    IGameItemRarityProvider rarities, IGameItemLocalizationResolver texts, IInstantCurrencyEstimationProviderCollection instantCash,
    IInstantBoltModel instantBolts) : IGameItemContainerFactory
{
    public GameItemView Create(GameItemViewDto viewDto, IDisposer disposer)
    {
        var item = viewDto.RewardItem;
        var view = new GameItemView(GameItemVisualsResolver.GetIconSprite(item.GameItemType, item.SubType), rarities.GetRarity(item.GameItemType, item.SubType))
        {
            IsClaimed = viewDto.ClaimState == GameItemClaimState.Claimed,
            ShowOuterGlow = viewDto.ClaimState == GameItemClaimState.Claimable,
        };
        view.AddTo(disposer);
        // The display type is asked before the kind, so instant cash shown as a gacha item gets
        // its text from ChanceText and not from a live estimate. The kinds excluded in the last
        // branch keep the empty text.
        if (viewDto.DisplayType == DisplayType.GachaItem) view.Text = ChanceText(item, viewDto.Probability);
        else if (item.GameItemType == GameItemType.InstantCash)
            instantCash[item.SubType].GetFormatedInstantCashEstimationObservable(item.Amount).Subscribe(text => view.Text = text).AddTo(disposer);
        else if (item.GameItemType == GameItemType.InstantSuperTruckCurrency)
            instantBolts.GetFormatedAmountObservable(item.Amount).Subscribe(text => view.Text = text).AddTo(disposer);
        else if (item.GameItemType is not (GameItemType.PermanentBoost or GameItemType.EventStatue or GameItemType.NoAdsPermanent
            or GameItemType.SeasonPassTicket)) view.Text = texts.GetRewardAmountText(item);
        return view;
    }

    public void Create(IEnumerable<GameItemViewDto> viewDtos, GameItemContainerView view, IDisposer disposer)
    {
        foreach (var dto in viewDtos)
        {
            var tile = view.Add(Create(dto, disposer));
            if (dto.DisplayType == DisplayType.SpriteWithOutsideDescription && view.Captions is { } style)
                tile.SetCaption(texts.GetRewardName(dto.RewardItem), style);
        }
    }

    public void Create(IEnumerable<IRewardItem> rewards, GameItemContainerView view, IDisposer disposer) => Create(rewards.Select(reward =>
        view.Captions is null ? new GameItemViewDto(reward) : new(reward) { DisplayType = DisplayType.SpriteWithOutsideDescription }), view, disposer);

    static string ChanceText(IRewardItem item, float probability)
    {
        // What isn't a random card shows its amount whatever the probability. A random card with
        // 0.25 shows a percentage, and with 1 or more its amount.
        if (!item.GameItemType.IsRandomCard()) return LocalizationService.CurrencyAmount(item.Amount);
        return probability >= 1 ? LocalizationService.AmountTimesX(item.Amount) : LocalizationService.Percentage(probability);
    }
}
