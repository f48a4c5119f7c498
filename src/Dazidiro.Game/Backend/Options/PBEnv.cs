using System.Reactive;
using System.Reactive.Subjects;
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
    readonly Subject<Unit> back = new(), doubted = new();
    bool isAnswering = true;

    public NetworkReachability Current => isAnswering ? NetworkReachability.LocalAreaNetwork : NetworkReachability.NotReachable;

    /// <summary>The service is there again after it was not.</summary>
    public IObservable<Unit> Back => back;

    /// <summary>A request got no answer. Only its own address may be silent, so the service is to be asked for the time.</summary>
    public IObservable<Unit> Doubted => doubted;

    public void Doubt() => doubted.OnNext(Unit.Default);

    public void Report(bool hasAnswered)
    {
        var isBack = hasAnswered && !isAnswering;
        isAnswering = hasAnswered;
        if (isBack) back.OnNext(Unit.Default);
    }
}
