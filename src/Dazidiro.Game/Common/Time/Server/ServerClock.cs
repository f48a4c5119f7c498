using System.Reactive.Linq;

namespace Dazidiro.Common;

/// <summary>The date that a server tells. Until it has told it for the first time, the computer's has to do.</summary>
public sealed class ServerClock : TimeProvider
{
    readonly IServerTimeProvider server;
    readonly TimeProvider computer;
    volatile bool isTold;

    public ServerClock(IServerTimeProvider server, TimeProvider computer, IDisposer disposer)
    {
        (this.server, this.computer) = (server, computer);
        server.LastSyncedServerTimeUtc.Skip(1).SubscribeBlindOnce(() => isTold = true).AddTo(disposer);
    }

    public override DateTimeOffset GetUtcNow() => isTold ? server.NowUtc.Value : computer.GetUtcNow();
}
