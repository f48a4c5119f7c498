/*
 * Checks how remote pictures are fetched over HTTP, kept in a profile folder and handed out as
 * assets. Start builds a fresh cache over a given TemporaryProfile, so two calls with one profile
 * act like two runs of the game on one disk. Web answers requests from fixed bytes and notes each
 * URL in Asked, and the tests judge caching by comparing that list. Archive and Blocks supply the
 * packed textures, whose size and bytes must stay the same from run to run.
 */
using System.Formats.Tar;
using System.IO.Compression;
using System.Net;
using System.Security.Cryptography;
using Dazidiro.Backend;
using Dazidiro.Engine.Storage;
using Dazidiro.Testing;
using Dazidiro.Tests;

namespace Dazidiro.Shop.Tests;

public sealed class PicturesFromAfarTests
{
    /// <summary>
    /// Web.SendAsync picks its answer by these addresses. NoPicture has no case there, so it gets
    /// the fallback, an HTML snippet with status 200.
    /// </summary>
    const string Sound = "http://pictures/crate.png", Huge = "https://pictures/huge.png", NoPicture = "http://pictures/page.jpg",
        Missing = "http://pictures/gone.png", Packed = "http://pictures/crate.gz", PackedForOthers = "http://pictures/crate2.gz",
        Swollen = "http://pictures/crate3.gz", OfService = "http://service/files/crate.png";

    /// <summary>
    /// Keep these in step with the numbers written out in the size.json of Archive. Neither is a
    /// multiple of four, the edge of an ETC2 block: 62 = 15 * 4 + 2 and 45 = 11 * 4 + 1, so the
    /// last column and row of blocks are cut.
    /// </summary>
    const int PackedWidth = 62, PackedHeight = 45;

    [Fact]
    public async Task A_picture_is_fetched_once_and_for_good()
    {
        using var profile = new TemporaryProfile();
        var web = new Web();
        var cache = Start(profile, web);
        // Both requests begin before either is awaited, so the single entry in Asked below shows
        // that they share one download.
        var both = await Task.WhenAll(cache.Get(Sound), cache.Get(Sound));
        Assert.Equal(both[0], both[1]);
        Assert.Equal(Web.Png(1024, 512), await File.ReadAllBytesAsync(both[0], TestContext.Current.CancellationToken));
        Assert.Equal(both[0], await Start(profile, web).Get(Sound));
        Assert.Equal([Sound], web.Asked);

        // Half a JSON object makes the note beside the picture unreadable. The next cache must
        // then fetch the picture under another file name and clear away the old file.
        await File.WriteAllTextAsync(Path.ChangeExtension(both[0], ".meta"), "{ \"SourceUrl\"", TestContext.Current.CancellationToken);
        Assert.NotEqual(both[0], await Start(profile, web).Get(Sound));
        Assert.False(File.Exists(both[0])); // nobody would find it any more
    }

    [Fact]
    public async Task What_is_no_picture_harms_nobody_and_is_never_fetched_again()
    {
        using var profile = new TemporaryProfile();
        var web = new Web();
        foreach (var url in new[] { Huge, NoPicture, Swollen })
        {
            await Assert.ThrowsAsync<InvalidDataException>(() => Start(profile, web).Get(url));
            // This is a second cache over the same profile. It fails alike without asking the web
            // again, so the refusal itself must have been kept on disk.
            await Assert.ThrowsAsync<InvalidDataException>(() => Start(profile, web).Get(url));
        }
        Assert.Equal([Huge, NoPicture, Swollen], web.Asked);

        var cache = Start(profile, web);
        // Here one cache is asked twice: the 404 fails both calls but costs one request.
        for (var i = 0; i < 2; i++) await Assert.ThrowsAsync<HttpRequestException>(() => cache.Get(Missing));
        // The extension alone rules this one out, as Asked does not grow.
        await Assert.ThrowsAsync<InvalidDataException>(() => cache.Get("http://pictures/crate.gif"));
        Assert.Equal([Huge, NoPicture, Swollen, Missing], web.Asked);
    }

    [Fact]
    public async Task What_is_packed_for_phones_is_a_picture_too()
    {
        using var profile = new TemporaryProfile();
        var web = new Web();
        var picture = await Start(profile, web).Get(Packed);
        Assert.Equal((PackedWidth, PackedHeight), PictureFile.FindSize(await File.ReadAllBytesAsync(picture, TestContext.Current.CancellationToken)));
        Assert.Equal(picture, await Start(profile, web).Get(Packed));

        // This archive differs from Packed in the name of its texture, crate.astc instead of
        // crate.pkm.
        var fault = await Assert.ThrowsAsync<InvalidDataException>(() => Start(profile, web).Get(PackedForOthers));
        Assert.Equal("Incorrect compressed texture package format, only .pkm is supported for the current platform", fault.Message);
        Assert.Equal([Packed, PackedForOthers], web.Asked);
    }

    /// <summary>
    /// The hash covers the decoded bytes of the seeded Blocks, so a change to the seed, the size or
    /// the decoder changes it.
    /// </summary>
    [Fact]
    public void A_texture_has_the_colours_that_a_graphics_card_gives_it() =>
        Assert.Equal(
            "0D2A2AAE48BE8B042522BF50574F47515686CF7D90F42264941C4702BADD31B5",
            Convert.ToHexString(SHA256.HashData(Etc2Texture.Decode(Web.Blocks, PackedWidth, PackedHeight))));

