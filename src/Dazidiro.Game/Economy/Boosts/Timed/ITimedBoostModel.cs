using Dazidiro.Engine.Composition;
using Dazidiro.Stats;

namespace Dazidiro.Economy;

/// <summary>Multiplies production until its time is up, also while the game is closed.</summary>
public interface ITimedBoostModel : IInitializable, IDisposable
{
    int Id { get; }
    TimedBoostType Type { get; }
    DateTime CreationTime { get; }
    TimeSpan FullDuration { get; }

    /// <summary>By the server's clock.</summary>
    DateTime EndTime { get; }
    IReadOnlyReactiveProperty<TimeSpan> RemainingTime { get; }

    /// <summary>Its time is up. It stays until the time away in which it still ran has been paid.</summary>
    bool IsExhausted { get; }

    /// <summary>What it writes into the stat engine while it runs.</summary>
    Stat Stat { get; }

    void ExtendDuration(TimeSpan additionalDuration);
}
