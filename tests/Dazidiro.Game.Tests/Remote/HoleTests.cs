/*
 * Feeds the game records in which members are null, and checks that it still starts, keeps its
 * savegame and takes a sound value afterwards. Whole builds a filled record from a type's JSON
 * contract, and HolesIn turns it into variants with something missing. Balances, Offers, Letters
 * and Event prepare records that need particular values, and Offer writes them to the folder that
 * the local service serves. The test restarts the game once for each round of variants.
 */
using Dazidiro.Backend;
using Dazidiro.Balance;
using Dazidiro.City;
using Dazidiro.Post;
using Dazidiro.Savegames;
using Dazidiro.Shop;
using Dazidiro.Testing;
using Newtonsoft.Json;
using Newtonsoft.Json.Linq;
using Newtonsoft.Json.Serialization;

namespace Dazidiro.Remote.Tests;

/// <summary>Another service may write null wherever it likes.</summary>
public sealed class HoleTests : IDisposable
{
    readonly TemporaryProfile profile = new(), content = new();

    public void Dispose()
    {
        profile.Dispose();
        content.Dispose();
    }

    [Fact]
    public async Task The_game_starts_with_a_hole_in_any_record_and_hears_when_it_is_mended()
    {
        File.Copy(ContentFolder.PathOf("savegames", "1.0.0", "Junkyard 5.json"), Path.Combine(profile.Path, "savegame.json"));
        Offer([], [], [], []);
        await using var game = PlayedGame.Start(profile.Path, contentFolder: content.Path);
        var played = game.Resolve<Savegame>().Id;
        // One row for each kind of record, holding its variants. Balances are left out of the
        // first line, because theirs are made from the shipped sheets below.
        JToken[][] configurations =
        [
            .. SchemaList.Configurations.Where(kind => kind.Value != typeof(GameBalanceData) && kind.Value != typeof(StageBalanceDataDto))
                .Select(kind => HolesIn(Whole(kind.Value)).Select(value => Configuration(kind.Key, value)).ToArray()),
            [.. Balances(game.Resolve<BalanceValidator>()).Select(value => Configuration("RemoteBalance", value))],
            [.. HolesIn(BalanceOfEvent()).Select(value => Configuration(StageBalanceService.DataType, value))],
        ];
        JToken[][] events =
        [
            [.. HolesIn(Event(RemoteEventKeys.EventDazidiro, new { StageId = 10000, EventKeyArtUrl = "x", EventBubbleImageUrl = "x",
                EventStageBalanceConfig = new[] { "x" } }))],
            [.. HolesIn(Event(RemoteEventKeys.SeasonPass, new { SeasonPassId = 0, Theme = 0, PremiumOfferStoreId = "x", UltimateOfferStoreId = "x" }))],
        ];
        // Round i offers variant i of each kind together, so the longest row sets the number of
        // restarts. With rows of 3 and 5 variants there are 5 rounds, and the last two hold the
        // second kind alone.
        for (var i = 0; i < configurations.Concat(events).Max(holes => holes.Length); i++)
        {
            // Offers and letters can lie side by side in one list, so their variants are sent
            // together in the first round.
            Offer(configurations.SelectMany(holes => holes.Skip(i).Take(1)), events.SelectMany(holes => holes.Skip(i).Take(1)),
                i == 0 ? Offers() : [], i == 0 ? Letters() : []);
            game.Restart();
            game.Run(TimeSpan.FromSeconds(0.5));
            // Offer gives records new ids each time, so the event's stage has to be tied to the
            // ids of this round.
            foreach (var stage in game.Resolve<IPombrookAPI>().RemoteConfig.Items.Where(item => item.IsRemoteConfigWithKey(StageBalanceService.DataType)))
                game.Resolve<IEventStageBalanceRegistry>().RegisterStageBalanceConfigId(StageId.Event_WildWest, stage.Id);
            // Even with a hole in the sent balance the stage must still get one.
            Assert.NotNull(await game.Resolve<IStageBalanceService>().GetStageBalance(StageId.Event_WildWest));
        }

        // The 7 shows that a sound value gets through after the rounds with holes, and the
        // unchanged id shows that the savegame was not replaced on the way.
        Offer([Configuration("CityCleanupConfig", new JObject { ["FullRestoreCost"] = 7 })], [], [], []);
        game.Restart();
        Assert.Equal((played, 7), (game.Resolve<Savegame>().Id, game.Resolve<ICityCleanupConfigProvider>().Config.Value.FullRestoreCost));
    }

