/*
 * Ties three amounts of a stage to its savegame, each built from the saved value and a setter that
 * writes it back. The income rate is fed only with values above 0, so a rate not yet known does
 * not wipe out the last one.
 */
using Dazidiro.Savegames;

namespace Dazidiro.Economy;

public interface IIdleCashPersistence
{
    /// <summary>What the junkyard earned when it was last played, for those who pay it minutes of income from elsewhere.</summary>
    IReactiveProperty<double> ActiveCashPerSecond { get; }

    /// <summary>
    /// Belongs with UnclaimedIdleSeconds: IdleCashModel derives it from them and clears both
    /// together.
    /// </summary>
    IReactiveProperty<double> UnclaimedIdleCash { get; }
    IReactiveProperty<double> UnclaimedIdleSeconds { get; }
}

public sealed class IdleCashPersistence : AbstractPersistence, IIdleCashPersistence
{
    public IdleCashPersistence(IdleCashSavegame savegame, IDisposer disposer) : base(disposer)
    {
        ActiveCashPerSecond = CreateSyncedAmount(savegame.ActiveCashPerSecond, value => savegame.ActiveCashPerSecond = value);
        UnclaimedIdleCash = CreateSyncedAmount(savegame.UnclaimedIdleCash, value => savegame.UnclaimedIdleCash = value);
        UnclaimedIdleSeconds = CreateSyncedAmount(savegame.UnclaimedIdleSeconds, value => savegame.UnclaimedIdleSeconds = value);
    }

    public IReactiveProperty<double> ActiveCashPerSecond { get; }
    public IReactiveProperty<double> UnclaimedIdleCash { get; }
    public IReactiveProperty<double> UnclaimedIdleSeconds { get; }
}
