using Dazidiro.Economy;

namespace Dazidiro.Remote;

/// <summary>A pack of the game.</summary>
public interface IRemoteContentService : IQuorrelContentService
{
    /// <summary>Its name, also that of the installer for what came with it.</summary>
    string ContentKey { get; }

    /// <summary>Of what the panels call it.</summary>
    string ContentNameLocalizationKey { get; }

    /// <summary>What the panels show of it.</summary>
    string Picture { get; }
}

/// <summary>A pack with one key, which never changes.</summary>
public abstract class RemoteContentService(IQuorrelsService quorrelsService, string contentKey, string name, string picture, string key)
    : QuorrelContentService(quorrelsService), IRemoteContentService
{
    public string ContentKey => contentKey;
    public string ContentNameLocalizationKey => "Panel.RemoteContent.Header." + name;
    public string Picture => picture;

    protected sealed override ContentType ProvideContentType() => ContentType.Static;
    protected sealed override Task<IEnumerable<string>> ProvideContentKeys() => Task.FromResult<IEnumerable<string>>([key]);
}

/// <summary>What belongs to a junkyard, under the name of its level.</summary>
public abstract class DazidiroRemoteContentService(IQuorrelsService quorrelsService, string contentKey, LevelId levelId)
    : RemoteContentService(quorrelsService, contentKey, "Dazidiro", PictureKeys.Yard(levelId), levelId.ToString());

/// <summary>One More Take.</summary>
public sealed class EventDazidiroRemoteContentService(IQuorrelsService quorrelsService)
    : DazidiroRemoteContentService(quorrelsService, "EventDazidiroRemoteContent", LevelId.Event_WildWest);

/// <summary>The junkyard in which the player was when the game began.</summary>
public sealed class CurrentDazidiroRemoteContentService(
    StagesConfig stagesConfig, IStageCollectionModel stages, IQuorrelsService quorrelsService, ILogger logger)
    : DazidiroRemoteContentService(quorrelsService, "CurrentDazidiroRemoteContent", stagesConfig.FindLevelId(stages.CurrentId.Value, logger) ?? default);

/// <summary>The one after it; the event has none.</summary>
public sealed class NextDazidiroRemoteContentService(StagesConfig stagesConfig, IStageCollectionModel stages, IQuorrelsService quorrelsService, ILogger logger)
    : DazidiroRemoteContentService(quorrelsService, "NextDazidiroRemoteContent", (stagesConfig.FindLevelId(stages.CurrentId.Value, logger) ?? default).Next());

public sealed class SeasonPassRemoteContentService(IQuorrelsService quorrelsService)
    : RemoteContentService(quorrelsService, "SeasonPassRemoteContent", "Content", PictureKeys.Season, "SeasonPass");
