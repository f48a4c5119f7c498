/*
 * Builds the responses that routes return. The JSON forms all end in the overload that takes a
 * string, which sets UTF-8 and the content type; errors are JSON too, with their own status code.
 */
using System.Net;
using System.Text;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;

namespace Dazidiro.LocalBackend.Http;

static class Answer
{
    /// <summary>Success without a body, which is how clients recognise it.</summary>
    public static HttpResponseMessage Empty() => new(HttpStatusCode.OK);

    public static HttpResponseMessage Json(JToken body, HttpStatusCode code = HttpStatusCode.OK) => Json(body.ToString(Formatting.None), code);

    public static HttpResponseMessage Json(string body, HttpStatusCode code = HttpStatusCode.OK) =>
        new(code) { Content = new StringContent(body, Encoding.UTF8, "application/json") };

    /// <summary>
    /// ByteArrayContent sets no content type by itself, so it is added here.
    /// </summary>
    public static HttpResponseMessage Bytes(byte[] body, string type = "application/octet-stream") =>
        new(HttpStatusCode.OK) { Content = new ByteArrayContent(body) { Headers = { { "Content-Type", type } } } };

    /// <summary>
    /// The name is that of the enum member, such as Unauthorized for 401, and each error gets a new
    /// id of 32 hexadecimal digits.
    /// </summary>
    public static HttpResponseMessage Error(HttpStatusCode code, string message) =>
        Json(new JObject { ["name"] = code.ToString(), ["message"] = message, ["debugId"] = Guid.NewGuid().ToString("N") }, code);
}