    static JObject Configuration(string key, JToken value) => new() { ["key"] = key, ["value"] = value };

    /// <summary>Those that the game would play with, a hole in each sheet at a time.</summary>
    static IEnumerable<JToken> Balances(BalanceValidator validator)
    {
        var (shipped, ofStages) = (new BalanceFiles().ReadGameBalance(), new BalanceFiles().ReadStageBalances());
        // Variants are numbered within their sheet after the unplayable ones are dropped, then
        // variants with the same number are joined into one balance: the first of each sheet
        // together, then the second, and so on. The last filter is needed because sheets that pass
        // alone may not pass together.
        return shipped.AllSheets
            .SelectMany(sheet => HolesIn(new JObject { [sheet.Name] = Json(sheet.Sheet!) }).Where(IsPlayed).Select((hole, number) => (number, hole)))
            .GroupBy(hole => hole.number, hole => hole.hole).Select(holes => new JObject(holes.SelectMany(hole => hole.Children()))).Where(IsPlayed);

        // A sheet that is not sent is filled from the shipped balance, so one sheet can be judged
        // alone. What cannot be read as a balance counts as not played; other exceptions come
        // through and fail the test.
        bool IsPlayed(JToken sent)
        {
            try
            {
                var data = GameBalanceData.CreateWithFallbackForMissingSheets(sent.ToObject<GameBalanceData>(JsonConvertProxy.Serializer)!, shipped);
                return validator.Validate(data, ofStages, isShipped: false).Count == 0;
            }
            catch (JsonException)
            {
                return false;
            }
        }
    }

    static JToken BalanceOfEvent()
    {
        // Sends one sheet of the balance data and the additional sheets, with the type names in
        // the same order as the sheets they belong to.
        var shipped = new BalanceFiles().ReadStageBalance(StageId.Event_WildWest)!;
        return Json(new { StageId = 10000, BalanceData = new { shipped.BalanceData.MissionsSheet }, shipped.AdditionalSheets,
            AdditionalSheetTypes = shipped.AdditionalSheets.Select(sheet => sheet.GetType().Name) });
    }

    static JToken Event(string group, object appearance) => Json(new
    {
        groupName = group, announcedAt = "2030-04-30T08:00:00Z", startAt = "2030-04-30T08:00:00Z", endAt = "2030-05-20T08:00:00Z", appearance,
        conditions = new { },
    });

    static IEnumerable<JToken> Letters()
    {
        // Whole fills members by type alone, so the reward's id and the conditions are replaced
        // before the holes are made.
        var letter = Whole(typeof(NewsItemDto));
        (letter["NewsReward"]![0]!["Id"], letter["conditions"]) = (2, new JObject());
        return HolesIn(letter);
    }

    static IEnumerable<JToken> Offers()
    {
        var offer = Whole(typeof(ShopPackageBackendDto));
        (offer["Items"]![0]!["Id"], offer["Placement"]!["Sections"]![0]!["SectionType"], offer["Purchasing"]!["PurchaseType"]) = (2, "Gems", "Free");
        (offer["Appearance"], offer["Conditions"]) = (Whole(typeof(RemoteAppearanceDto)), new JObject());
        // First come the holes in the offer itself, then, for each kind of condition with a
        // payload, the holes in that condition, set into a copy of the otherwise whole offer.
        return HolesIn(offer).Concat(ConditionKinds.All.Where(kind => kind.Value.Payload is not null)
            .SelectMany(kind => HolesIn(new JObject { [kind.Key] = Whole(kind.Value.Payload!) })).Select(With)).Select(Named);

        JToken With(JToken conditions)
        {
            var conditioned = offer.DeepClone();
            conditioned["Conditions"] = conditions;
            return conditioned;
        }

        static JToken Named(JToken offer, int number)
        {
            // Numbers keep the names apart, as Whole calls them all x. A name that is itself the
            // hole stays null.
            if (offer["OfferName"]!.Type != JTokenType.Null) offer["OfferName"] = $"offer-{number}";
            return offer;
        }
    }

