namespace Dazidiro.Backend;

/// <summary>Takes what this side of the service reports to the analytics.</summary>
public interface IDataPlatformRelay
{
    void Publish(IDataPlatformPayload payload);
}

/// <summary>Nobody needs the analytics for a cloud save or a reminder.</summary>
public sealed class DataPlatformRelay(IDataPlatformSdk? dataPlatform = null) : IDataPlatformRelay
{
    public void Publish(IDataPlatformPayload payload) => dataPlatform?.Publish(payload);
}
