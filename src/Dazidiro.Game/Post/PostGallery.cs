using Dazidiro.Engine.Interface;

namespace Dazidiro.Post;

sealed class PostGallery : IGallery
{
    static readonly Letter[] Letters =
    [
        new("The cheese rolled away", "Seen near the bridge", "It was found in a bush. The bush is well. Mr Gloss has bought a rope.", "Scene.Post.0",
            new(PictureKeys.Currency(CurrencyType.Premium), "10", Rarity.Rare)),
        new("Forty left gloves", "Found in one pile", "Desta hung them on the fence. Take yours. Take two.", "Scene.Post.1"),
        new("Tip from the crane", "By Tove", "Hold the upgrade button. It keeps going, and so do we.", "Scene.Post.2", IsRead: true),
        new("Ten Corners says thanks", "In song", "Please open a window on Sunday. Or close it.", "Scene.Post.3", IsRead: true),
        new("Wanted: one tuba player", "The Brass Band is growing", "No experience needed. Neighbours must agree.", "Scene.Post.4",
            new(PictureKeys.Currency(CurrencyType.Premium), "15", Rarity.Rare)),
    ];

    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Post.Gift", () => new LetterView(Letters, 0)),
        new("Post.Gloves", () => new LetterView(Letters, 1)),
        new("Post.Tuba", () => new LetterView(Letters, 4)),
    ];
}
