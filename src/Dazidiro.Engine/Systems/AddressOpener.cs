namespace Dazidiro.Engine.Systems;

/// <summary>Addresses also come from servers and files, so only pages and mails are opened: no programs, files or other schemes.</summary>
public sealed class AddressOpener(IBrowser browser, ILogger logger) : IAddressOpener
{
    public bool Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https" or "mailto"))
        {
            logger.Error("Refused to open the address {0}", address);
            return false;
        }
        try
        {
            browser.Show(uri);
            return true;
        }
        catch (Exception e)
        {
            logger.Error("Nothing could open the address {0}", e, uri.AbsoluteUri);
            return false;
        }
    }
}
