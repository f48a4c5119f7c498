/*
 * Judges the items of the local service one by one and yields a sentence for each broken rule.
 * RemoteContentCheck runs OfAll on every item and then the method for its kind; both see the JSON
 * as it stands in the file. References are followed into the balance data, the game items, the
 * English texts, the files folder and the list of offers. Some rules simply convert a value and
 * let the exception speak, so a caller must be ready to catch while it goes through the results.
 */
using System.Globalization;
using Dazidiro.Backend;
using Dazidiro.Balance;
using Dazidiro.LocalBackend.Remote;
using Dazidiro.Shop;
using Newtonsoft.Json.Linq;
using Semver;

namespace Dazidiro.Remote;

/// <summary>What must hold for the items that the local service offers. Each rule yields the sentences that are to be mended.</summary>
sealed class RemoteContentRules(GameBalanceData data, IGameItemData items, IReadOnlyList<RemoteItem> offers, string folder)
{
    /// <summary>Conditions that hold no more once the player has what is offered.</summary>
    static readonly string[] EndTheSale = ["ContentOwned", "MaxAmountOfPurchases", nameof(ShopConstraints.GameItemOwned)];

    /// <summary>
    /// Found once for the whole list, since a circle of LinkedPackage shows only when the offers
    /// are seen together. OfOffer looks its OfferName up here.
    /// </summary>
    readonly IReadOnlySet<string> circle = OfferRules.FindCircle(offers.Select(offer => offer.Content));

    public IEnumerable<string> OfAll(RemoteItem item)
    {
        // An empty range is allowed and is not parsed.
        if (item.ClientVersionRange != "" && !SemVersionRange.TryParseNpm(item.ClientVersionRange, out _))
            yield return $"{item.ClientVersionRange} is no range of versions";
        // Only nulls inside arrays are faults; a member whose value is null passes. The item's own
        // path and the dot after it are cut off: with content at [3].content, a null at
        // [3].content.Items[1] is named Items[1].
        foreach (var hole in item.Content.Descendants().Where(value => value is { Type: JTokenType.Null, Parent: JArray }))
            yield return $"{hole.Path[(item.Content.Path.Length + 1)..]} is null";
        // Goes through the whole tree, so a text key, reward list or feature is checked at
        // whatever depth it stands.
        foreach (var member in item.Content.Descendants().OfType<JProperty>())
        {
            if (member is { Name: "localKey", Value.Type: JTokenType.String } && !TermTables.Of(Language.English).ContainsKey(member.Value.ToString()))
                yield return $"there is no text {member.Value}";
            if (member is { Name: "Items" or "NewsReward", Value: JArray rewards })
                foreach (var fault in rewards.SelectMany(OfReward)) yield return fault;
            if (member is { Name: "FeatureUnlock", Value: JObject unlock } && !Enum.TryParse<FeatureId>((string?)unlock["Id"], out _))
                yield return $"there is no feature {unlock["Id"]}";
        }
    }

    public IEnumerable<string> OfOffer(RemoteItem item)
    {
        foreach (var name in new[] { "Items", "Placement", "Purchasing", "Conditions", "Appearance" })
            if (item.Content[name] is null) yield return $"{name} is missing";
        // Two offers without an OfferName count as having the same one and are reported too.
        if (offers.Any(other => other != item && (string?)other.Content["OfferName"] == (string?)item.Content["OfferName"]))
            yield return "its OfferName is that of another offer";
        if (circle.Contains((string?)item.Content["OfferName"] ?? "")) yield return "its LinkedPackage leads back to itself";
        // Concerns offers shown in a section whose rewards are all lasting. One consumable among
        // them is enough to pass, as it can sensibly be bought again. Missing Conditions are left
        // to the first rule, so they are not reported twice.
        if (item.Content["Placement"]?["Sections"] is JArray { Count: > 0 } && item.Content["Items"] is JArray { Count: > 0 } given && given.All(Lasts)
            && item.Content["Conditions"] is JObject conditions && !EndTheSale.Any(conditions.ContainsKey))
            yield return $"what it gives lasts, so it needs {string.Join(" or ", EndTheSale)}";
        foreach (var fault in OfferRules.FindFaults(item.Content, id => offers.Any(offer => offer.Id == id))) yield return fault;
    }

    public IEnumerable<string> OfConfiguration(RemoteItem item)
    {
        var key = (string?)item.Content["key"] ?? "";
        // The converted value is thrown away, as only the attempt matters. If it throws,
        // RemoteContentCheck reports the message and the rules below are not reached.
        if (!SchemaList.Configurations.TryGetValue(key, out var record)) yield return $"nobody reads {key}";
        else Dated(item)?["value"]?.ToObject(record, JsonConvertProxy.Serializer); // or it throws what is wrong
        // For these two keys the value is an object whose members are lists of offer ids: with
        // {"a": ["x", "y"]}, both x and y must be offers.
        if (item.Content["value"] is not { } value) yield return "it has no value";
        else if (key is "IncomeOverviewConfig" or "StaticShopOfferIdConfig")
            foreach (var fault in value.Values().SelectMany(list => list.Values<string>()).SelectMany(OfOfferId)) yield return fault;
    }

