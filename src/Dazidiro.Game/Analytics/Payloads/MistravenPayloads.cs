namespace Dazidiro.Analytics;

/// <summary>What the service foretells of a player.</summary>
/// <param name="PredictionId">What it was asked.</param>
/// <param name="PredictionVersion">Of the question.</param>
/// <param name="PredictionValue">The answer as a number.</param>
/// <param name="RequestClientTimeUtc">When it was asked.</param>
/// <param name="ResponseStatusCode">0 without an answer.</param>
/// <param name="PredictionVector">The answer in full.</param>
public sealed record PredictionReceivedPayload(
    string PredictionId, int PredictionVersion, double PredictionValue, DateTime RequestClientTimeUtc, long ResponseStatusCode, object? PredictionVector)
    : IDataPlatformPayload
{
    public string GetEventName() => nameof(DataPlatformEventName.PredictionReceived);
}

/// <summary>How long the player waited for another place.</summary>
public sealed record GamePerformanceContextPayload(string Scene, bool IsFirst, float LoadingTimeMs) : IDataPlatformPayload
{
    public string GetEventName() => nameof(DataPlatformEventName.GamePerformanceContext);
}
