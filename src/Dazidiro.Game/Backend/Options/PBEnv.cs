using Dazidiro.Engine.Systems;

namespace Dazidiro.Backend;

public interface IPBEnv
{
    bool HasInternet { get; }
}

public sealed class PBEnv(IReachability reachability) : IPBEnv
{
    public bool HasInternet => reachability.Current != NetworkReachability.NotReachable;
}

/// <summary>A network is there as long as the service answers, be it within the process or far away.</summary>
public sealed class ServiceReachability : IReachability
{
    volatile bool isAnswering = true;

    public NetworkReachability Current => isAnswering ? NetworkReachability.LocalAreaNetwork : NetworkReachability.NotReachable;

    public void Report(bool hasAnswered) => isAnswering = hasAnswered;
}
