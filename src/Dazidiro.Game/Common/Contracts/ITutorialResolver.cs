namespace Dazidiro.Common;

/// <summary>For those who hold back while somebody explains something.</summary>
public interface ITutorialResolver
{
    IReadOnlyReactiveProperty<bool> IsAnyRunning { get; }
}
