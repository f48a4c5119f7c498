using System.Diagnostics;
using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Desktop.Models;
using Dazidiro.Desktop.Pictures;

namespace Dazidiro.Desktop.Interface;

/// <summary>
/// The pictures that the interface shows. A new one comes a frame or two after it was first asked for; one that takes longer
/// fades in.
/// Large ones have a texture of their own, which is made when the first is wanted, so they never push icons out.
/// </summary>
sealed class PictureAtlas : IDisposable
{
    const string SmallPictures = "Small", LargePictures = "Large";
    const int Levels = 3, LargestSmall = 256;
    const int SmallSide = 2048, LargeSide = 4 * (768 + 1); // 16 MB, and 38 MB for sixteen of the largest

    const float TurnSpeed = 40; // degrees per second

    /// <summary>In how many frames one goes on with pictures that nobody has asked for yet.</summary>
    const int FramesAhead = 4;

    /// <summary>How long a frame may wait for new pictures: a quarter of what the last one took, within these limits.</summary>
    static readonly TimeSpan LeastPatience = TimeSpan.FromMilliseconds(6), MostPatience = TimeSpan.FromMilliseconds(40);

    /// <summary>The game has enough to do at first; nothing is taken ahead meanwhile.</summary>
    static readonly TimeSpan Start = TimeSpan.FromSeconds(15);

    static readonly TimeSpan FadeDuration = TimeSpan.FromSeconds(0.15), Unnoticed = TimeSpan.FromSeconds(0.1);

    readonly Dictionary<string, Entry> entries = [];
    readonly List<Order> orders = [];
    readonly HashSet<string> turning = []; // asked for in the last frame
    readonly Stack<string> expected = new(); // what was said last is nearest
    readonly long opened = Stopwatch.GetTimestamp();
    readonly PictureStudio studio;
    readonly PictureCache cache;
    readonly QuorrelSpriteAtlasManager atlases;
    Canvas? turned;
    bool fading, isAsked;
    long lastLook;
    (string Key, Task Done)? ahead;
    int frames, looks; // a look is a frame in which pictures were asked for

    public PictureAtlas(PictureStudio studio, PictureCache cache, QuorrelSpriteAtlasManager atlases)
    {
        (this.studio, this.cache, this.atlases) = (studio, cache, atlases);
        atlases.OnReleased += Forget;
    }

    /// <summary>The textures for both kinds of pictures.</summary>
    public uint Small => Sheet(SmallPictures).Texture;
    public uint Large => atlases.Find(LargePictures)?.Texture ?? Small;

    /// <summary>The next frame will show something else, though the interface asks for the same.</summary>
    public bool IsChanging { get; private set; }

    /// <summary>A picture shows another side than in the last frame.</summary>
    public bool HasTurned { get; private set; }

    /// <param name="key">Of the picture.</param>
    /// <param name="pixels">How large it will be on the window.</param>
    /// <returns>Its place in the texture (left, top, right, bottom from 0 to 1), in which one that is, and how far it has faded in.</returns>
    public (Vector4 Place, QuadKind Kind, float Alpha)? Find(string key, float pixels)
    {
        if (!entries.TryGetValue(key, out var entry)) entries[key] = entry = new(PictureCatalogue.Find(key));
        var level = 0;
        if (entry.Sitting.Turns) turning.Add(key);
        else while (level + 1 < Levels && entry.SizeAt(level + 1) >= pixels * 0.9f) level++;
        if (!entry.IsWanted[level])
        {
            entry.IsWanted[level] = true;
            orders.Add(new(key, entry, level));
        }
        if (entry.Places[level] is null) level = Array.FindIndex(entry.Places, static other => other is not null);
        if (level < 0) return null;
        (entry.Seen[level], isAsked) = (looks, true);
        var alpha = entry.CameAtOnce ? 1 : (float)Math.Min(1, Stopwatch.GetElapsedTime(entry.Since) / FadeDuration);
        fading |= alpha < 1;
        return (entry.Places[level]!.Value, AtlasOf(entry, level) == LargePictures ? QuadKind.LargePicture : QuadKind.Picture, alpha);
    }

    /// <summary>Goes on with the pictures that were missed, as far as a frame has time for it. To be called between two frames.</summary>
    public void Develop()
    {
        var start = Stopwatch.GetTimestamp();
        var patience = Stopwatch.GetElapsedTime(lastLook, start) / 4;
        patience = patience < LeastPatience ? LeastPatience : patience > MostPatience ? MostPatience : patience;
        lastLook = start;
        IsChanging = turning.Count > 0 || fading;
        fading = false;
        if (isAsked) looks++;
        isAsked = false;
        foreach (var order in orders)
        {
            // The smaller copy of a picture that is on its way is made of the kept one, once that is there.
            if (order.Picture is null && !order.Entry.Sitting.Turns && !IsTakenAhead(order.Key) && orders.Find(other => other.Key == order.Key) == order)
                order.Picture = Task.Run(() => Bring(order));
        }
        while (Stopwatch.GetElapsedTime(start) < patience && (PutNext() || orders.Count > 0 && studio.Work())) { }
        if (orders.Count == 0 && Stopwatch.GetElapsedTime(opened) > Start) WorkAhead();
        HasTurned = turning.Count > 0;
        foreach (var key in turning) Turn(entries[key]);
        turning.Clear();
    }

    /// <summary>Has a picture taken and kept in quiet moments, so that it is there as soon as somebody asks for it.</summary>
    public void Expect(string key) => expected.Push(key);

