/*
 * Runs an asynchronous function for the values of a stream, with one handler class for each
 * supported way of treating values that overlap. SubscribeAwait picks the handler, lets it follow
 * the source and returns it as the subscription. Each value goes to HandleValue, which decides
 * whether and when to call the shared Run. The handlers differ in the state they keep between
 * values: a queue, a busy flag, a replaceable cancellation source, or nothing.
 */
using System.Reactive.Disposables;

namespace Dazidiro.Foundation;

public static class ReactiveAsyncExtensions
{
    /// <summary>
    /// Handles each value with something that takes time. Ending the subscription cancels what runs. A run that fails is
    /// reported and the next value is handled as ever; being cancelled is no failure.
    /// </summary>
    public static IDisposable SubscribeAwait<T>(this IObservable<T> source, Func<T, CancellationToken, Task> onNextAsync, AwaitOperation awaitOperation)
    {
        // An unsupported operation throws here, before the source is subscribed to.
        OperationHandler<T> handler = awaitOperation switch
        {
            AwaitOperation.Sequential => new SequentialOperationHandler<T>(onNextAsync),
            AwaitOperation.Drop => new DropOperationHandler<T>(onNextAsync),
            AwaitOperation.Switch => new SwitchOperationHandler<T>(onNextAsync),
            AwaitOperation.Parallel => new ParallelOperationHandler<T>(onNextAsync),
            _ => throw new ArgumentOutOfRangeException(nameof(awaitOperation), awaitOperation, null),
        };
        handler.Follow(source);
        return handler;
    }

    abstract class OperationHandler<T>(Func<T, CancellationToken, Task> onNextAsync) : IDisposable
    {
        readonly SingleAssignmentDisposable subscription = new();

        /// <summary>
        /// Only the switching handler replaces it; the others keep one for all their runs.
        /// </summary>
        protected CancellationTokenSource Cancellation { get; set; } = new();

        /// <summary>
        /// The task is dropped because Run deals with failures itself. The source is held up only
        /// until the first await that really waits.
        /// </summary>
        public void Follow(IObservable<T> source) => subscription.Disposable = source.Subscribe(value => _ = HandleValue(value));

        public virtual void Dispose()
        {
            subscription.Dispose();
            Cancellation.Cancel();
        }

        protected abstract Task HandleValue(T value);

        /// <summary>Never fails.</summary>
        protected async Task Run(T value, CancellationToken token)
        {
            // The call is inside the try as well, so an exception thrown before a task is returned
            // is also caught.
            try
            {
                await onNextAsync(value, token);
            }
            catch (OperationCanceledException)
            {
            }
            catch (Exception e)
            {
                MainThread.Report(e);
            }
        }
    }

    sealed class SequentialOperationHandler<T>(Func<T, CancellationToken, Task> onNextAsync) : OperationHandler<T>(onNextAsync)
    {
        readonly Queue<T> queuedValues = [];
        bool isQueueBeingProcessed;

        protected override async Task HandleValue(T value)
        {
            queuedValues.Enqueue(value);
            // The call that raised the flag empties the queue: if 2 and 3 come while 1 runs, its
            // loop handles 2, then 3.
            if (isQueueBeingProcessed) return;
            isQueueBeingProcessed = true;
            while (queuedValues.TryDequeue(out var next)) await Run(next, Cancellation.Token);
            isQueueBeingProcessed = false;
        }

        public override void Dispose()
        {
            // Must come before the cancelling, which can resume the loop at once and would let it
            // start the next queued value.
            queuedValues.Clear();
            base.Dispose();
        }
    }

    sealed class DropOperationHandler<T>(Func<T, CancellationToken, Task> onNextAsync) : OperationHandler<T>(onNextAsync)
    {
        bool isBeingProcessed;

        protected override async Task HandleValue(T value)
        {
            if (isBeingProcessed) return;
            isBeingProcessed = true;
            await Run(value, Cancellation.Token);
            isBeingProcessed = false;
        }
    }

    sealed class SwitchOperationHandler<T>(Func<T, CancellationToken, Task> onNextAsync) : OperationHandler<T>(onNextAsync)
    {
        bool isBeingProcessed;

        protected override async Task HandleValue(T value)
        {
            var (earlier, isBusy) = (Cancellation, isBeingProcessed);
            // The new source is in place before the earlier one is cancelled, so a value that
            // arrives during Cancel finds this one as the current and cancels it in turn.
            if (isBusy) Cancellation = new();
            isBeingProcessed = true;
            var token = Cancellation.Token;
            if (isBusy) earlier.Cancel();
            // What the cancelled run does on its way out may have brought a value newer than this one.
            if (token.IsCancellationRequested) return;
            await Run(value, token);
            // A cancelled run must leave the flag alone, as it now belongs to the newer run;
            // lowered, the next value would not cancel that run.
            if (!token.IsCancellationRequested) isBeingProcessed = false;
        }
    }

    sealed class ParallelOperationHandler<T>(Func<T, CancellationToken, Task> onNextAsync) : OperationHandler<T>(onNextAsync)
    {
        protected override Task HandleValue(T value) => Run(value, Cancellation.Token);
    }
}
