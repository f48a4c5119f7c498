using Dazidiro.Engine.Systems;

namespace Dazidiro.Common;

public static class EmailUtility
{
    /// <summary>Shows a mail that is ready to be sent; the player reads it and sends it himself.</summary>
    /// <param name="addresses">Opens it.</param>
    /// <param name="mailbox">With its scheme.</param>
    /// <param name="subject">Of the mail.</param>
    /// <param name="body">What is written in it already.</param>
    /// <returns>False if nothing could open it.</returns>
    public static bool SendEmail(this IAddressOpener addresses, string mailbox, string subject, string body) =>
        addresses.Open($"{mailbox}?subject={Uri.EscapeDataString(subject)}&body={Uri.EscapeDataString(body)}");
}
