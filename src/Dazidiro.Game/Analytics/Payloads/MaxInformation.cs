namespace Dazidiro.Analytics;

/// <summary>What the reports need of a commercial, as it was: its kit may use its own record for the next one.</summary>
public sealed record MaxInformation(string AdUnitIdentifier, string NetworkName, string CreativeIdentifier, double Revenue) : IAdInfo
{
    public MaxInformation(IAdInfo ad) : this(ad.AdUnitIdentifier, ad.NetworkName, ad.CreativeIdentifier, ad.Revenue) => Placement = ad.Placement;

    public string Placement { get; } = "";
}
