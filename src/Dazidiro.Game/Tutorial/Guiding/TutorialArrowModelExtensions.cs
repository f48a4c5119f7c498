namespace Dazidiro.Tutorial;

public static class TutorialArrowModelExtensions
{
    /// <summary>Points at something until the player has done what is wanted. He may do it in another way, or before the hand is there.</summary>
    /// <param name="arrow">The hand.</param>
    /// <param name="location">What it points at as soon as that is on the screen.</param>
    /// <param name="isDone">Asked in every frame.</param>
    /// <param name="token">Ends it.</param>
    /// <param name="id">Which one of several; any if not given.</param>
    public static async Task PointUntil(this ITutorialArrowModel arrow, Enum location, Func<bool> isDone, CancellationToken token, int? id = null)
    {
        if (isDone()) return;
        var done = Wait.Until(isDone, token);
        await await Task.WhenAny(done, arrow.PointAt(location, id, token));
        await done;
    }
}
