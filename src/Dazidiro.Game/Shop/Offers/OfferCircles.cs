using Dazidiro.Backend;
using Newtonsoft.Json.Linq;

namespace Dazidiro.Shop;

/// <summary>Offers that are shown, in the end, by whether they themselves are shown. Nobody could ever tell, and asking would not end.</summary>
static class OfferCircles
{
    /// <param name="offers">Each name with its conditions.</param>
    /// <returns>The names that depend on themselves.</returns>
    public static IReadOnlySet<string> FindNames(IEnumerable<(string? Name, IEnumerable<KeyValuePair<string, JToken?>>? Conditions)> offers)
    {
        var links = offers.ToLookup(offer => offer.Name ?? "", offer => LinkedNames(offer.Conditions ?? []));
        return links.Select(offer => offer.Key).Where(name => Reached(name).Contains(name)).ToHashSet();

        HashSet<string> Reached(string name)
        {
            HashSet<string> reached = [];
            Stack<string> next = new([name]);
            while (next.TryPop(out var from))
                foreach (var to in links[from].SelectMany(names => names))
                    if (reached.Add(to)) next.Push(to);
            return reached;
        }
    }

    static string[] LinkedNames(IEnumerable<KeyValuePair<string, JToken?>> conditions) =>
    [
        .. from condition in conditions
           where condition.Key.Equals(nameof(ShopConstraints.LinkedPackage), StringComparison.OrdinalIgnoreCase)
           from link in Links(condition.Value)
           where link.LinkedPackageName is { Length: > 0 } // without a name it leads nowhere
           select link.LinkedPackageName,
    ];

    static LinkedPackageConstraintComponent.LinkedPackageAvailabilityPayload[] Links(JToken? payload)
    {
        try
        {
            return ShopPayloadParsingService.Read<LinkedPackageConstraintComponent.MultiLinkedPackageAvailabilityPayload>(payload)
                .LinkedPackageConstraints ?? [];
        }
        catch (Exception e) when (JsonConvertProxy.IsBadText(e))
        {
            return []; // the condition itself says so, and never holds
        }
    }
}
