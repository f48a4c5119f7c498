using System.ComponentModel;
using System.ComponentModel.DataAnnotations;
using System.Globalization;
using Dazidiro.Balance;
using Dazidiro.Economy;

namespace Dazidiro.Inventory;

/// <summary>Anything that the player can have, chosen by its id in the balance sheets or by what it is.</summary>
[ColorCategory("Game Items", CategoryColors.Economy)]
public sealed class GameItemCheatContainer(
    IGameItemData catalogue, IGameItemCollectionModel gameItems, IStageCurrencyProvider currencies, ICurrentStage currentStage,
    IGameItemProcessorFacade gameItemProcessor, ILogger logger) : ICheatContainer
{
    const double MoreThanAnybodyNeeds = 9e99;

    GameItemType type;
    int? subType = (int)currentStage.CurrentId.Value;

    [Sort(0)]
    public string GameItemId
    {
        get => Text(Entry?.Id);
        set
        {
            if (!Read(value, out var id)) return;
            if (catalogue.Has(id)) (type, subType) = (catalogue.Get(id).GameItemType, Here(catalogue.Get(id).SubType));
            else logger.Error("No item has the id {0}", id);
        }
    }

    [Sort(2), Range(0, double.MaxValue)] public double Amount { get; set; }

    [Sort(10)]
    public GameItemType GameItemType
    {
        get => type;
        set => (type, subType) = (value, value == GameItemType.PremiumCurrency ? StageConstants.SharedStageSubtype : value.IsCurrency() ? Stage : null);
    }

    /// <summary>Which one of its kind: a manager, a classic, a box, or the junkyard to which it belongs.</summary>
    [Sort(11)]
    public string SubType
    {
        get => Text(subType);
        set
        {
            if (Read(value, out var chosen)) subType = chosen;
        }
    }

    [Sort(12)]
    public string OwnedAmount => Owned is { } owned
        ? Numbers.Minified(owned.Amount.Value) + (owned.HasMaxAmount ? ", the most there can be" : "") : "";

    /// <summary>Switched off, a radio stays the player's and raises no income: what would he earn without it?</summary>
    [Sort(13)]
    public bool IsEnabled
    {
        get => Owned is not { IsEnabled.Value: false };
        set => (Selected() as AbstractGameItemModel)?.SetIsEnabled(value);
    }

    int Stage => (int)currentStage.CurrentId.Value;
    IGameItemModel? Owned => gameItems.OfType(type).FirstOrDefault(item => item.SubType == subType);

    /// <summary>What the sheets say of it.</summary>
    GameItem? Entry => catalogue.All().FirstOrDefault(item => item.GameItemType == type && Here(item.SubType) == subType);

    [Sort(3)]
    public void AddGameItemAmount()
    {
        if (Selected() is { } item && !item.TryAddAmount(Amount)) logger.Error("Nobody can have more than {0} of {1}", item.MaxAmount, type);
    }

    /// <summary>Doubles it, with a show.</summary>
    [Sort(3)]
    public void AddGameItemAmountWithParticles()
    {
        if (Selected() is not { } item) return;
        if (type.CanFly())
            gameItemProcessor.Process(new(RewardFeedbackType.CurrencyParticles, new RewardItem(type, item.SubType, item.Amount.Value)));
        else logger.Error("{0} does not fly", type);
    }

    [Sort(3)] public void SetGameItemAmount() => (Selected() as IDebugGameItemModel)?.SetAmount(Amount);

    /// <summary>To the least that one can have of it.</summary>
    [Sort(3)] public void ResetGameItem() => (Selected() as IDebugGameItemModel)?.Reset();

    [Sort(20), DisplayName("$$ Give Me All Currencies $$")]
    public void GiveMeAllCurrencies()
    {
        EnumHelper<CurrencyType>.ForEach(GiveMore);
        GiveMeSomeNormalCash();
    }

    [Sort(21), DisplayName("$$ Give Me 3h Idle Cash $$")]
    public void GiveMeSomeNormalCash() => gameItems[GameItemType.InstantCash, 0].AddAmount(TimeUtils.HoursToMinutes(3));

    [Sort(22), DisplayName("$$ Give Me All Normal Cash $$")]
    public void GiveMeAllNormalCash() => GiveMore(CurrencyType.Cash);

    void GiveMore(CurrencyType currency) => (currencies[currency] as IDebugCurrencyModel)?.SetAmount(MoreThanAnybodyNeeds);

    int Here(int subType) => subType == StageConstants.MainProgressionStageSubtype ? Stage : subType;

    /// <summary>Made only when it is changed: items that nobody knows would lie in the savegame for ever.</summary>
    IGameItemModel? Selected()
    {
        if (subType is { } which && (type.IsCurrency() || Entry is not null) && !type.IsRandomCard()) return gameItems[type, which];
        logger.Error("Can not set game item amount because the game item can not be found!");
        return null;
    }

    static string Text(int? number) => number?.ToString(CultureInfo.InvariantCulture) ?? "";
    static bool Read(string text, out int number) => int.TryParse(text, CultureInfo.InvariantCulture, out number);
}
