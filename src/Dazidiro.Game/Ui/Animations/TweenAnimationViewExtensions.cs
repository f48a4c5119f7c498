namespace Dazidiro.Ui;

public static class TweenAnimationViewExtensions
{
    /// <summary>Plays the animation from its start and waits for its end, or for that of the scope: then it stops where it stands.</summary>
    public static Task PlayAsync(this ITweenAnimationView source, IDisposer? disposer = null) => source.CreateAnimation().PlayAsync(disposer);
}