    public IEnumerable<string> OfEvent(RemoteItem item)
    {
        // The dates are taken from the item as sent, while groupName and appearance below are read
        // as written. An item that sends nothing at that time skips the rule on dates.
        if (Dated(item) is { } content)
        {
            // Announcement and start may fall together, but start and end may not: EventRepository
            // refuses an event that has no length.
            DateTime announced = Time(content, "announcedAt"), start = Time(content, "startAt"), end = Time(content, "endAt");
            if (announced > start || start >= end) yield return "it is announced first, then starts, then ends";
        }
        var appearance = item.Content["appearance"];
        switch ((string?)item.Content["groupName"])
        {
            case "EventDazidiro":
                // A missing StageId becomes null, equals no stage and is reported as well.
                if (StageIdExtensions.AllEventDazidiroStageIds.All(stage => (int)stage != (int?)appearance?["StageId"]))
                    yield return "its StageId is no event";
                break;
            case "SeasonPass":
                var season = (int?)appearance?["SeasonPassId"];
                if (!data.SeasonPassRewardsSheet.Rows.Exists(row => row.SeasonPassId == season))
                    yield return $"SeasonPassRewardsSheet has no row for season {season}";
                if (!data.SeasonPassTasksSheet.Rows.Exists(row => row.SeasonPassId == season))
                    yield return $"SeasonPassTasksSheet has no row for season {season}";
                if ((int?)appearance?["Theme"] is not { } theme || !Enum.IsDefined((SeasonPassTheme)theme)) yield return "there is no such Theme";
                // Both ids are required: a missing one becomes null, which matches no offer.
                foreach (var fault in new[] { "PremiumOfferStoreId", "UltimateOfferStoreId" }.SelectMany(name => OfOfferId((string?)appearance?[name])))
                    yield return fault;
                break;
            // EventRepository passes over an event of a foreign group without a word, so a
            // misspelt or missing groupName would show nowhere but here.
            case var group:
                yield return $"nobody reads the group {group}";
                break;
        }
    }

    public IEnumerable<string> OfMessage(RemoteItem item)
    {
        // A text needs either a key or an English translation; other languages alone do not do.
        // Whether the key exists is checked in OfAll.
        foreach (var name in new[] { "HeaderLocalized", "SubHeaderLocalized", "ContentLocalized" })
            if (item.Content[name]?.ToObject<LocalizedStringDto>() is not { } text || text.LocalKey is null && text.TranslationsList?.ContainsKey("en") != true)
                yield return $"{name} has no text";
        // Only embedded pictures are looked for in the files folder; other providers are not
        // checked.
        if (item.Content["Image"]?.ToObject<AssetSetDto>() is { ProviderType: ProviderType.Embedded, AssetId: var file }
            && !File.Exists(Path.Combine(folder, "files", file)))
            yield return $"there is no file {file}";
        if (item.Content["conditions"] is not JObject) yield return "conditions are missing; they may be empty";
        // The link is optional, so only one that is present is judged.
        if ((string?)item.Content["LinkUrl"] is { } link && !WebLinks.IsPage(link))
            yield return "its link is no web page";
    }

    IEnumerable<string> OfReward(JToken reward)
    {
        if (!items.Has((int?)reward["Id"] ?? 0)) yield return $"there is no item {reward["Id"]}";
        // The type is tested before the cast, so 2.5, "5" and a missing Amount are refused as well
        // as 0.
        if (reward["Amount"] is not { Type: JTokenType.Integer } amount || (long)amount < 1) yield return "an Amount is a whole number from 1 on";
    }

    /// <summary>
    /// Has is asked before Get, and an unknown item counts as not lasting. It is thus reported
    /// once, by OfReward, without a second complaint about the conditions.
    /// </summary>
    bool Lasts(JToken reward) => (int?)reward["Id"] is { } id && items.Has(id) && !items.IsConsumable(items.Get(id).GameItemType);

    IEnumerable<string> OfOfferId(string? id)
    {
        if (offers.All(offer => offer.Id != id)) yield return $"there is no offer {id}";
    }

    /// <summary>As it is sent when its time comes.</summary>
    static JObject? Dated(RemoteItem item) => item.At(new(2030, 1, 1, 0, 0, 0, DateTimeKind.Utc)).FirstOrDefault()?.Content;

    /// <summary>
    /// A missing date throws instead of yielding, so the rules on the group are then skipped for
    /// that event. The invariant culture keeps the result the same on every machine's language
    /// settings.
    /// </summary>
    static DateTime Time(JObject content, string name) =>
        DateTime.Parse((string?)content[name] ?? throw new FormatException($"{name} is missing"), CultureInfo.InvariantCulture);
}
