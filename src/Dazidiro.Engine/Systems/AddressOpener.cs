/*
 * Checks an address before the browser gets it: a malformed one, or one of another scheme, is
 * logged, raises OnFailed and returns false. An accepted one goes through TryShow, which reports
 * failures the same way.
 */
using System.Reactive;
using System.Reactive.Subjects;

namespace Dazidiro.Engine.Systems;

/// <summary>Addresses also come from servers and files, so only pages and mails are opened: no programs, files or other schemes.</summary>
public sealed class AddressOpener(IBrowser browser, ILogger logger) : IAddressOpener
{
    readonly Subject<Unit> onFailed = new();

    public IObservable<Unit> OnFailed => onFailed;

    public bool Open(string address)
    {
        if (!Uri.TryCreate(address, UriKind.Absolute, out var uri) || uri.Scheme is not ("http" or "https" or "mailto"))
        {
            logger.Error("Refused to open the address {0}", address);
            onFailed.OnNext(Unit.Default);
            return false;
        }
        var shown = TryShow(uri);
        // Result is read only from a completed task, so this doesn't block. A browser still busy
        // counts as opened; a later failure shows only through OnFailed.
        return !shown.IsCompleted || shown.Result;
    }

    async Task<bool> TryShow(Uri address)
    {
        try
        {
            await browser.Show(address);
            return true;
        }
        catch (Exception e)
        {
            logger.Error("Nothing could open the address {0}", e, address.AbsoluteUri);
            onFailed.OnNext(Unit.Default);
            return false;
        }
    }
}
