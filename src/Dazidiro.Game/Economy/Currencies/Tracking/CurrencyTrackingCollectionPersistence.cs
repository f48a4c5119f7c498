/*
 * Keeps a saved total for each pair of stage and currency, which trackers find or create through
 * GetOrAdd. A wrapper shows the saved amount as a reactive property and writes changes back to its
 * record. The collection holds the wrappers beside the list of records, and both must stay in
 * step.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Savegames;

namespace Dazidiro.Economy;

/// <summary>How much of a currency was earned in a stage since its tracking began, whatever was spent.</summary>
public interface IStageCurrencyTrackingPersistence : IPerStagePersistence<StageCurrencyTrackingSavegame>
{
    CurrencyType CurrencyType { get; }
    IReactiveProperty<double> Amount { get; }
}

public sealed class StageCurrencyTrackingPersistence : AbstractPersistence, IStageCurrencyTrackingPersistence
{
    public StageCurrencyTrackingPersistence(StageCurrencyTrackingSavegame savegame, IDisposer disposer) : base(disposer)
    {
        Savegame = savegame;
        Amount = CreateSyncedAmount(savegame.Amount, value => savegame.Amount = value);
    }

    public StageCurrencyTrackingSavegame Savegame { get; }
    public StageId StageId => Savegame.StageId;
    public CurrencyType CurrencyType => Savegame.CurrencyType;
    public IReactiveProperty<double> Amount { get; }
}

public interface ICurrencyTrackingCollectionPersistence
{
    IStageCurrencyTrackingPersistence GetOrAdd(StageId stageId, CurrencyType currencyType);
    void RemoveAll(StageId stageId, CurrencyType currencyType);
}

public sealed class CurrencyTrackingCollectionPersistence(
    CurrencyTrackingCollectionSavegame savegame, IFactory<StageCurrencyTrackingSavegame, StageCurrencyTrackingPersistence> factory, IDisposer disposer)
    : CollectionPersistence<StageCurrencyTrackingPersistence, StageCurrencyTrackingSavegame>(savegame, factory, disposer),
        ICurrencyTrackingCollectionPersistence
{
    /// <summary>
    /// Adds a record only if the pair has none, so a total from an earlier session is continued and
    /// not begun again at 0.
    /// </summary>
    public IStageCurrencyTrackingPersistence GetOrAdd(StageId stageId, CurrencyType currencyType) =>
        Persistences.Find(persistence => IsOf(persistence.Savegame, stageId, currencyType)) ?? Add(new() { StageId = stageId, CurrencyType = currencyType });

    public void RemoveAll(StageId stageId, CurrencyType currencyType)
    {
        // Both lists have to be cleared: GetOrAdd would find a wrapper left behind, with its old
        // total, and a record left behind would stay in the savegame.
        Persistences.RemoveAll(persistence => IsOf(persistence.Savegame, stageId, currencyType));
        Savegame.Savegames.RemoveAll(record => IsOf(record, stageId, currencyType));
    }

    /// <summary>
    /// Stage and currency must both match, as one stage can have a record for each of several
    /// currencies.
    /// </summary>
    static bool IsOf(StageCurrencyTrackingSavegame record, StageId stageId, CurrencyType currencyType) =>
        record.StageId == stageId && record.CurrencyType == currencyType;
}
