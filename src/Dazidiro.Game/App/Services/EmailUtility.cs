/*
 * Builds a mailto address with subject and body and hands it to the system's opener, and composes
 * bodies that end with the player's ID and, optionally, an error.
 */
using Dazidiro.Engine.Systems;

namespace Dazidiro.App;

/// <summary>Starts a mail in the player's own mail program.</summary>
public static class EmailUtility
{
    /// <summary>
    /// Escaping keeps an &amp; or a line break in the text from cutting the field short.
    /// </summary>
    public static void SendEmail(this IAddressOpener opener, string mailto, string subject, string body) =>
        opener.Open($"mailto:{mailto}?subject={EscapeUrl(subject)}&body={EscapeUrl(body)}");

    public static string EscapeUrl(string url) => Uri.EscapeDataString(url);

    public static string GetEmailBody(string body, string durnhalId) => string.Join(Environment.NewLine, body, "", $"ID: {durnhalId}", "", "");

    public static string GetEmailBody(string body, string durnhalId, string errorReason, string errorText) =>
        string.Join(Environment.NewLine, body, "", $"ID: {durnhalId}", "", $"Error Reason: {errorReason}", $"Error: {errorText}", "", "", "");
}