    [Fact]
    public async Task Own_pictures_need_no_web_and_other_places_are_out_of_bounds()
    {
        using var profile = new TemporaryProfile();
        var logger = new RemoteShopLogger(new TestLogger());
        var pictures = new RemoteTextureAssetsProvider(Start(profile, new()), Service(new()), logger);
        var freed = false;
        // The callback is tied to the scope, so it runs when the block ends and not when the
        // picture is loaded.
        using (var scope = new DisposalScope())
        {
            var picture = await pictures.GetRemoteAsset("Stall.Starter").Get().ToTask(TestContext.Current.CancellationToken);
            Assert.Equal("Stall.Starter", picture.Object);
            picture.AddTo(scope, () => freed = true);
        }
        Assert.True(freed);
        await Assert.ThrowsAsync<InvalidDataException>(() =>
            pictures.GetRemoteAsset("file:///etc/passwd.png").Get().ToTask(TestContext.Current.CancellationToken));
    }

    [Theory]
    [InlineData(ProviderType.Embedded, "crate.png", OfService)]
    [InlineData(ProviderType.Custom, Sound, Sound)]
    public async Task A_picture_comes_from_where_the_maker_says(ProviderType place, string name, string asked)
    {
        using var profile = new TemporaryProfile();
        // Two separate handlers show which side was asked, and that the other was left alone.
        var (web, service) = (new Web(), new Web());
        var pictures = new RemoteTextureAssetsProvider(Start(profile, web, service), Service(service), new RemoteShopLogger(new TestLogger()));
        await pictures.GetRemoteAsset(new AssetSetDto(place, name)).Get().ToTask(TestContext.Current.CancellationToken);
        Assert.Equal([asked], (place == ProviderType.Embedded ? service : web).Asked);
        Assert.Empty((place == ProviderType.Embedded ? web : service).Asked);
    }

    static BackendConnection Service(Web service) => new() { Address = new("http://service/"), ApiKey = "", Handler = service };

    /// <summary>
    /// Without a service of its own a test gets a new Web whose list it cannot see, so pass one in
    /// where requests to the service matter.
    /// </summary>
    static CacheLayer Start(TemporaryProfile profile, Web web, Web? service = null)
    {
        var folder = new ProfileFolder(profile.Path);
        return new(
            new RemoteLayer(Service(service ?? new()), new DisposalScope(), web), new DefaultAssetCachePathProvider(folder), folder, new Clock(),
            new RemoteShopLogger(new TestLogger()));
    }

    sealed class Clock : IShopTimeService
    {
        /// <summary>
        /// Time stands still here, so nothing grows older between two caches of one test.
        /// </summary>
        public DateTime Now => UtcNow;
        public DateTime UtcNow => new(2030, 5, 1);
    }

    sealed class Web : HttpMessageHandler
    {
        public List<string> Asked { get; } = [];

        /// <summary>As much of one as says its size.</summary>
        public static byte[] Png(int width, int height) =>
            [0x89, (byte)'P', (byte)'N', (byte)'G', 13, 10, 26, 10, 0, 0, 0, 13, .. "IHDR"u8, .. Big(width), .. Big(height), 8, 6, 0, 0, 0];

        /// <summary>Of every kind that there is.</summary>
        public static byte[] Blocks
        {
            get
            {
                var blocks = new byte[Etc2Texture.LengthOf(PackedWidth, PackedHeight)];
                // The fixed seed gives the same bytes at each call, which the expected hash relies
                // on.
                new Random(5).NextBytes(blocks);
                return blocks;
            }
        }

        /// <summary>
        /// The remark pads a header of both entries with spaces. They pack down to very little, so
        /// with 35,000,000 of them a small download unpacks to about 70 MB.
        /// </summary>
        static byte[] Archive(string extension, int remark = 0)
        {
            using var file = new MemoryStream();
            // The tar is closed before the gzip stream and both before ToArray, or the end of the
            // archive would be missing. ToArray still works on the closed MemoryStream.
            using (var zip = new GZipStream(file, CompressionLevel.Fastest))
            using (var tar = new TarWriter(zip))
                foreach (var (name, content) in new[] { ("crate" + extension, Blocks), ("size.json", [.. "{\"Width\": 62, \"Height\": 45}"u8]) })
                    tar.WriteEntry(new PaxTarEntry(TarEntryType.RegularFile, name, [new("comment", new(' ', remark))])
                        { DataStream = new MemoryStream(content) });
            return file.ToArray();
        }

        /// <summary>
        /// PNG stores numbers with the highest byte first: 1024 becomes 0, 0, 4, 0.
        /// </summary>
        static byte[] Big(int number) => [(byte)(number >> 24), (byte)(number >> 16), (byte)(number >> 8), (byte)number];

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken)
        {
            var url = request.RequestUri!.ToString();
            // Noted before the answer is chosen, so failed requests count too.
            Asked.Add(url);
            return Task.FromResult(new HttpResponseMessage(url == Missing ? HttpStatusCode.NotFound : HttpStatusCode.OK)
            {
                Content = new ByteArrayContent(url switch
                {
                    Sound or OfService => Png(1024, 512), Huge => Png(20_000, 20_000), Packed => Archive(".pkm"), PackedForOthers => Archive(".astc"),
                    Swollen => Archive(".pkm", remark: 35_000_000), _ => [.. "<html>"u8],
                }),
            });
        }
    }
}
