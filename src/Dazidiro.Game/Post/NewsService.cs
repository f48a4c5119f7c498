/*
 * Keeps a collection of letter models in step with the messages in the remote data. Initialize
 * adds the messages already there and then follows the additions, deletions and updates. Errors
 * are caught for each message, so one that cannot be read is logged and the others still arrive.
 */
using Dazidiro.Backend;
using Dazidiro.Engine.Composition;
using Dazidiro.Shop;

namespace Dazidiro.Post;

/// <summary>Every letter that the service holds for the player, in the order in which they came.</summary>
public interface INewsService
{
    IReadOnlyReactiveCollection<INewsItemModel> NewsItemModels { get; }
}

public sealed class NewsService(
    IRemoteDataOrchestrator remoteData, INewsItemAppearanceFactory appearances, IFactory<INewsItemAppearance, IAvailabilityComponent[], INewsItemModel> models,
    IAvailabilityComponentCache conditions, ILogger logger, IDisposer disposer) : INewsService, IInitializable
{
    readonly ReactiveCollection<INewsItemModel> newsItemModels = new ReactiveCollection<INewsItemModel>().AddTo(disposer);

    public IReadOnlyReactiveCollection<INewsItemModel> NewsItemModels => newsItemModels;

    public void Initialize()
    {
        foreach (var message in remoteData.Messages.Items) Add(message);
        remoteData.Messages.OnDataChanged.Subscribe(changes =>
        {
            foreach (var message in changes.Added) Add(message);
            foreach (var message in changes.Deleted)
                if (Find(message) is { } gone) newsItemModels.Remove(gone);
            // Comes after the additions and deletions, so Find looks through the current
            // collection.
            foreach (var message in changes.Updated) Update(message);
        }).AddTo(disposer);
    }

    /// <summary>
    /// Null if the letter is unknown, for instance because its creation failed.
    /// </summary>
    INewsItemModel? Find(RemoteDataItem message) => newsItemModels.FirstOrDefault(model => model.Id == message.Id);

    /// <summary>
    /// Expects an id that is not in the collection yet, as it does not look for one.
    /// </summary>
    internal void Add(RemoteDataItem message)
    {
        try
        {
            // Missing conditions make the message invalid; an empty set is fine and yields a
            // letter without constraints.
            var needs = message.ContentAs<NewsItemDto>().Conditions ?? throw new FormatException("conditions are missing");
            var appearance = appearances.Create(message);
            List<IAvailabilityComponent> components = [];
            // A condition with an unknown name is passed over and does not hold the letter back.
            foreach (var (name, payload) in needs)
                if (conditions.TryGetFactory(name, out var factory))
                    components.Add(factory.Create(new AvailabilityComponentPayload($"news-item-{message.Id}", [], payload)));
            // The last step, so a failure before it leaves the collection untouched.
            newsItemModels.Add(models.Create(appearance, [.. components]));
        }
        catch (Exception e)
        {
            logger.Error("Failed to create new NewsItemModel: {0}, {1}", message.Id, e.GetBaseException().Message);
        }
    }

    /// <summary>A letter that cannot be read any more stays as it was.</summary>
    void Update(RemoteDataItem message)
    {
        // A message that failed at first gets another chance when it is updated.
        if (Find(message) is not { } known)
        {
            Add(message);
            return;
        }
        try
        {
            // The appearance is created before the model is touched, so an error in its creation
            // changes nothing. Conditions are not read again here.
            known.Update(appearances.Create(message));
        }
        catch (Exception e)
        {
            logger.Error("Letter {0} stays as it was: {1}", message.Id, e.GetBaseException().Message);
        }
    }
}
