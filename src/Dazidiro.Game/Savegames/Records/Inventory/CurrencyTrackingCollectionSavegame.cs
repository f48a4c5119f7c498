namespace Dazidiro.Savegames;

/// <summary>How much of a currency was earned in a stage since somebody began to count.</summary>
public sealed class CurrencyTrackingCollectionSavegame : CollectionSavegame<StageCurrencyTrackingSavegame>;

public sealed class StageCurrencyTrackingSavegame
{
    public StageId StageId;
    public CurrencyType CurrencyType;
    public double Amount;
}
