using System.Reactive.Linq;

namespace Dazidiro.Backend;

/// <summary>Whether the time is certain enough for what is offered for a limited time.</summary>
public interface IServerConnectionAvailabilityModel
{
    IReadOnlyReactiveProperty<bool> IsConnected { get; }
}

public interface ICheatServerConnectionAvailabilityModel
{
    /// <summary>The answer, if there is one.</summary>
    bool? OverrideIsConnected { set; }
}

/// <summary>The service must have confirmed the time in the last minutes, those included in which the game was minimised.</summary>
public sealed class ServerConnectionAvailabilityModel : IServerConnectionAvailabilityModel, ICheatServerConnectionAvailabilityModel
{
    readonly ReactiveProperty<bool?> overrideIsConnected;

    public ServerConnectionAvailabilityModel(IServerTimeService serverTime, IDisposer disposer)
    {
        overrideIsConnected = new ReactiveProperty<bool?>(null).AddTo(disposer);
        IsConnected = serverTime.IsInSync.CombineLatest(overrideIsConnected, (isInSync, answer) => answer ?? isInSync).ToReactiveProperty().AddTo(disposer);
        IsConnected.IfFalse().SubscribeBlind(serverTime.ForceSyncOnNextUpdate).AddTo(disposer);
    }

    public IReadOnlyReactiveProperty<bool> IsConnected { get; }
    public bool? OverrideIsConnected { set => overrideIsConnected.Value = value; }
}
