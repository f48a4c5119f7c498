using System.Reactive;

namespace Dazidiro.Ads;

/// <summary>By which a network of others recognises the player, to look for a reward that never came.</summary>
public interface IAdMediationUserIdProvider
{
    /// <summary>Empty for nobody.</summary>
    string UserId { get; }
    IObservable<Unit> OnIdChanged { get; }
}
