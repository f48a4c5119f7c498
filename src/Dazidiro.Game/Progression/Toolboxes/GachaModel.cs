using System.Reactive.Linq;
using Dazidiro.Balance;
using Dazidiro.Economy;
using Dazidiro.Inventory;

namespace Dazidiro.Progression;

public interface IGachaModel
{
    /// <summary>Opens so many boxes, one after the other.</summary>
    void CollectGacha(int subType, int amount);
}

/// <summary>
/// Opens every box as soon as the player gets it. What was in it is his at once; that it is still shut and jumps is only
/// shown, so nothing is lost if he leaves in the middle.
/// </summary>
public sealed class GachaModel : IGachaModel
{
    const int Lots = 1_000_000;

    readonly IGachaDataProvider gachaDataProvider;
    readonly IGameItemProcessorFacade gameItemProcessorFacade;
    readonly IStageCurrencyProvider stageCurrencyProvider;
    readonly ICurrentStage currentStage;
    readonly IGameBalanceProvider gameBalanceProvider;
    readonly IGameItemData gameItemData;
    readonly IRandomRangeProvider chance;
    readonly ILogger logger;

    public GachaModel(
        IGachaDataProvider gachaDataProvider, IGameItemCollectionModel gameItems, IGameItemProcessorFacade gameItemProcessorFacade,
        IStageCurrencyProvider stageCurrencyProvider, ICurrentStage currentStage, IGameBalanceProvider gameBalanceProvider, IGameItemData gameItemData,
        IRandomRangeProvider chance, ILogger logger, IDisposer disposer)
    {
        this.gachaDataProvider = gachaDataProvider;
        this.gameItemProcessorFacade = gameItemProcessorFacade;
        this.stageCurrencyProvider = stageCurrencyProvider;
        this.currentStage = currentStage;
        this.gameBalanceProvider = gameBalanceProvider;
        this.gameItemData = gameItemData;
        this.chance = chance;
        this.logger = logger;
        gameItems.OfType(GameItemType.Gacha).ToObservable().Concat(gameItems.OnGameItemModelLazyCreated)
            .Where(item => item.GameItemType == GameItemType.Gacha)
            .Subscribe(box => box.Amount.RegisterIncreaseDelta().Subscribe(added => CollectGacha(box.SubType, (int)added)).AddTo(disposer)).AddTo(disposer);
    }

    public void CollectGacha(int subType, int amount)
    {
        if (gachaDataProvider.GetToolbox(subType) is not { } toolbox) logger.Error("Nobody knows what is in box {0}", subType);
        else for (var i = 0; i < amount; i++) gameItemProcessorFacade.Process(CreateRewardDto(toolbox));
    }

    RewardDto CreateRewardDto(GachaToolboxDto toolbox) =>
        new(toolbox.Id, RewardFeedbackType.Toolbox, [.. toolbox.GachaItems.Where(RollForItem).SelectMany(CreateRewardItems)]);

    bool RollForItem(GachaItemDto item) => chance.Range(0, Lots) < item.Probability * Lots;

    /// <summary>Each random card is drawn for itself. What belongs to a junkyard belongs to this one.</summary>
    IEnumerable<IRewardItem> CreateRewardItems(GachaItemDto item) => item.GameItemType switch
    {
        GameItemType.RandomTruckCard when item.Rarity == Rarity.Event => DrawEventClassics(item.Amount),
        var card when card.IsRandomCard() => item.Amount.TimesSelect(() => new RewardItem(card, (int)item.Rarity, 1)),
        var currency when currency.IsCurrency() => [stageCurrencyProvider.CreateRewardItem(currency.ToCurrency(), item.Amount)],
        var type and (GameItemType.SkillPoint or GameItemType.Worker or GameItemType.InstantCash or GameItemType.InstantSuperTruckCurrency) =>
            [new RewardItem(type, (int)currentStage.CurrentId.Value, item.Amount)],
        _ => TakeFromCatalogue(item),
    };

    /// <summary>Boxes also come from afar: what nobody could use would lie in the savegame for ever.</summary>
    IEnumerable<IRewardItem> TakeFromCatalogue(GachaItemDto item)
    {
        try
        {
            return [gameItemData.CreateRewardItem(gameItemData.GetId(item.GameItemType, subType: 0), item.Amount)];
        }
        catch (KeyNotFoundException e)
        {
            logger.Error("A box goes without one of its prizes: {0}", e.Message);
            return [];
        }
    }

    /// <summary>Only in a box one meets them; as any other reward they come to whoever has them already.</summary>
    IEnumerable<IRewardItem> DrawEventClassics(int amount)
    {
        var data = gameBalanceProvider.CurrentBalance.Value.SuperTruckDataProvider;
        int[] classics = [.. data.AllSuperTruckIds.Where(id => data.GetRarity(id) == Rarity.Event)];
        return classics.Length == 0 ? [] : amount.TimesSelect(() => new RewardItem(GameItemType.TruckCard, classics.Random(), 1));
    }
}