    void Offer(IEnumerable<JToken> configurations, IEnumerable<JToken> events, IEnumerable<JToken> offers, IEnumerable<JToken> letters)
    {
        // All four files are written on each call, so an empty list clears what the round before
        // had offered. The new ids make each record a new one to the game.
        foreach (var (kind, records) in new[] { ("configuration", configurations), ("events", events), ("offers", offers), ("messages", letters) })
            File.WriteAllText(Path.Combine(content.Path, kind + ".json"),
                Json(records.Select(record => new { id = Guid.NewGuid(), version = 1, content = record })).ToString());
    }

    static JToken Json(object record) => JToken.FromObject(record, JsonConvertProxy.Serializer);

    /// <summary>A record with something in each of its members.</summary>
    static JToken Whole(Type type)
    {
        // Follows the serializer's own contracts, so the names and members are those that the game
        // would read. A nullable type is filled like the type inside it. The recursion ends at
        // plain values, so a type that contains itself cannot be used.
        type = Nullable.GetUnderlyingType(type) ?? type;
        return JsonConvertProxy.Serializer.ContractResolver.ResolveContract(type) switch
        {
            JsonObjectContract record => new JObject(record.Properties.Where(member => member is { Ignored: false, Writable: true })
                .Select(member => new JProperty(member.PropertyName!, Whole(member.PropertyType!)))),
            JsonDictionaryContract map => new JObject { ["en"] = Whole(map.DictionaryValueType!) },
            JsonArrayContract list => new JArray(Whole(list.CollectionItemType!)),
            JsonLinqContract => new JObject(),
            _ => type == typeof(string) ? "x" : type == typeof(bool) ? true : type == typeof(DateTime) ? "2030-05-01T08:00:00Z" : 1,
        };
    }

    /// <summary>
    /// The record without its numbers, then without one other member after the other, and with a hole in each list. Of records
    /// that are alike one is enough.
    /// </summary>
    static IEnumerable<JToken> HolesIn(JToken whole)
    {
        // Collected into a lookup before anything is changed, so the edits below cannot disturb
        // the walk. For A: 1, B: "x", C: [{D: 2}] there are four variants: A and D null, B null, C
        // null, and C with a null before its item.
        var members = ((JContainer)whole).DescendantsAndSelf().OfType<JProperty>().DistinctBy(Shape).ToLookup(member =>
            member.Value.Type is JTokenType.Integer or JTokenType.Float or JTokenType.Boolean);
        yield return With(members[true]);
        foreach (var member in members[false])
        {
            yield return With([member]);
            if (member.Value is not JArray list) continue;
            // The list is changed in place and mended when the caller asks for the next variant,
            // so a caller that goes on using the record has to read the sequence to its end.
            list.AddFirst(JValue.CreateNull());
            yield return whole.DeepClone();
            list.RemoveAt(0);
        }

        // Empties the members, copies the record and puts the values back. The copy belongs to the
        // caller, who may change it.
        JToken With(IEnumerable<JProperty> holes)
        {
            var values = holes.Select(hole => (hole, hole.Value)).ToArray();
            foreach (var (hole, _) in values) hole.Value = JValue.CreateNull();
            var copy = whole.DeepClone();
            foreach (var (hole, value) in values) hole.Value = value;
            return copy;
        }

        // Two members are alike if they have the same name and the same siblings, so a list of a
        // hundred equal rows adds no more variants than one row.
        static string Shape(JProperty member) => $"{member.Name} of {string.Join(',', ((JObject)member.Parent!).Properties().Select(other => other.Name))}";
    }
}
