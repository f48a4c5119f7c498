/*
 * Checks that loading screens are shown one after another. The test class is itself the view:
 * showing, hiding and the work in between all write to one history, whose order is what the test
 * compares.
 */
namespace Dazidiro.Frame.Tests;

public class LoadingScreenModelTests : ILoadingScreenView
{
    readonly List<string> history = [];

    [Fact]
    public async Task Requests_take_turns_and_one_that_fails_spoils_nothing_for_the_next()
    {
        var model = new LoadingScreenModel(this);
        var slow = new TaskCompletionSource();

        var first = model.ShowOrEnqueueLoadingScreen(LoadingScreenType.Launch, () => slow.Task, () => Note("shown"));
        var second = model.ShowOrEnqueueLoadingScreen(LoadingScreenType.WexelPeek, () => Note("second"));
        // The first request hangs on its unfinished task, so the second may not have shown
        // anything yet.
        Assert.True(model.IsOffloading);
        Assert.Equal(["Launch", "shown"], history);
        slow.SetException(new IOException("no such level"));

        // The failure reaches only the caller of the first request. Its screen is still hidden,
        // and the second then takes its turn.
        await Assert.ThrowsAsync<IOException>(() => first);
        await second;
        await model.ShowOrEnqueueLoadingScreen(LoadingScreenType.Launch, () => Note("third"));
        Assert.False(model.IsOffloading);
        Assert.Equal(["Launch", "shown", "hidden", "WexelPeek", "second", "hidden", "Launch", "third", "hidden"], history);
    }

    Task ILoadingScreenView.Show(LoadingScreenType type) => Note(type.ToString());
    Task ILoadingScreenView.Hide() => Note("hidden");
    void ILoadingScreenView.SetProgress(float progress) { }

    Task Note(string what)
    {
        // Noted at once and returned as finished, so only the slow task makes anybody wait.
        history.Add(what);
        return Task.CompletedTask;
    }
}
