/*
 * Checks how the backend stores savegames: version numbers, conflicts, the exchange of main and
 * backup slot, file names and the size limit. Uploads go through service.Upload, whose path
 * argument carries the slot and, if given, the version the upload builds on. Slot 0 is the main
 * one and slot 1 the backup.
 */
using System.Net;

namespace Dazidiro.LocalBackend.Tests;

public sealed class SavegameTests : IDisposable
{
    /// <summary>
    /// Moves the main game to the backup slot and makes the upload the new main one. The
    /// transaction id is the same at each use, which marks a repetition.
    /// </summary>
    const string KeepLocal = "/transaction?shouldSwapMainWithBackup=true&shouldDownloadMain=false&mainSaveGameKey=0&backupSaveGameKey=1&shouldUploadBackup=true&transactionId=t1";

    readonly Service service = new();

    public void Dispose() => service.Dispose();

    [Fact]
    public async Task Each_upload_gets_the_next_version_and_only_the_newest_can_be_followed()
    {
        var player = await service.NewPlayer();
        var slot = $"{Service.Games}/players/{player}/savegame?saveGameKey=0";
        var empty = await service.Send(HttpMethod.Head, slot);
        // An empty slot answers HEAD with OK and no version, but GET with NotFound.
        Assert.Equal((HttpStatusCode.OK, null), (empty.StatusCode, Service.Version(empty)));
        Assert.Equal(HttpStatusCode.NotFound, (await service.Send(HttpMethod.Get, slot)).StatusCode);

        // The number in the path is the version the upload follows, 0 for an empty slot. "late"
        // also follows 0, but by then the slot is at 1.
        Assert.Equal("1", Service.Version(await service.Upload(player, "one", "/0?saveGameKey=0")));
        Assert.Equal(HttpStatusCode.Conflict, (await service.Upload(player, "late", "/0?saveGameKey=0")).StatusCode);
        service.Restart();
        var second = await service.Upload(player, "two", "/1?saveGameKey=0", metadata: """{"Name":"B\u00e4rbel, 3"}""");
        Assert.Equal(("2", "two"), (Service.Version(second), await service.Download(player)));
        Assert.Equal("""{"Name":"B\u00e4rbel, 3"}""", (await service.Send(HttpMethod.Head, slot)).Headers.GetValues("X-Savegame-Metadata").Single());
        // Without a version in the path nothing is compared, and the upload takes the next number.
        Assert.Equal("3", Service.Version(await service.Upload(player, "forced")));
    }

    [Fact]
    public async Task Keeping_the_local_game_leaves_the_clouds_in_the_backup_slot_however_often_it_is_sent()
    {
        var player = await service.NewPlayer();
        await service.Upload(player, "cloud");
        // The repetition must answer version 2 again without a second exchange, which would put
        // "local" into the backup slot and lose "cloud".
        foreach (var _ in new[] { 1, 2 }) Assert.Equal("2", Service.Version(await service.Upload(player, "local", KeepLocal)));
        service.Restart();
        // The finished transaction must be remembered on disk too, since a client may repeat it
        // after a restart.
        Assert.Equal("2", Service.Version(await service.Upload(player, "local", KeepLocal)));
        Assert.Equal(("local", "cloud"), (await service.Download(player, 0), await service.Download(player, 1)));
    }

    [Fact]
    public async Task Taking_the_clouds_game_puts_the_local_one_into_the_backup_slot()
    {
        var player = await service.NewPlayer();
        await service.Upload(player, "cloud");
        // Only shouldSwapMainWithBackup turns false, as shouldUploadBackup is not followed by
        // &shouldDownload. The main game stays as it was, hence version 1.
        Assert.Equal("1", Service.Version(await service.Upload(player, "local",
            KeepLocal.Replace("Backup=true&shouldDownload", "Backup=false&shouldDownload"))));
        Assert.Equal(("cloud", "local"), (await service.Download(player, 0), await service.Download(player, 1)));
    }

    [Fact]
    public async Task Names_from_outside_never_lead_out_of_the_folder()
    {
        var before = Directory.GetFileSystemEntries(service.Folder, "*", SearchOption.AllDirectories).Length;
        // A player's name with slashes is accepted but must become a single folder name, whereas a
        // slot that is not a number is refused.
        Assert.Equal(HttpStatusCode.OK, (await service.Upload("..%2F..%2Fevil", "game")).StatusCode);
        Assert.Equal(HttpStatusCode.BadRequest, (await service.Upload("..%2F..%2Fevil", "game", "?saveGameKey=../1")).StatusCode);
        Assert.Equal(before + 5,
            Directory.GetFileSystemEntries(service.Folder, "*", SearchOption.AllDirectories).Length); // players, savegames, his folder, two files
        // A real file lies where the address would lead, so NotFound shows that the way is barred
        // and not merely that nothing is there.
        File.WriteAllText(Path.Combine(service.Folder, "secret.png"), "secret");
        Assert.Equal(HttpStatusCode.NotFound, (await service.Send(HttpMethod.Get, "/files/..%2F..%2Fsecret.png")).StatusCode);
    }

    /// <summary>
    /// The limit itself is still allowed. Each x is one byte in UTF-8, so length is also the number
    /// of bytes.
    /// </summary>
    [Theory]
    [InlineData(2_000_000, HttpStatusCode.OK)]
    [InlineData(2_000_001, HttpStatusCode.RequestEntityTooLarge)]
    public async Task A_savegame_has_at_most_two_million_bytes(int length, HttpStatusCode answer) =>
        Assert.Equal(answer, (await service.Upload(await service.NewPlayer(), new string('x', length))).StatusCode);
}
