using System.Globalization;

namespace Dazidiro.Ads;

/// <summary>A commercial as networks describe it: by properties, of which any may be missing.</summary>
public sealed record AdInfo : IAdInfo
{
    public AdInfo(IReadOnlyDictionary<string, string> properties)
    {
        AdUnitIdentifier = properties.GetValueOrDefault("adUnitId", "");
        NetworkName = properties.GetValueOrDefault("networkName", "");
        NetworkPlacement = properties.GetValueOrDefault("networkPlacement", "");
        Placement = properties.GetValueOrDefault("placement", "");
        CreativeIdentifier = properties.GetValueOrDefault("creativeId", "");
        Revenue = double.TryParse(properties.GetValueOrDefault("revenue"), NumberStyles.Any, CultureInfo.InvariantCulture, out var revenue)
            && double.IsFinite(revenue) ? revenue : -1;
    }

    public string AdUnitIdentifier { get; }
    public string NetworkName { get; }

    /// <summary>What the network itself calls the place.</summary>
    public string NetworkPlacement { get; }
    public string Placement { get; }
    public string CreativeIdentifier { get; }

    /// <summary>-1 if nobody knows.</summary>
    public double Revenue { get; }
}
