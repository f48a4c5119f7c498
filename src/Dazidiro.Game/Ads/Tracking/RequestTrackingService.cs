namespace Dazidiro.Ads;

public interface IRequestTrackingService
{
    /// <summary>Lets the platform ask the player.</summary>
    IPromise<AppTrackingAuthorizationStatus> RequestTracking();
    AppTrackingAuthorizationStatus CurrentStatus { get; }
}

/// <summary>A computer asks nothing: nobody follows the player there.</summary>
public sealed class RequestTrackingService : IRequestTrackingService
{
    public AppTrackingAuthorizationStatus CurrentStatus => AppTrackingAuthorizationStatus.Authorized;

    public IPromise<AppTrackingAuthorizationStatus> RequestTracking() => Promise.Resolve(CurrentStatus);
}
