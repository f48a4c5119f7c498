using System.Net;

namespace Dazidiro.LocalBackend.Http;

/// <summary>Ends a request with an error answer. The message goes to the client.</summary>
sealed class Refusal(HttpStatusCode code, string message) : Exception(message)
{
    public HttpStatusCode Code { get; } = code;

    public static Refusal Because(string message) => new(HttpStatusCode.BadRequest, message);
}
