namespace Dazidiro.Frame;

/// <summary>The way into a junkyard is blocked and nothing is left to play: the program ends, and says why.</summary>
public sealed class LaunchFailedException(Exception cause) : Exception(cause.GetBaseException().Message, cause);

static class LaunchSteps
{
    /// <summary>Like <see cref="ForgetExtensions.Forget"/>, for work without which there is no game. What is cancelled has told the player itself.</summary>
    public static void ForgetLaunchStep(this Task step) => Run(step).Forget();

    static async Task Run(Task step)
    {
        try
        {
            await step;
        }
        catch (Exception e) when (e is not OperationCanceledException)
        {
            throw new LaunchFailedException(e);
        }
    }
}
