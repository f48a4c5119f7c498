namespace Dazidiro.Common;

/// <summary>The service's own date may be set, too: the one inside the game goes by the computer's, which may have had an empty battery.</summary>
public interface IServerDateChanges
{
    /// <summary>By how much. What runs since a moment that was noted moves along, so nobody loses it.</summary>
    IObservable<TimeSpan> OnDateSet { get; }
}
