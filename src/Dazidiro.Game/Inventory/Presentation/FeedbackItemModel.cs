using System.Reactive.Subjects;

namespace Dazidiro.Inventory;

/// <summary>Where a reward waits for its panel, which listens here and says when the player has seen it.</summary>
public interface IFeedbackItemModel<out T>
{
    IObservable<T> OnReceived { get; }
    void Complete();
}

/// <summary>Without a panel nobody listens, and a reward counts as seen at once.</summary>
public abstract class FeedbackItemModel<T>(IDisposer disposer) : IFeedbackItemModel<T>
{
    readonly Subject<T> onReceived = new Subject<T>().AddTo(disposer);
    TaskCompletionSource? seen;

    public IObservable<T> OnReceived => onReceived;

    public void Complete()
    {
        var completed = seen;
        seen = null;
        completed?.SetResult();
    }

    protected Task Show(T reward)
    {
        Complete(); // the panel has lost the one before
        if (!onReceived.HasObservers) return Task.CompletedTask;
        var shown = seen = new();
        onReceived.OnNext(reward);
        return shown.Task;
    }
}

/// <summary>Of the panel that lists what the player got.</summary>
public interface IDefaultFeedbackItemModel : IFeedbackItemModel<IRewardItem[]>
{
    Task RewardAll(IRewardItem[] rewardItems);
}

public sealed class DefaultFeedbackItemModel(IDisposer disposer) : FeedbackItemModel<IRewardItem[]>(disposer), IDefaultFeedbackItemModel
{
    public Task RewardAll(IRewardItem[] rewardItems) => Show(rewardItems);
}

/// <summary>Of the panel in which a toolbox is opened.</summary>
public interface IToolboxFeedbackItemModel : IFeedbackItemModel<(int ToolboxId, IRewardItem[] Content)>
{
    Task RewardAll(int toolboxId, IRewardItem[] content);
}

public sealed class ToolboxFeedbackItemModel(IDisposer disposer) : FeedbackItemModel<(int ToolboxId, IRewardItem[] Content)>(disposer),
    IToolboxFeedbackItemModel
{
    public Task RewardAll(int toolboxId, IRewardItem[] content) => Show((toolboxId, content));
}
