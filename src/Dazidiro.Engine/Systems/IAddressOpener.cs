using System.Reactive;

namespace Dazidiro.Engine.Systems;

public interface IAddressOpener
{
    /// <summary>Shows a page or starts a mail outside the game. False if the address was refused or nothing could open it.</summary>
    bool Open(string address);

    /// <summary>Also for what the system finds out only after a moment.</summary>
    IObservable<Unit> OnFailed { get; }
}
