using System.Security.Cryptography;
using System.Text;
using Newtonsoft.Json;

namespace Dazidiro.LocalBackend.Savegames;

/// <param name="Version">Of the newest content that the slot has had; it never falls.</param>
/// <param name="Checksum">Of the content; without one the slot is empty.</param>
sealed record Slot(int Version = 0, string Metadata = "", DateTime LastModified = default, string? Checksum = null)
{
    [JsonIgnore]
    public bool IsEmpty => Checksum is null;

    /// <summary>This slot with what another has held until now.</summary>
    public Slot WithContentOf(Slot other, DateTime now) => other with { Version = Version + 1, LastModified = now };
}

sealed record DoneTransaction(string Id, Slot Main);

sealed class PlayerSlots
{
    public string Player { get; init; } = "";
    public Dictionary<int, Slot> Slots { get; init; } = [];
    public List<DoneTransaction> Transactions { get; init; } = [];
}

/// <summary>
/// The savegames of all players: for each a folder with a list of the slots, and the contents under their checksums. The
/// list is written last, so that a kill leaves either all of a change or nothing.
/// </summary>
sealed class SlotStore(string folder, ILogger? logger)
{
    const int RememberedTransactions = 20;

    readonly Dictionary<string, PlayerSlots> players = [];

    public Slot Find(string player, int slot) => SlotsOf(player).Slots.GetValueOrDefault(slot) ?? new();

    public byte[] Read(string player, Slot slot)
    {
        var content = File.ReadAllBytes(ContentFile(player, slot.Checksum!));
        return ChecksumOf(content) == slot.Checksum ? content : throw new InvalidDataException($"A savegame of player {player} is damaged");
    }

    public Slot Write(string player, int slot, string metadata, byte[] content, DateTime now)
    {
        var written = Store(player, Find(player, slot), metadata, content, now);
        Save(player, new() { Player = player, Slots = new(SlotsOf(player).Slots) { [slot] = written }, Transactions = SlotsOf(player).Transactions });
        return written;
    }

    /// <summary>Puts the content, if any, into the backup slot and then, if asked to, exchanges both slots. Acts once for each id.</summary>
    /// <returns>The main slot as it was afterwards.</returns>
    public Slot Transact(string player, string id, int main, int backup, bool swap, string metadata, byte[]? content, DateTime now)
    {
        if (SlotsOf(player).Transactions.Find(done => done.Id == id) is { } known) return known.Main;
        Slot mainSlot = Find(player, main), backupSlot = Find(player, backup);
        if (content is not null) backupSlot = Store(player, backupSlot, metadata, content, now);
        if (swap) (mainSlot, backupSlot) = (mainSlot.WithContentOf(backupSlot, now), backupSlot.WithContentOf(mainSlot, now));
        Save(player, new()
        {
            Player = player,
            Slots = new(SlotsOf(player).Slots) { [main] = mainSlot, [backup] = backupSlot },
            Transactions = [.. SlotsOf(player).Transactions.TakeLast(RememberedTransactions - 1), new(id, mainSlot)],
        });
        return mainSlot;
    }

    Slot Store(string player, Slot slot, string metadata, byte[] content, DateTime now)
    {
        var checksum = ChecksumOf(content);
        Directory.CreateDirectory(FolderOf(player));
        SafeFile.Write(ContentFile(player, checksum), content);
        return new(slot.Version + 1, metadata, now, checksum);
    }

    PlayerSlots SlotsOf(string player) => players.GetOrAdd(player, () => StoredJson.Read<PlayerSlots>(ListFile(player), logger) ?? new());

    void Save(string player, PlayerSlots slots)
    {
        Directory.CreateDirectory(FolderOf(player));
        StoredJson.Write(ListFile(player), slots);
        players[player] = slots;
        var used = slots.Slots.Values.Where(slot => !slot.IsEmpty).Select(slot => ContentFile(player, slot.Checksum!));
        foreach (var unused in Directory.GetFiles(FolderOf(player), "*.savegame*").Except(used)) File.Delete(unused);
    }

    // A player may be called anything, so a name is made from his id that is safe for a folder.
    string FolderOf(string player) => Path.Combine(folder, ChecksumOf(Encoding.UTF8.GetBytes(player))[..32]);
    string ListFile(string player) => Path.Combine(FolderOf(player), "slots.json");
    string ContentFile(string player, string checksum) => Path.Combine(FolderOf(player), checksum + ".savegame");

    static string ChecksumOf(byte[] content) => Convert.ToHexStringLower(SHA256.HashData(content));
}
