using Dazidiro.LocalBackend.Http;

namespace Dazidiro.LocalBackend.Remote;

/// <summary>What the game gets from its makers while it lives: configuration, events, offers and messages.</summary>
sealed class RemoteRoutes(string contentFolder, string dataFolder, ILogger? logger)
{
    readonly List<RemoteCollection> collections = [];

    const string Game = "/api/client/v1/games/{game}", Player = Game + "/players/{player}";

    public IEnumerable<Route> All =>
    [
        .. For("configuration", "configId", Player, Game),
        .. For("events", "eventId", Player),
        .. For("offers", "offerId", Player),
        .. For("messages", "", Player),
    ];

    /// <summary>Reads what is offered, so that the first who asks need not wait for it.</summary>
    public void Prepare(DateTime now) => collections.ForEach(collection => collection.ChangedSince(null, "", now));

    /// <summary>"{service}" in a text stands for the address under which the client has found the service.</summary>
    IEnumerable<Route> For(string name, string idName, params string[] places)
    {
        var collection = new RemoteCollection(Path.Combine(contentFolder, name + ".json"), Path.Combine(dataFolder, name + ".published.json"), logger);
        collections.Add(collection);
        return places.Select(place => new Route(HttpMethod.Get, $"{place}/{name}", call =>
        {
            var changes = collection.ChangedSince(call.QueryTime("lastSyncTime"), call.Query(idName), call.Now);
            return Answer.Json(changes.Replace("{service}", call.Address.GetLeftPart(UriPartial.Authority)));
        }));
    }
}
