namespace Dazidiro.Backend;

public enum PBService
{
    /// <summary>Players and their accounts.</summary>
    Throndel = 0,

    /// <summary>Savegames.</summary>
    Vessik = 1,

    /// <summary>Configuration, events, offers, messages and the time.</summary>
    Kestrow = 2,

    /// <summary>It has its place, but the game asks nothing of it yet.</summary>
    Brimvale = 3,
}

/// <summary>Where each service is reached. One key opens all of them.</summary>
public sealed class PBRoutes(Uri address, string apiKey)
{
    readonly string host = address.AbsoluteUri.TrimEnd('/');

    public string ThrondelUrl => host + "/api/client/v2";
    public string VessikUrl => host + "/api/client/v1";
    public string KestrowUrl => host + "/api/client/v1";
    public string BrimvaleUrl => host + "/api/client/v1";

    public ServiceRoute this[PBService service] => new(service switch
    {
        PBService.Throndel => ThrondelUrl,
        PBService.Vessik => VessikUrl,
        PBService.Kestrow => KestrowUrl,
        PBService.Brimvale => BrimvaleUrl,
        _ => throw new ArgumentOutOfRangeException(nameof(service), service, "There is no such service"),
    }, apiKey);

    public sealed class ServiceRoute(string url, string apiKey)
    {
        public string Url => url;
        public string ApiKey => apiKey;
    }
}
