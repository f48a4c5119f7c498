namespace Dazidiro.LocalBackend.Players;

/// <summary>All players of the service, in one file. Whoever isn't in it is a player like everybody else, of whom nothing is known yet.</summary>
sealed class PlayerBook
{
    readonly string file;
    readonly BackendKeys keys;
    readonly Dictionary<string, Player> players;

    public PlayerBook(string folder, BackendKeys keys, ILogger? logger)
    {
        file = Path.Combine(folder, "players.json");
        this.keys = keys;
        players = StoredJson.Read<Dictionary<string, Player>>(file, logger) ?? [];
    }

    public Player Find(string id) => players.GetValueOrDefault(id) ?? new();

    public string Create(Device device, bool hasConsent)
    {
        var id = Guid.NewGuid().ToString();
        Change(id, player =>
        {
            player.Register(device);
            player.HasConsentPersonalizedContent = hasConsent;
        });
        return id;
    }

    public void Change(string id, Action<Player> change)
    {
        change(players.AddOrGet(id));
        StoredJson.Write(file, players);
    }

    /// <returns>The player who owns an account elsewhere; nothing if nobody does.</returns>
    public string? OwnerOf(LinkedAccount account) => players.FirstOrDefault(player => player.Value.Accounts.Contains(account)).Key;

    /// <summary>Lets the devices of one player write the savegames of another.</summary>
    public void MoveDevices(string from, string to)
    {
        if (from == to) return;
        var devices = Find(from).Devices;
        Change(to, player =>
        {
            devices.ForEach(player.Register);
            if (devices.Count == 0) player.AwaitedDevices++;
        });
    }

    /// <summary>If one of the player's devices has signed. The first one is taken at its word when none is known, as after a loss of this book.</summary>
    public bool HasSigned(string id, string hash)
    {
        var player = Find(id);
        if (player.AcceptedHashes.Any(known => BackendKeys.AreEqual(known, hash))
            || player.Devices.Any(device => BackendKeys.AreEqual(keys.HashFor(id, device.DeviceId), hash)))
            return true;
        if (hash.Length != 64 || !hash.All(char.IsAsciiHexDigitLower)) return false;
        var isFirst = player.Devices.Count == 0 && player.AcceptedHashes.Count == 0;
        if (!isFirst && player.AwaitedDevices == 0) return false;
        Change(id, adopted =>
        {
            adopted.AcceptedHashes.Add(hash);
            if (!isFirst) adopted.AwaitedDevices--;
        });
        return true;
    }
}
