/*
 * Keeps its own list of the service's seasons and tells subscribers what is added, updated or
 * removed. Changes come from the event repository, or from cheats through
 * ISeasonPassBackEndCheatModifier, and both end in the same private Add, Update and Remove. The
 * cheat methods first check whether the id is known and log an error if that does not fit the
 * request. The subjects do not replay, so a listener must subscribe before Initialize to hear
 * about the saved season.
 */
using System.Reactive.Subjects;
using Dazidiro.Engine.Composition;
using Dazidiro.Remote;

namespace Dazidiro.Seasons;

/// <summary>The seasons that the service knows.</summary>
public interface ISeasonPassTrackingModel
{
    IReadOnlyList<IRemoteEvent<SeasonPassAppearance>> Seasons { get; }
    IObservable<IRemoteEvent<SeasonPassAppearance>> OnSeasonAdded { get; }
    IObservable<IRemoteEvent<SeasonPassAppearance>> OnSeasonUpdated { get; }
    IObservable<IRemoteEvent<SeasonPassAppearance>> OnSeasonRemoved { get; }
}

/// <summary>Lets the makers play the service.</summary>
public interface ISeasonPassBackEndCheatModifier
{
    void AddSeason(IRemoteEvent<SeasonPassAppearance> remoteSeason);
    void UpdateSeason(IRemoteEvent<SeasonPassAppearance> remoteSeason);
    void RemoveSeason(string id);
}

public sealed class SeasonPassTrackingModel : ISeasonPassTrackingModel, ISeasonPassBackEndCheatModifier, IInitializable
{
    readonly ISeasonPassFeaturePersistence persistence;
    readonly ILogger logger;
    readonly List<IRemoteEvent<SeasonPassAppearance>> seasons;
    readonly Subject<IRemoteEvent<SeasonPassAppearance>> onSeasonAdded = new(), onSeasonUpdated = new(), onSeasonRemoved = new();

    public SeasonPassTrackingModel(
        IEventRepository<SeasonPassAppearance> repository, ISeasonPassFeaturePersistence persistence, ILogger logger, IDisposer disposer)
    {
        this.persistence = persistence;
        this.logger = logger;
        // A copy, since cheats change the list too without touching the repository.
        seasons = [.. repository.RemoteEvents.Values];
        repository.OnRemoteEventRepoChanged.Subscribe(changes =>
        {
            // Deletions go last, so an id that is both updated and deleted in one batch ends up
            // removed.
            foreach (var season in changes.Added) Add(season);
            foreach (var season in changes.Updated) Update(season);
            foreach (var season in changes.Deleted) Remove(season.ServerId);
        }).AddTo(disposer);
    }

    public IReadOnlyList<IRemoteEvent<SeasonPassAppearance>> Seasons => seasons;
    public IObservable<IRemoteEvent<SeasonPassAppearance>> OnSeasonAdded => onSeasonAdded;
    public IObservable<IRemoteEvent<SeasonPassAppearance>> OnSeasonUpdated => onSeasonUpdated;
    public IObservable<IRemoteEvent<SeasonPassAppearance>> OnSeasonRemoved => onSeasonRemoved;

    /// <summary>The saved season hears what has changed while the game was closed.</summary>
    public void Initialize() => persistence.CurrentPersistence.Value.IfPresent(saved =>
    {
        // A saved season that the service no longer has is passed over here. Update puts the same
        // entry back in its place and so only serves to raise OnSeasonUpdated, upon which
        // SeasonPassModel takes over the dates.
        if (seasons.Find(season => season.ServerId == saved.MetaPersistence.Id) is { } current) Update(current);
    });

    public void AddSeason(IRemoteEvent<SeasonPassAppearance> remoteSeason)
    {
        if (Knows(remoteSeason.ServerId)) logger.Error("Failed to Add. SeasonPass with ServerId {0} already exists", remoteSeason.ServerId);
        else Add(remoteSeason);
    }

    public void UpdateSeason(IRemoteEvent<SeasonPassAppearance> remoteSeason)
    {
        if (Knows(remoteSeason.ServerId)) Update(remoteSeason);
        else logger.Error("Failed to Update. SeasonPass with ServerId {0} could not be found", remoteSeason.ServerId);
    }

    public void RemoveSeason(string id)
    {
        if (Knows(id)) Remove(id);
        else logger.Error("Failed to Delete. SeasonPass with ServerId {0} could not be found", id);
    }

    bool Knows(string id) => seasons.Exists(season => season.ServerId == id);

    void Add(IRemoteEvent<SeasonPassAppearance> season)
    {
        // The list changes before the event goes out, here as in Update and Remove, so a handler
        // that reads Seasons sees the new content.
        seasons.Add(season);
        onSeasonAdded.OnNext(season);
    }

    void Update(IRemoteEvent<SeasonPassAppearance> season)
    {
        var place = seasons.FindIndex(known => known.ServerId == season.ServerId);
        if (place < 0)
        {
            Add(season); // it could not be read before
            return;
        }
        seasons[place] = season;
        onSeasonUpdated.OnNext(season);
    }

    void Remove(string id)
    {
        // An unknown id is passed over silently. Subscribers get the entry that was held here, not
        // the one from the repository's deletion.
        if (seasons.Find(known => known.ServerId == id) is not { } season) return;
        seasons.Remove(season);
        onSeasonRemoved.OnNext(season);
    }
}
