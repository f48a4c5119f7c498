using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Objects;

namespace Dazidiro.Tutorial;

/// <summary>The comic as it plays, and each of its pictures as it stands at its end.</summary>
sealed class ComicGallery(Scene scene, WorldCamera camera) : IGallery
{
    public IEnumerable<GalleryEntry> Entries =>
    [
        .. ComicPictures.All.Select((picture, i) => new GalleryEntry($"Comic.{i + 1}", () => new AnimatedComic(scene, camera, [picture]) { IsStill = true })),
        new("Comic", () => new AnimatedComic(scene, camera, ComicPictures.All)),
    ];
}
