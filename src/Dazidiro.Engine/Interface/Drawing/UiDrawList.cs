using System.Numerics;
using System.Runtime.InteropServices;

namespace Dazidiro.Engine.Interface.Drawing;

/// <summary>Everything the interface shows in one frame. Reused from frame to frame, so a steady frame allocates nothing.</summary>
public sealed class UiDrawList
{
    readonly List<UiQuad> quads = [];
    readonly List<Vector4> clips = [];
    readonly List<float> clipRadii = [];
    readonly List<string> pictures = [];
    readonly Dictionary<string, int> pictureNumbers = [];

    public ReadOnlySpan<UiQuad> Quads => CollectionsMarshal.AsSpan(quads);

    /// <summary>Left, top, right, bottom in window pixels.</summary>
    public IReadOnlyList<Vector4> Clips => clips;

    /// <summary>Corner radius of each of <see cref="Clips"/>, in window pixels.</summary>
    public IReadOnlyList<float> ClipRadii => clipRadii;

    /// <summary>Keys of the pictures used so far; a number stays the same for the life of the list.</summary>
    public IReadOnlyList<string> Pictures => pictures;

    /// <summary>Of everything but the pictures' looks: equal for two frames that show the same.</summary>
    public int Fingerprint()
    {
        var all = new HashCode();
        all.AddBytes(MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(quads)));
        all.AddBytes(MemoryMarshal.AsBytes(CollectionsMarshal.AsSpan(clips)));
        return all.ToHashCode();
    }

    public void Begin(Vector2 window)
    {
        quads.Clear();
        clips.Clear();
        clipRadii.Clear();
        Clip(new(0, 0, window.X, window.Y));
    }

    public void Add(in UiQuad quad) => quads.Add(quad);

    public int Clip(Vector4 rectangle, float radius = 0)
    {
        clips.Add(rectangle);
        clipRadii.Add(radius);
        return clips.Count - 1;
    }

    public int Picture(string key)
    {
        if (pictureNumbers.TryGetValue(key, out var number)) return number;
        pictures.Add(key);
        return pictureNumbers[key] = pictures.Count - 1;
    }
}
