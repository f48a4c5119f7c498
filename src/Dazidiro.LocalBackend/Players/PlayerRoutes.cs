/*
 * Serves players over HTTP: creating them, linking accounts, switching between them, and reading
 * or setting their privacy choice and devices. Each method takes its values from the Call, which
 * refuses bad ones, and leaves storing to the PlayerBook. Values are read before the book is
 * changed, so a refused request stores nothing.
 */
using System.Net;
using Dazidiro.LocalBackend.Http;
using Newtonsoft.Json.Linq;

namespace Dazidiro.LocalBackend.Players;

/// <summary>Who plays, on which devices, and under which accounts elsewhere.</summary>
sealed class PlayerRoutes(PlayerBook players)
{
    /// <summary>
    /// The name in "{player}" is the one that Call.Player looks up; "{game}" is matched, but no
    /// method here reads it.
    /// </summary>
    const string Game = "/api/client/v2/games/{game}", Player = Game + "/players/{player}";

    public IEnumerable<Route> All =>
    [
        new(HttpMethod.Post, Game + "/players", Create),
        new(HttpMethod.Post, Player + "/accounts", Link),
        new(HttpMethod.Post, Game + "/tracking/account-switches", Switch),
        new(HttpMethod.Put, Player + "/data-privacy-setting", SetPrivacy),
        new(HttpMethod.Get, Player + "/data-privacy-setting", GetPrivacy),
        new(HttpMethod.Get, Player + "/devices", GetDevices),
        new(HttpMethod.Get, Player + "/segments", GetSegments),
    ];

    HttpResponseMessage Create(Call call)
    {
        var body = call.JsonBody();
        var id = players.Create(new(body.Text("deviceId"), body.Text("operatingSystem")), body.Flag("hasConsentPersonalizedContent"));
        return Answer.Json(new JObject { ["durnhalId"] = id });
    }

    HttpResponseMessage Link(Call call)
    {
        var body = call.JsonBody();
        var account = new LinkedAccount(body.Text("authenticationProvider"), body.Text("accountId"));
        // An account has one owner. A free one is added to the player; one that is already his
        // changes nothing, so a repeated request succeeds again; another player's is answered with
        // Conflict and that player's id.
        switch (players.OwnerOf(account))
        {
            case null:
                players.Change(call.Player, player => player.Accounts.Add(account));
                break;
            case var owner when owner != call.Player:
                return Answer.Json(new JObject { ["authenticationProvider"] = account.Provider, ["alreadyConnectedToPlayer"] = owner },
                    HttpStatusCode.Conflict);
        }
        return Answer.Empty();
    }

    HttpResponseMessage Switch(Call call)
    {
        var body = call.JsonBody();
        // The old player keeps his devices and the new one gets them as well. If the old one has
        // none on record, the new one may accept one more unknown device later.
        players.MoveDevices(from: body.Text("fromPlayer"), to: body.Text("toPlayer"));
        return Answer.Empty();
    }

    HttpResponseMessage SetPrivacy(Call call)
    {
        var hasConsent = call.JsonBody().Flag("hasConsentPersonalizedContent");
        players.Change(call.Player, player => player.HasConsentPersonalizedContent = hasConsent);
        return Answer.Empty();
    }

    /// <summary>
    /// A player who isn't in the book gets the default, true, and isn't stored by being asked
    /// about.
    /// </summary>
    HttpResponseMessage GetPrivacy(Call call) =>
        Answer.Json(new JObject { ["hasConsentPersonalizedContent"] = players.Find(call.Player).HasConsentPersonalizedContent });

    HttpResponseMessage GetDevices(Call call) => Answer.Json(new JObject
    {
        ["devices"] = new JArray(players.Find(call.Player).Devices
            .Select(device => new JObject { ["deviceId"] = device.DeviceId, ["operatingSystem"] = device.OperatingSystem })),
    });

    /// <summary>
    /// Both lists are empty whoever is asked about; the player's id isn't even checked.
    /// </summary>
    HttpResponseMessage GetSegments(Call call) =>
        Answer.Json(new JObject { ["previousPlayerSegments"] = new JArray(), ["currentPlayerSegments"] = new JArray() });
}
