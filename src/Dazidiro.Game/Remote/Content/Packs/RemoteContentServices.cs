using System.Reactive;
using System.Reactive.Linq;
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

/// <summary>A pack with one key.</summary>
public abstract class RemoteContentService(IQuorrelsService quorrelsService, string contentKey, string name)
    : QuorrelContentService(quorrelsService), IRemoteContentService
{
    public string ContentKey => contentKey;
    public string ContentNameLocalizationKey => "Panel.RemoteContent.Header." + name;
    public abstract string Picture { get; }

    protected abstract string Key { get; }

    protected override ContentType ProvideContentType() => ContentType.Static;
    protected sealed override Task<IEnumerable<string>> ProvideContentKeys() => Task.FromResult<IEnumerable<string>>([Key]);
}

/// <summary>What belongs to a junkyard, under the name of its level.</summary>
public abstract class DazidiroRemoteContentService(IQuorrelsService quorrelsService, string contentKey)
    : RemoteContentService(quorrelsService, contentKey, "Dazidiro")
{
    public sealed override string Picture => PictureKeys.Yard(LevelId);

    protected sealed override string Key => $"{LevelId}";
    protected abstract LevelId LevelId { get; }
}

/// <summary>One More Take.</summary>
public sealed class EventDazidiroRemoteContentService(IQuorrelsService quorrelsService)
    : DazidiroRemoteContentService(quorrelsService, "EventDazidiroRemoteContent")
{
    protected override LevelId LevelId => LevelId.Event_WildWest;
}

/// <summary>
/// A junkyard in which the player is or soon will be, so another one when he has moved on. It comes by itself, and all stands there when he
/// arrives.
/// </summary>
public abstract class NearDazidiroRemoteContentService(
    IQuorrelsService quorrelsService, string contentKey, StagesConfig stagesConfig, IStageCollectionModel stages, ILogger logger)
    : DazidiroRemoteContentService(quorrelsService, contentKey)
{
    IDisposable? following;

    /// <summary>Where the player is.</summary>
    protected LevelId CurrentLevelId => stagesConfig.FindLevelId(stages.CurrentId.Value, logger) ?? default;

    public override void Dispose()
    {
        following?.Dispose();
        base.Dispose();
    }

    protected sealed override ContentType ProvideContentType() => ContentType.Dynamic;

    protected sealed override Task InitializeAsync()
    {
        following ??= stages.CurrentId.Select(_ => Unit.Default).Merge(QuorrelsService.OnQuorrelsChanged)
            .SubscribeAwait((_, _) => Fetch(), AwaitOperation.Sequential);
        return Task.CompletedTask;
    }

    async Task Fetch()
    {
        await ResetAndReProvideContentKeys();
        if (ContentState != ContentState.NotDownloaded) return;
        try
        {
            await QuorrelsService.TryDownloadAsync(Key);
        }
        catch (QuorrelsTaskException e)
        {
            logger.Warning("The junkyard does without its pack: {0}", e.Message);
        }
    }
}

public sealed class CurrentDazidiroRemoteContentService(
    StagesConfig stagesConfig, IStageCollectionModel stages, IQuorrelsService quorrelsService, ILogger logger)
    : NearDazidiroRemoteContentService(quorrelsService, "CurrentDazidiroRemoteContent", stagesConfig, stages, logger)
{
    protected override LevelId LevelId => CurrentLevelId;
}

public sealed class NextDazidiroRemoteContentService(StagesConfig stagesConfig, IStageCollectionModel stages, IQuorrelsService quorrelsService, ILogger logger)
    : NearDazidiroRemoteContentService(quorrelsService, "NextDazidiroRemoteContent", stagesConfig, stages, logger)
{
    protected override LevelId LevelId => CurrentLevelId + 1;
}

public sealed class SeasonPassRemoteContentService(IQuorrelsService quorrelsService)
    : RemoteContentService(quorrelsService, "SeasonPassRemoteContent", "Content")
{
    public override string Picture => PictureKeys.Season;

    protected override string Key => "SeasonPass";
}
