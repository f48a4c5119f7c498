namespace Dazidiro.Foundation;

public static class ForgetExtensions
{
    /// <summary>For work that nobody awaits: a failure is reported at once, being cancelled is none.</summary>
    public static void Forget(this Task task) => task.ContinueWith(
        static failed => MainThread.Report(failed.Exception!.InnerException!),
        CancellationToken.None,
        TaskContinuationOptions.OnlyOnFaulted | TaskContinuationOptions.ExecuteSynchronously,
        TaskScheduler.Default);
}
