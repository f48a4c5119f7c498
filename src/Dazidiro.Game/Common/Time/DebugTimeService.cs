using Dazidiro.Engine.Time;

namespace Dazidiro.Common;

public interface IDebugTimeService : ITimeService
{
    void SetUtcOffset(double offsetSeconds);
    void SetClientOffset(double offsetSeconds);
}

/// <summary>A clock that can be put forward and back, in debug builds.</summary>
public sealed class DebugTimeService(ILogger logger, GameClock clock) : TimeService(logger, clock), IDebugTimeService
{
    double utcOffsetSeconds, clientOffsetSeconds;

    public override DateTime UtcNow => base.UtcNow.AddSeconds(utcOffsetSeconds);
    public override DateTime ClientNow => base.ClientNow.AddSeconds(clientOffsetSeconds);

    public void SetUtcOffset(double offsetSeconds) => utcOffsetSeconds = offsetSeconds;
    public void SetClientOffset(double offsetSeconds) => clientOffsetSeconds = offsetSeconds;
}
