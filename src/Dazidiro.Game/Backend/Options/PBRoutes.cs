namespace Dazidiro.Backend;

public enum PBService
{
    /// <summary>Players and their accounts.</summary>
    Throndel = 0,

    /// <summary>Savegames.</summary>
    Vessik = 1,

    /// <summary>Configuration, events, offers, messages and the time.</summary>
    Kestrow = 2,
}

/// <summary>Where each service is reached. One key opens all of them.</summary>
public sealed class PBRoutes(Uri address, string apiKey)
{
    readonly string host = address.AbsoluteUri.TrimEnd('/');

    public ServiceRoute this[PBService service] => new(host + (service == PBService.Throndel ? "/api/client/v2" : "/api/client/v1"), apiKey);

    public sealed class ServiceRoute(string url, string apiKey)
    {
        public string Url => url;
        public string ApiKey => apiKey;
    }
}
