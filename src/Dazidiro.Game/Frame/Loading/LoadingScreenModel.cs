namespace Dazidiro.Frame;

public interface ILoadingScreenModel
{
    /// <summary>A request is being shown or waits for its turn.</summary>
    bool IsOffloading { get; }

    /// <summary>
    /// Runs a task behind the loading screen, after those that were asked for before it. Completes when no more are
    /// waiting, or fails as the task did.
    /// </summary>
    /// <param name="type">What the player sees.</param>
    /// <param name="loadingTask">Starts when the screen covers everything.</param>
    /// <param name="shownCallback">Awaited before the task.</param>
    Task ShowOrEnqueueLoadingScreen(LoadingScreenType type, Func<Task> loadingTask, Func<Task>? shownCallback = null);
}

public sealed class LoadingScreenModel(ILoadingScreenView view) : ILoadingScreenModel
{
    readonly Queue<Request> loadingTaskQueue = [];
    Task queueProcessingTask = Task.CompletedTask;

    public bool IsOffloading { get; private set; }

    public async Task ShowOrEnqueueLoadingScreen(LoadingScreenType type, Func<Task> loadingTask, Func<Task>? shownCallback = null)
    {
        var request = new Request(type, loadingTask, shownCallback);
        loadingTaskQueue.Enqueue(request);
        if (!IsOffloading) queueProcessingTask = ProcessQueue();
        await queueProcessingTask;
        await request.Result.Task;
    }

    /// <summary>Never fails: each request hears of its own failure.</summary>
    async Task ProcessQueue()
    {
        IsOffloading = true;
        while (loadingTaskQueue.TryDequeue(out var request))
        {
            try
            {
                await Serve(request);
                request.Result.SetResult();
            }
            catch (Exception e)
            {
                request.Result.SetException(e);
            }
        }
        IsOffloading = false;
    }

    async Task Serve(Request request)
    {
        try
        {
            await view.Show(request.Type);
            if (request.ShownCallback is not null) await request.ShownCallback();
            await request.LoadingTask();
        }
        finally
        {
            await view.Hide();
        }
    }

    sealed record Request(LoadingScreenType Type, Func<Task> LoadingTask, Func<Task>? ShownCallback)
    {
        public TaskCompletionSource Result { get; } = new();
    }
}
