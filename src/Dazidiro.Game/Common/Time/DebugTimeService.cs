using Dazidiro.Engine.Time;

namespace Dazidiro.Common;

public interface IDebugTimeService : ITimeService
{
    void SetUtcOffset(double offsetSeconds);
    void SetClientOffset(double offsetSeconds);
}

/// <summary>A clock that the debug console can put forward and back. Without it, it is the computer's.</summary>
public sealed class DebugTimeService(ILogger logger, GameClock clock) : TimeService(logger, clock), IDebugTimeService
{
    double utcOffsetSeconds, clientOffsetSeconds;

    public override DateTime UtcNow => base.UtcNow.AddSeconds(utcOffsetSeconds);
    public override DateTime ClientNow => base.ClientNow.AddSeconds(clientOffsetSeconds);

    public void SetUtcOffset(double offsetSeconds) => utcOffsetSeconds = offsetSeconds;
    public void SetClientOffset(double offsetSeconds) => clientOffsetSeconds = offsetSeconds;
}
