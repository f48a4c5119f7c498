namespace Dazidiro.Ads;

public interface IMobileAdIdService
{
    /// <summary>Rejected where there is none.</summary>
    IPromise<string> GetAdId();
}

/// <summary>A computer has no such id, and the game makes none up.</summary>
public sealed class MobileAdIdService : IMobileAdIdService
{
    public IPromise<string> GetAdId() => Promise.Reject<string>(new NotSupportedException("No advertising ID was found"));
}
