/*
 * Packs small tar.gz archives in memory and feeds them to a BundleStore over a temporary profile
 * folder, to check what stays on disk after bad, cut or repeated packs. Pack returns a location
 * record together with the bytes it describes, and the tests hand both to Unpack. xUnit makes a
 * new instance for each test case, so the cases share no folder.
 */
using System.Formats.Tar;
using System.IO.Compression;
using System.Security.Cryptography;
using Dazidiro.Engine.Storage;
using Dazidiro.Testing;
using Dazidiro.Tests;

namespace Dazidiro.Remote.Tests;

public sealed class BundleStoreTests : IDisposable
{
    readonly TemporaryProfile profile = new();
    readonly BundleStore store;

    public BundleStoreTests() => store = new(new ProfileFolder(profile.Path), new TestLogger());

    public void Dispose() => profile.Dispose();

    [Theory]
    [InlineData("../../evil.txt", TarEntryType.RegularFile)]
    [InlineData("/tmp/evil.txt", TarEntryType.RegularFile)]
    [InlineData("link", TarEntryType.SymbolicLink)]
    public void A_pack_that_would_reach_out_of_its_folder_leaves_nothing(string entry, TarEntryType type)
    {
        // The good file comes first in the archive, so a store that writes entries as it reads
        // them has put good.txt down before it meets the bad one; the last assertion wants that
        // file gone too.
        var (pack, file) = Pack("good.txt", entry, type);
        Assert.Throws<InvalidDataException>(() => store.Unpack(pack, file));
        Assert.False(store.IsQuorrelCached(pack));
        Assert.Empty(Directory.GetFiles(profile.Path, "*.txt", SearchOption.AllDirectories));
    }

    [Fact]
    public void An_older_version_serves_until_the_new_one_is_whole()
    {
        var (old, oldFile) = Pack("old.txt");
        var (pack, file) = Pack("new.txt");
        store.Unpack(old, oldFile);
        // Without its last byte the file fits neither the length nor the hash in its location.
        Assert.Throws<InvalidDataException>(() => store.Unpack(pack, file[..^1]));
        store.Clean(new([pack]));
        Assert.True(File.Exists(Path.Combine(store.FindFolder("Yard", pack)!, "old.txt")));
        store.Unpack(pack, file);
        store.Clean(new([pack]));
        Assert.Equal((true, false), (File.Exists(Path.Combine(store.FindFolder("Yard", pack)!, "new.txt")), store.IsQuorrelCached(old)));
    }

    [Fact]
    public void A_list_that_names_a_pack_twice_stops_no_start()
    {
        var (first, file) = Pack("first.txt");
        var (second, _) = Pack("second.txt");
        store.Unpack(first, file);
        store.Write(new([first, second]));
        var catalogue = store.ReadCatalogue()!;
        Assert.Equal([first], catalogue.Packs);
        store.Clean(catalogue);
        Assert.True(store.IsQuorrelCached(first));
    }

    static (BundleLocation Pack, byte[] File) Pack(string name, string? other = null, TarEntryType type = TarEntryType.RegularFile)
    {
        var file = new MemoryStream();
        // The tar writer is disposed before the zip stream, which flushes both; leaveOpen keeps
        // the memory stream usable, as its Length is read afterwards.
        using (var zip = new GZipStream(file, CompressionMode.Compress, leaveOpen: true))
        using (var tar = new TarWriter(zip))
        {
            tar.WriteEntry(new PaxTarEntry(TarEntryType.RegularFile, name) { DataStream = new MemoryStream([1]) });
            if (other is not null)
                tar.WriteEntry(type == TarEntryType.SymbolicLink ? new PaxTarEntry(type, other) { LinkName = "/etc" } : new PaxTarEntry(type, other));
        }
        return (new("Yard", "http/Yard.tar.gz", file.Length, Convert.ToHexStringLower(SHA256.HashData(file.ToArray()))), file.ToArray());
    }
}
