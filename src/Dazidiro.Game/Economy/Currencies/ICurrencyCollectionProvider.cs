namespace Dazidiro.Economy;

public interface ICurrencyCollectionProvider
{
    /// <summary>The premium currency is the same in every stage.</summary>
    ICurrencyModel this[CurrencyType type, StageId stageId] { get; }
}
