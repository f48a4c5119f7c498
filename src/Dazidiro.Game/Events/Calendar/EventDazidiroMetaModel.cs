/*
 * Joins the schedule of one event with its pictures and balance id. The constructor makes a state
 * provider, builds the general EventMetaModel on it and looks up the pictures. From then on the
 * schedule members only forward to that inner model, while pictures and balance id stay as they
 * were read at construction.
 */
using Dazidiro.Engine.Composition;
using Dazidiro.Remote;

namespace Dazidiro.Events;

public sealed class EventDazidiroMetaModel : IEventDazidiroMetaModel
{
    public sealed class Factory(CustomFactory factory)
        : CustomFactory<EventDazidiroPersistence, IDisposer, IEventDazidiroMetaModel, EventDazidiroMetaModel>(factory);

    public EventDazidiroMetaModel(
        EventDazidiroPersistence persistence, EventMetaModel<EventDazidiroMetaPersistence>.IFactory metaModels, EventStateProvider.IFactory states,
        IRemoteAssetsProvider pictures, IDisposer disposer)
    {
        EventMetaModel = metaModels.Create(persistence, states.Create(persistence.MetaPersistence, FeatureId.EventDazidiro), disposer);
        KeyArtImage = Find(persistence.EventKeyArtUrl);
        BubbleImage = Find(persistence.EventBubbleImageUrl);
        EventStageBalanceConfigId = persistence.EventStageBalanceConfigId;

        // An empty address gives null without asking the provider, so users of either image must
        // be ready for null.
        IRemoteAsset? Find(string url) => url == "" ? null : pictures.GetRemoteAsset(url);
    }

    public IEventMetaModel EventMetaModel { get; }
    public IRemoteAsset? KeyArtImage { get; }
    public IRemoteAsset? BubbleImage { get; }
    public string? EventStageBalanceConfigId { get; }
    public string Id => EventMetaModel.Id;
    public DateTime AnnounceAtUtc => EventMetaModel.AnnounceAtUtc;
    public DateTime StartAtUtc => EventMetaModel.StartAtUtc;
    public DateTime EndAtUtc => EventMetaModel.EndAtUtc;
    /// <summary>
    /// The inner model's own property, as with both countdowns: subscribers here and on
    /// EventMetaModel see the same changes.
    /// </summary>
    public IReadOnlyReactiveProperty<EventState> State => EventMetaModel.State;
    public IReadOnlyReactiveProperty<double> StartsInSeconds => EventMetaModel.StartsInSeconds;
    public IReadOnlyReactiveProperty<double> EndsInSeconds => EventMetaModel.EndsInSeconds;
}
