/*
 * Runs one season against the service's clock: each tick recomputes the seconds to start and end
 * and moves the state from Inactive over Announced and Active to Expired and Done.
 * SeasonPassMetaModel only passes on the saved dates, theme and offers, so dates that change
 * through the tracking model go into the persistence and count from the next tick. What the player
 * has seen or closed is kept in the persistence too; the state itself is worked out anew from the
 * dates when the model is made.
 */
using System.Reactive.Linq;
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;
using Dazidiro.Remote;

namespace Dazidiro.Seasons;

public interface ISeasonPassModel
{
    ISeasonPassMetaModel MetaModel { get; }
    ISeasonPassProgressModel ProgressModel { get; }

    /// <summary>In seconds, never below 0; so is <see cref="StartsInTime"/>.</summary>
    IReadOnlyReactiveProperty<double> EndsInTime { get; }
    IReadOnlyReactiveProperty<double> StartsInTime { get; }
    IReadOnlyReactiveProperty<EventState> State { get; }

    /// <summary>It has been closed with the player, who keeps everything that he has earned.</summary>
    IReadOnlyReactiveProperty<bool> EventEnded { get; }
    bool IsFirstTimeEnterSeasonPass { get; }
    bool HasSeenEndPopup { get; }
    void MarkSeasonPassAsEntered();
    void MarkEventEndPopupAsSeen();
    void MarkEventAsEnded();
}

public interface ISeasonPassCheatModel
{
    void SetAsExpired();
}

/// <summary>A season on the service's clock. What is over does not begin again, whatever the service then says.</summary>
public sealed class SeasonPassModel : ISeasonPassModel, ISeasonPassCheatModel
{
    public sealed class Factory(CustomFactory factory) : CustomFactory<ISeasonPassPersistence, IDisposer, ISeasonPassModel, SeasonPassModel>(factory);

    readonly ISeasonPassPersistence persistence;
    readonly ReactiveProperty<EventState> state;

    public SeasonPassModel(
        ISeasonPassPersistence persistence, IDisposer disposer, IFactory<ISeasonPassMetaPersistence, ISeasonPassMetaModel> metaModels,
        IFactory<int, ISeasonPassProgressPersistence, IDisposer, ISeasonPassProgressModel> progressModels, ISeasonPassTrackingModel tracking,
        IServerTimeBroadcastService time)
    {
        this.persistence = persistence;
        MetaModel = metaModels.Create(persistence.MetaPersistence);
        // MetaModel has to exist by now: its SeasonPassId goes in here, and GetState below reads
        // its dates.
        ProgressModel = progressModels.Create(MetaModel.SeasonPassId, persistence.ProgressPersistence, disposer);
        var now = time.SecondPrecisionUtcNow;
        state = new ReactiveProperty<EventState>(GetState(now.Value)).AddTo(disposer);
        // Only this season's own id gets through. The update changes the dates that MetaModel
        // reads, so no model has to be rebuilt.
        tracking.OnSeasonUpdated.Merge(tracking.OnSeasonAdded) // one that was withdrawn may come back
            .Where(season => season.ServerId == MetaModel.Id).Subscribe(persistence.Update).AddTo(disposer);
        StartsInTime = now.Select(moment => SecondsTo(MetaModel.StartAtUtc, moment)).ToReactiveProperty().AddTo(disposer);
        EndsInTime = now.Select(moment => SecondsTo(MetaModel.EndAtUtc, moment)).ToReactiveProperty().AddTo(disposer);
        // Expired and Done never ask the dates again, so an end that is put off does not revive
        // the season. Expired waits until EventEnded is set and turns to Done at the following
        // tick. The other states are recomputed, so a start that is put off can take Active back
        // to Announced.
        now.Subscribe(moment => state.Value = state.Value switch
        {
            EventState.Expired => EventEnded.Value ? EventState.Done : EventState.Expired,
            EventState.Done => EventState.Done,
            _ => GetState(moment),
        }).AddTo(disposer);
    }

    public ISeasonPassMetaModel MetaModel { get; }
    public ISeasonPassProgressModel ProgressModel { get; }
    public IReadOnlyReactiveProperty<double> EndsInTime { get; }
    public IReadOnlyReactiveProperty<double> StartsInTime { get; }
    public IReadOnlyReactiveProperty<EventState> State => state;
    public IReadOnlyReactiveProperty<bool> EventEnded => persistence.FlagPersistence.IsEventFullyDone;
    public bool IsFirstTimeEnterSeasonPass => persistence.IsFirstEnterEvent.Value;
    public bool HasSeenEndPopup => persistence.FlagPersistence.HasSeenEventEndedPopup.Value;

    public void MarkSeasonPassAsEntered() => persistence.IsFirstEnterEvent.Value = false;
    public void MarkEventEndPopupAsSeen() => persistence.FlagPersistence.HasSeenEventEndedPopup.Value = true;
    /// <summary>
    /// Changes only the saved flag; State follows with a later tick, and only from Expired.
    /// </summary>
    public void MarkEventAsEnded() => persistence.FlagPersistence.IsEventFullyDone.Value = true;
    /// <summary>
    /// Holds against the clock, as a tick leaves Expired only for Done.
    /// </summary>
    public void SetAsExpired() => state.Value = EventState.Expired;

    /// <summary>
    /// Asks from the end backwards, so the first match is the latest phase reached. With a start at
    /// 10:00:00 and an end at 11:00:00, the season is Active from 10:00:00 up to and including
    /// 11:00:00, and Expired at 11:00:01.
    /// </summary>
    EventState GetState(DateTime now) =>
        now > MetaModel.EndAtUtc ? EventState.Expired
        : now >= MetaModel.StartAtUtc ? EventState.Active
        : now >= MetaModel.AnnounceAtUtc ? EventState.Announced
        : EventState.Inactive;

    /// <summary>
    /// An end at 12:00:00 gives 90 at 11:58:30 and 0 from 12:00:00 on, where the difference would
    /// turn negative.
    /// </summary>
    static double SecondsTo(DateTime moment, DateTime now) => Math.Max(0, (moment - now).TotalSeconds);
}

public interface ISeasonPassMetaModel
{
    string Id { get; }
    int SeasonPassId { get; }
    DateTime AnnounceAtUtc { get; }
    DateTime StartAtUtc { get; }
    DateTime EndAtUtc { get; }
    SeasonPassTheme Theme { get; }
    IReadOnlyReactiveProperty<string> PremiumOfferStoreId { get; }
    IReadOnlyReactiveProperty<string> UltimateOfferStoreId { get; }
}

public sealed class SeasonPassMetaModel(ISeasonPassMetaPersistence persistence) : ISeasonPassMetaModel
{
    public sealed class Factory(CustomFactory factory) : CustomFactory<ISeasonPassMetaPersistence, ISeasonPassMetaModel, SeasonPassMetaModel>(factory);

    public string Id => persistence.Id;
    public int SeasonPassId => persistence.SeasonPassId;
    public DateTime AnnounceAtUtc => persistence.AnnounceAtUtc;
    public DateTime StartAtUtc => persistence.StartAtUtc;
    public DateTime EndAtUtc => persistence.EndAtUtc;
    public SeasonPassTheme Theme => persistence.Theme;
    public IReadOnlyReactiveProperty<string> PremiumOfferStoreId => persistence.PremiumOfferStoreId;
    public IReadOnlyReactiveProperty<string> UltimateOfferStoreId => persistence.UltimateOfferStoreId;
}
