/*
 * Holds the permanent flag and the end of the ad-free time as properties whose changes are written
 * back to the savegame. ExtendDuration and SetPermanent move the end, and a forward step of the
 * server's date carries it along if the time began in this session.
 */
using System.Reactive.Linq;
using Dazidiro.Savegames;

namespace Dazidiro.Ads;

public interface INoAdsPersistence
{
    IReadOnlyReactiveProperty<bool> IsPermanent { get; }
    IReadOnlyReactiveProperty<DateTime> ExpirationDate { get; }
    void ExtendDuration(double days);
    void SetPermanent();
}

public sealed class NoAdsPersistence : AbstractPersistence, INoAdsPersistence
{
    readonly IServerTimeService serverTime;
    readonly IReactiveProperty<bool> isPermanent;
    bool beganNow; // since the game started; if its date was wrong, so is the end

    public NoAdsPersistence(NoAdsSavegame savegame, IServerTimeService serverTime, IDisposer disposer) : base(disposer)
    {
        this.serverTime = serverTime;
        isPermanent = CreateSyncedProperty(savegame.IsPermanent, value => savegame.IsPermanent = value);
        ExpirationDate = CreateSyncedProperty(savegame.ExpirationDate, value => savegame.ExpirationDate = value);
        // The comparison with the latest date keeps the addition below from overflowing.
        serverTime.OnDateSet.Where(moved => moved > TimeSpan.Zero && beganNow && ExpirationDate.Value < DateTime.MaxValue - moved)
            .Subscribe(moved => ExpirationDate.Value += moved).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<bool> IsPermanent => isPermanent;
    public IReactiveProperty<DateTime> ExpirationDate { get; }
    IReadOnlyReactiveProperty<DateTime> INoAdsPersistence.ExpirationDate => ExpirationDate;

    /// <summary>From the end of what he has, or from now on.</summary>
    public void ExtendDuration(double days)
    {
        // Must be tested before the end is changed. Once true it stays true for the session.
        beganNow |= ExpirationDate.Value < serverTime.UtcNow;
        // With 2 days left, 3 more end 5 days from now; with none left, 3 days from now.
        var start = SystemTimeUtility.MaxTimestamp(ExpirationDate.Value, serverTime.UtcNow);
        // AddDays would throw beyond the latest date, so longer spans end exactly there.
        var most = (DateTime.MaxValue - start).TotalDays;
        ExpirationDate.Value = days < most ? start.AddDays(days) : DateTime.SpecifyKind(DateTime.MaxValue, DateTimeKind.Utc);
    }

    public void SetPermanent()
    {
        if (isPermanent.Value) return;
        isPermanent.Value = true;
        ExpirationDate.Value = DateTime.SpecifyKind(DateTime.MaxValue, DateTimeKind.Utc);
    }
}
