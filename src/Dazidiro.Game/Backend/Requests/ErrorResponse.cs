using Newtonsoft.Json;

namespace Dazidiro.Backend;

/// <summary>Why the service has refused something, in its own words.</summary>
/// <param name="debugId">By which its own log knows the request.</param>
public sealed record ErrorResponse(string? name, [property: JsonRequired] string message, string? debugId)
{
    /// <returns>Nothing if the answer does not say.</returns>
    public static ErrorResponse? In(PBWebResponse response) =>
        !response.IsSuccess && JsonConvertProxy.TryDeserialize<ErrorResponse>(response.Response, out var error) ? error : null;
}
