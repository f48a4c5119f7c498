namespace Dazidiro.Backend;

/// <summary>What came of something that a feature of the client was asked to do.</summary>
public interface IPBFeatureDto
{
    bool IsSuccess { get; }
    ErrorDto? RequestError { get; }
}

public record PBFeatureDto(bool IsSuccess, ErrorDto? RequestError = null) : IPBFeatureDto;

/// <summary>Base of the features of the client, which don't try what cannot succeed.</summary>
public abstract class AbstractPBFeature(IPBEnv env)
{
    /// <exception cref="PBNoConnectionException">Nobody would answer.</exception>
    protected void AssertConnection()
    {
        if (!env.HasInternet) throw new PBNoConnectionException();
    }
}
