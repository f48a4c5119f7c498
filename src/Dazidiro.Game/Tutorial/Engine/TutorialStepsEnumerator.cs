namespace Dazidiro.Tutorial;

/// <summary>Goes through the steps of a tutorial. Each is made when its turn comes.</summary>
public sealed class TutorialStepsEnumerator(IEnumerable<ITutorialStep> steps)
{
    readonly IEnumerator<ITutorialStep> source = steps.GetEnumerator();
    readonly ReactiveProperty<int> currentIndex = new(-1);

    /// <summary>Null before the first step and after the last.</summary>
    public ITutorialStep? Current { get; private set; }

    /// <summary>-1 before the first step, 0 at the start step.</summary>
    public IReadOnlyReactiveProperty<int> CurrentIndex => currentIndex;

    /// <returns>Whether there is another one.</returns>
    public bool MoveNext()
    {
        Current = source.MoveNext() ? source.Current : null;
        currentIndex.Value++;
        return Current is not null;
    }

    /// <summary>Straight to this one, whatever comes before it.</summary>
    public void MoveTo(ITutorialStep last, Action<Exception> onFailure)
    {
        try
        {
            while (Current != last && MoveNext()) { }
        }
        catch (Exception e)
        {
            onFailure(e);
        }
        Current = last; // a step that cannot be made takes the rest of the sequence with it
    }

    /// <summary>None of them counts any more.</summary>
    public void Stop() => Current = null;
}
