using System.Diagnostics;
using System.Numerics;
using Dazidiro.Desktop.Graphics;
using Dazidiro.Desktop.Models;
using Dazidiro.Desktop.Pictures;
using Raylib_cs;

namespace Dazidiro.Desktop.Interface;

/// <summary>The pictures that the interface shows, in one texture. A new one comes a frame or two after it was first asked for, and fades in.</summary>
sealed unsafe class PictureAtlas : IDisposable
{
    const int Side = 2048, Levels = 3;

    /// <summary>How long a frame may wait for new pictures.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromMilliseconds(8);

    static readonly TimeSpan FadeDuration = TimeSpan.FromSeconds(0.3);

    readonly PictureStudio studio;
    readonly PictureCache cache;
    readonly Dictionary<string, Entry> entries = [];
    readonly List<(string Key, int Level)> wanted = [];
    readonly Shelves shelves = new(Side, Side);

    public PictureAtlas(PictureStudio studio, PictureCache cache)
    {
        this.studio = studio;
        this.cache = cache;
        Texture = Rlgl.LoadTexture(null, Side, Side, PixelFormat.UncompressedR8G8B8A8, 1);
        Rlgl.TextureParameters(Texture, 0x2801, 0x2601);
        Rlgl.TextureParameters(Texture, 0x2800, 0x2601);
    }

    public uint Texture { get; }

    /// <param name="key">Of the picture.</param>
    /// <param name="pixels">How large it will be on the window.</param>
    /// <returns>Its place in the texture (left, top, right, bottom from 0 to 1), and how far it has faded in.</returns>
    public (Vector4 Place, float Alpha)? Find(string key, float pixels)
    {
        if (!entries.TryGetValue(key, out var entry)) entries[key] = entry = new(PictureCatalogue.Find(key).Size);
        var level = 0;
        while (level + 1 < Levels && entry.Size >> level + 1 >= pixels * 0.9f) level++;
        if (!entry.IsWanted[level])
        {
            entry.IsWanted[level] = true;
            wanted.Add((key, level));
        }
        var place = entry.Places[level] ?? Array.Find(entry.Places, static other => other is not null);
        return place is null ? null : (place.Value, (float)Math.Min(1, Stopwatch.GetElapsedTime(entry.Since) / FadeDuration));
    }

    /// <summary>Takes or loads the pictures that were missed, as many as a frame has time for. To be called outside drawing.</summary>
    public void Develop()
    {
        var start = Stopwatch.GetTimestamp();
        while (wanted.Count > 0 && Stopwatch.GetElapsedTime(start) < Patience)
        {
            var (key, level) = wanted[0];
            wanted.RemoveAt(0);
            var sitting = PictureCatalogue.Find(key);
            var picture = cache.Load(key, sitting.Size);
            if (picture is null)
            {
                if (studio.Take(sitting) is not { } taken) continue;
                cache.Save(key, picture = taken);
            }
            for (var i = 0; i < level; i++) picture = picture.Halve();
            if (Store(picture) is { } place) entries[key].Put(level, place);
            else
            {
                // Full: only what is still shown comes back.
                shelves.Clear();
                wanted.Clear();
                foreach (var entry in entries.Values) entry.Clear();
            }
        }
    }

    public void Dispose() => Rlgl.UnloadTexture(Texture);

    Vector4? Store(Bitmap picture)
    {
        if (shelves.Place(picture.Size + 1, picture.Size + 1) is not var (x, y)) return null;
        fixed (byte* pixels = picture.Pixels) Rlgl.UpdateTexture(Texture, x, y, picture.Size, picture.Size, PixelFormat.UncompressedR8G8B8A8, pixels);
        return new Vector4(x, y, x + picture.Size, y + picture.Size) / Side;
    }

    /// <summary>A picture and its smaller copies, without which small icons would flicker. Each is there when it was needed.</summary>
    sealed class Entry(int size)
    {
        public int Size => size;
        public Vector4?[] Places { get; } = new Vector4?[Levels];
        public bool[] IsWanted { get; } = new bool[Levels];

        /// <summary>When it was first seen.</summary>
        public long Since { get; private set; }

        public void Put(int level, Vector4 place)
        {
            Places[level] = place;
            if (Since == 0) Since = Stopwatch.GetTimestamp();
        }

        public void Clear()
        {
            Array.Clear(Places);
            Array.Clear(IsWanted);
        }
    }
}
