namespace Dazidiro.Common;

/// <summary>Nobody is offered cash that buys nothing.</summary>
public interface ICashUse
{
    /// <summary>Cash still buys something in this junkyard.</summary>
    IReadOnlyReactiveProperty<bool> HasAny { get; }
}
