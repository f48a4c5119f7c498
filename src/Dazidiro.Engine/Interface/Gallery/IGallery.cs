namespace Dazidiro.Engine.Interface;

/// <summary>The entries of one feature. What its widgets need comes by constructor.</summary>
public interface IGallery
{
    IEnumerable<GalleryEntry> Entries { get; }
}