    public void Dispose()
    {
        turned?.Dispose();
        atlases.ReleaseAllAtlases();
    }

    static string AtlasOf(Entry entry, int level) => entry.SizeAt(level) > LargestSmall ? LargePictures : SmallPictures;

    static int SideOf(string atlas) => atlas == LargePictures ? LargeSide : SmallSide;

    PictureSheet Sheet(string atlas) => atlases.Request(atlas, SideOf(atlas));

    bool IsTakenAhead(string key) => ahead is var (other, done) && other == key && !done.IsCompleted;

    void WorkAhead()
    {
        if (ahead is { Done.IsCompleted: false })
        {
            if (++frames % FramesAhead == 0) studio.Work();
            return;
        }
        ahead = expected.TryPop(out var key) ? (key, Task.Run(() => Keep(key, PictureCatalogue.Find(key)))) : null;
        if (ahead is null) studio.Rest();
    }

    async Task Keep(string key, ModelPicture sitting)
    {
        if (!cache.Has(key) && await studio.Take(sitting) is { } taken) cache.Save(key, taken);
    }

    /// <summary>Beside the main thread: the kept picture or a new one, in the size that is wanted. Null if there is none.</summary>
    async Task<Bitmap?> Bring(Order order)
    {
        var sitting = order.Entry.Sitting;
        if (PictureKeys.FindFile(order.Key) is { } file) return PictureFromFile.Load(file, sitting.Size)?.Halve(order.Level);
        if (cache.Load(order.Key, sitting.Size) is { } known) return known.Halve(order.Level);
        var taken = await studio.Take(sitting);
        if (taken is not null) cache.Save(order.Key, taken);
        return taken?.Halve(order.Level);
    }

    /// <summary>Puts a picture that has come into its texture. False if none has.</summary>
    bool PutNext()
    {
        var index = orders.FindIndex(static order => order.Entry.Sitting.Turns || order.Picture is { IsCompleted: true });
        if (index < 0) return false;
        var (order, entry) = (orders[index], orders[index].Entry);
        orders.RemoveAt(index);
        IsChanging = true;

        var atlas = AtlasOf(entry, order.Level);
        var bitmap = entry.Sitting.Turns ? null : order.Picture!.Result;
        if (bitmap is null && !entry.Sitting.Turns) return true;
        Vector4? Add(PictureSheet sheet) => bitmap is null ? sheet.Reserve(entry.Sitting.Size) : sheet.Add(bitmap);
        if ((Add(Sheet(atlas)) ?? Add(TidyUp(atlas))) is { } place) entry.Put(order.Level, place);
        else atlases.ReleaseAtlas(atlas); // more is shown than there is room for
        return true;
    }

    /// <summary>All that was in it comes anew when it is shown.</summary>
    void Forget(string atlas)
    {
        orders.RemoveAll(order => AtlasOf(order.Entry, order.Level) == atlas);
        foreach (var entry in entries.Values)
            for (var i = 0; i < Levels; i++)
                if (AtlasOf(entry, i) == atlas) (entry.Places[i], entry.IsWanted[i]) = (null, false);
    }

    /// <summary>A full texture gives way to one that holds only what is shown; nobody sees it happen.</summary>
    PictureSheet TidyUp(string atlas)
    {
        var (full, tidy) = (Sheet(atlas), new PictureSheet(SideOf(atlas)));
        foreach (var entry in entries.Values)
            for (var i = 0; i < Levels; i++)
            {
                if (AtlasOf(entry, i) != atlas || entry.Places[i] is not { } old) continue;
                entry.Places[i] = entry.Seen[i] >= looks - 1 ? tidy.Reserve(entry.SizeAt(i)) : null;
                if (entry.Places[i] is { } place) tidy.Copy(full, old, place);
                else entry.IsWanted[i] = false;
            }
        atlases.Replace(atlas, tidy);
        return tidy;
    }

    void Turn(Entry entry)
    {
        if (entry.Places[0] is not { } place) return;
        turned ??= new(entry.Sitting.Size, entry.Sitting.Size, colours: 1);
        studio.TakeTurned(entry.Sitting, (float)(Stopwatch.GetElapsedTime(entry.Since).TotalSeconds * TurnSpeed % 360), turned);
        Sheet(AtlasOf(entry, 0)).Draw(turned, place);
    }

    /// <summary>A picture that is on its way.</summary>
    sealed class Order(string key, Entry entry, int level)
    {
        public string Key => key;
        public Entry Entry => entry;
        public int Level => level;

        /// <summary>Null until somebody goes for it.</summary>
        public Task<Bitmap?>? Picture { get; set; }
    }

    /// <summary>A picture and its smaller copies, without which small icons would flicker. Each is there when it was needed.</summary>
    sealed class Entry(ModelPicture sitting)
    {
        readonly long asked = Stopwatch.GetTimestamp();

        public ModelPicture Sitting => sitting;
        public Vector4?[] Places { get; } = new Vector4?[Levels];
        public bool[] IsWanted { get; } = new bool[Levels];

        /// <summary>In which look each was last shown.</summary>
        public int[] Seen { get; } = new int[Levels];

        /// <summary>When it was first seen.</summary>
        public long Since { get; private set; }
        public bool CameAtOnce { get; private set; }

        public int SizeAt(int level) => sitting.Size >> level;

        public void Put(int level, Vector4 place)
        {
            Places[level] = place;
            if (Since != 0) return;
            Since = Stopwatch.GetTimestamp();
            CameAtOnce = Stopwatch.GetElapsedTime(asked, Since) < Unnoticed;
        }
    }
}
