/*
 * Sorts HTTP status codes and appends optional query parameters. Values are escaped, but the
 * prefix is inserted as given, so the caller must choose between ? and & itself.
 */
using System.Globalization;

namespace Dazidiro.Backend;

public static class WebRequestExtensions
{
    public static bool Is200Code(this int code) => code is >= 200 and <= 299;
    /// <summary>
    /// The range overlaps the single-code tests below: 404, 408 and 409 pass here too, so test
    /// those first where they matter. Code 0, meaning no answer, passes none of them.
    /// </summary>
    public static bool Is400Code(this int code) => code is >= 400 and < 500;
    public static bool Is500Code(this int code) => code is >= 500 and < 600;
    public static bool IsNotFoundCode(this int code) => code == 404;
    public static bool IsTimeoutCode(this int code) => code == 408;
    public static bool IsConflictCode(this int code) => code == 409;

    /// <summary>Leaves a blank value out.</summary>
    public static string SafeAppendParam(this string url, string queryPrefix, string name, string? value) =>
        string.IsNullOrWhiteSpace(value) ? url : $"{url}{queryPrefix}{name}={Uri.EscapeDataString(value)}";

    /// <summary>Leaves it out as long as nothing was synchronised.</summary>
    public static string SafeAppendLastSyncTime(this string url, string queryPrefix, DateTime lastSyncTime) =>
        lastSyncTime == DateTime.MinValue ? url
            : url.SafeAppendParam(queryPrefix, QueryConstants.NameLastSyncTime, lastSyncTime.ToString("O", CultureInfo.InvariantCulture));
}
