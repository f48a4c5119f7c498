/*
 * Holds the saved current season and the earlier ones that may still return. The constructor opens
 * what the savegame has; SetSeason swaps the season and publishes a new persistence, from which
 * SeasonPassFeatureModel builds its model. SeasonPassSavegameFactory turns a remote season into a
 * new savegame, and SeasonPassPersistenceFactory wraps a savegame, or null, as an optional.
 */
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;
using Dazidiro.Remote;
using Dazidiro.Savegames;

namespace Dazidiro.Seasons;

/// <summary>The season of the moment, if there is one.</summary>
public interface ISeasonPassFeaturePersistence
{
    IReadOnlyReactiveProperty<IOptional<ISeasonPassPersistence>> CurrentPersistence { get; }

    /// <summary>Begins a season, or goes on with an earlier one if the calendar has it again.</summary>
    void SetSeason(IOptional<IRemoteEvent<SeasonPassAppearance>> remoteSeason);
}

public sealed class SeasonPassFeaturePersistence : ISeasonPassFeaturePersistence
{
    readonly SeasonPassFeatureSavegame savegame;
    readonly ISeasonPassPersistenceFactory persistences;
    readonly ISeasonPassSavegameFactory savegames;
    readonly CertainPast past;
    readonly ReactiveProperty<IOptional<ISeasonPassPersistence>> currentPersistence;

    public SeasonPassFeaturePersistence(
        SeasonPassFeatureSavegame savegame, ISeasonPassPersistenceFactory persistences, ISeasonPassSavegameFactory savegames, CertainPast past,
        IDisposer disposer)
    {
        this.savegame = savegame;
        this.persistences = persistences;
        this.savegames = savegames;
        this.past = past;
        // Clears only the earlier seasons. A current one that ended while the game was closed
        // stays, so it can still be closed with the player.
        ForgetWhatIsOver();
        currentPersistence = new ReactiveProperty<IOptional<ISeasonPassPersistence>>(persistences.CreateOptional(savegame.CurrentSeason)).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<IOptional<ISeasonPassPersistence>> CurrentPersistence => currentPersistence;

    public void SetSeason(IOptional<IRemoteEvent<SeasonPassAppearance>> remoteSeason)
    {
        var (next, earlier) = (remoteSeason.Match(savegames.Create, () => null!), savegame.EarlierSeasons);
        // The current season joins the earlier ones before the search, so setting the same season
        // again finds it: with 300 points under id A, a new A goes on at 300 and leaves no second
        // A in the list. For an empty optional next is null, and the current season is merely put
        // by.
        if (savegame.CurrentSeason is { } current) earlier.Add(current);
        if (next is not null && earlier.Find(season => season.MetaSavegame.Id == next.MetaSavegame.Id) is { } begun)
        {
            // Tasks, progress and the first-entry mark move over as they are; dates, offers and
            // flags are those of the new savegame.
            earlier.Remove(begun);
            (next.TaskCollectionSavegame, next.ProgressSavegame, next.FirstTimeEnterEvent) =
                (begun.TaskCollectionSavegame, begun.ProgressSavegame, begun.FirstTimeEnterEvent);
        }
        savegame.CurrentSeason = next;
        // Only now, after the search: a season whose saved end has passed but which the service
        // has prolonged still keeps its progress.
        ForgetWhatIsOver();
        // Comes last, because subscribers build on the savegame as soon as the value changes.
        currentPersistence.Value = persistences.CreateOptional(next);
    }

    void ForgetWhatIsOver() => savegame.EarlierSeasons.RemoveAll(season => past.Includes(season.MetaSavegame.EndAtUtc));
}

public interface ISeasonPassSavegameFactory
{
    SeasonPassSavegame Create(IRemoteEvent<SeasonPassAppearance> remoteSeason);
}

public sealed class SeasonPassSavegameFactory(IServerTimeBroadcastService time) : ISeasonPassSavegameFactory
{
    /// <summary>
    /// Tasks count as last reset on the service's current day: a season made at 14:30 carries that
    /// day's midnight.
    /// </summary>
    public SeasonPassSavegame Create(IRemoteEvent<SeasonPassAppearance> remoteSeason) => new()
    {
        MetaSavegame = new()
        {
            Id = remoteSeason.ServerId,
            Version = remoteSeason.Version,
            IsLocal = remoteSeason.IsLocal,
            AnnounceAtUtc = remoteSeason.AnnouncedAt,
            StartAtUtc = remoteSeason.StartAt,
            EndAtUtc = remoteSeason.EndAt,
            SeasonPassId = remoteSeason.Appearance.SeasonPassId,
            Theme = remoteSeason.Appearance.Theme,
            PremiumOfferStoreId = remoteSeason.Appearance.PremiumOfferStoreId,
            UltimateOfferStoreId = remoteSeason.Appearance.UltimateOfferStoreId,
        },
        TaskCollectionSavegame = new() { LastResetDateUtc = time.SecondPrecisionUtcNow.Value.Date },
    };
}

public interface ISeasonPassPersistenceFactory
{
    IOptional<ISeasonPassPersistence> CreateOptional(SeasonPassSavegame? savegame);
}

public sealed class SeasonPassPersistenceFactory(CustomFactory factory) : ISeasonPassPersistenceFactory
{
    /// <summary>
    /// Here null, the savegame's sign for no season, becomes the empty optional that the models
    /// match on.
    /// </summary>
    public IOptional<ISeasonPassPersistence> CreateOptional(SeasonPassSavegame? savegame) =>
        savegame is null ? Optional.Empty<ISeasonPassPersistence>() : Optional.Of<ISeasonPassPersistence>(factory.Create<SeasonPassPersistence>(savegame));
}
