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
    const int Side = 2048;

    /// <summary>How long a frame may wait for new pictures.</summary>
    static readonly TimeSpan Patience = TimeSpan.FromMilliseconds(8);

    static readonly TimeSpan FadeDuration = TimeSpan.FromSeconds(0.3);

    readonly PictureStudio studio;
    readonly PictureCache cache;
    readonly Dictionary<string, Entry?> entries = [];
    readonly List<string> wanted = [];
    readonly HashSet<string> seen = [];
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
        if (!entries.TryGetValue(key, out var entry))
        {
            entries[key] = null;
            wanted.Add(key);
        }
        if (entry is null) return null;
        var level = 0;
        while (level + 1 < entry.Places.Length && entry.Size >> level + 1 >= pixels * 0.9f) level++;
        return (entry.Places[level], (float)Math.Min(1, Stopwatch.GetElapsedTime(entry.Since) / FadeDuration));
    }

    /// <summary>Takes or loads the pictures that were missed, as many as a frame has time for. To be called outside drawing.</summary>
    public void Develop()
    {
        var start = Stopwatch.GetTimestamp();
        while (wanted.Count > 0 && Stopwatch.GetElapsedTime(start) < Patience)
        {
            var key = wanted[0];
            wanted.RemoveAt(0);
            var sitting = PictureCatalogue.Find(key);
            var picture = cache.Load(key, sitting.Size);
            if (picture is null)
            {
                if (studio.Take(sitting) is not { } taken) continue;
                cache.Save(key, picture = taken);
            }
            if (Store(picture) is { } entry) entries[key] = seen.Add(key) ? entry with { Since = Stopwatch.GetTimestamp() } : entry;
            else
            {
                // Full: only what is still shown comes back.
                shelves.Clear();
                entries.Clear();
                wanted.Clear();
            }
        }
    }

    public void Dispose() => Rlgl.UnloadTexture(Texture);

    /// <summary>The picture and its smaller copies, so that small icons don't flicker.</summary>
    Entry? Store(Bitmap picture)
    {
        const int levels = 3;
        var places = new Vector4[levels];
        var full = picture.Size;
        for (var level = 0; level < levels; level++)
        {
            if (shelves.Place(picture.Size + 1, picture.Size + 1) is not var (x, y)) return null;
            fixed (byte* pixels = picture.Pixels) Rlgl.UpdateTexture(Texture, x, y, picture.Size, picture.Size, PixelFormat.UncompressedR8G8B8A8, pixels);
            places[level] = new Vector4(x, y, x + picture.Size, y + picture.Size) / Side;
            picture = picture.Halve();
        }
        return new(places, full);
    }

    /// <param name="Places">Of the picture and its smaller copies.</param>
    /// <param name="Size">Pixels of the largest.</param>
    /// <param name="Since">When it began to fade in, if it is new.</param>
    sealed record Entry(Vector4[] Places, int Size, long Since = 0);
}
