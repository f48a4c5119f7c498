using Dazidiro.Backend;
using Dazidiro.Engine.Composition;
using Dazidiro.Remote;
using Dazidiro.Savegames;

namespace Dazidiro.Seasons;

/// <summary>The one season that is saved, if there is one.</summary>
public interface ISeasonPassFeaturePersistence
{
    IReadOnlyReactiveProperty<IOptional<ISeasonPassPersistence>> CurrentPersistence { get; }

    /// <summary>Begins a season from nothing, even the same one again. What is saved of the one before is dropped.</summary>
    void SetSeason(IOptional<IRemoteEvent<SeasonPassAppearance>> remoteSeason);
}

public sealed class SeasonPassFeaturePersistence : ISeasonPassFeaturePersistence
{
    readonly SeasonPassFeatureSavegame savegame;
    readonly ISeasonPassPersistenceFactory persistences;
    readonly ISeasonPassSavegameFactory savegames;
    readonly ReactiveProperty<IOptional<ISeasonPassPersistence>> currentPersistence;

    public SeasonPassFeaturePersistence(
        SeasonPassFeatureSavegame savegame, ISeasonPassPersistenceFactory persistences, ISeasonPassSavegameFactory savegames, IDisposer disposer)
    {
        this.savegame = savegame;
        this.persistences = persistences;
        this.savegames = savegames;
        currentPersistence = new ReactiveProperty<IOptional<ISeasonPassPersistence>>(persistences.CreateOptional(savegame.CurrentSeason)).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<IOptional<ISeasonPassPersistence>> CurrentPersistence => currentPersistence;

    public void SetSeason(IOptional<IRemoteEvent<SeasonPassAppearance>> remoteSeason)
    {
        savegame.CurrentSeason = remoteSeason.Match(savegames.Create, () => null!);
        currentPersistence.Value = persistences.CreateOptional(savegame.CurrentSeason);
    }
}

public interface ISeasonPassSavegameFactory
{
    SeasonPassSavegame Create(IRemoteEvent<SeasonPassAppearance> remoteSeason);
}

public sealed class SeasonPassSavegameFactory(IServerTimeBroadcastService time) : ISeasonPassSavegameFactory
{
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
    public IOptional<ISeasonPassPersistence> CreateOptional(SeasonPassSavegame? savegame) =>
        savegame is null ? Optional.Empty<ISeasonPassPersistence>() : Optional.Of<ISeasonPassPersistence>(factory.Create<SeasonPassPersistence>(savegame));
}
