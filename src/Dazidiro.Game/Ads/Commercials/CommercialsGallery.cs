using Dazidiro.Engine.Interface;
using Dazidiro.Frame;

namespace Dazidiro.Ads;

/// <summary>Films, and the question before the first game.</summary>
sealed class CommercialsGallery : IGallery
{
    static readonly FourCornerColor Rain = FourCornerColor.Of(0xA9DDF7, 0x5FA6E0), Wool = FourCornerColor.Of(0xF9D8A0, 0xEE9A5A),
        Herbs = FourCornerColor.Of(0xC8EFC0, 0x6DBE8A);

    public IEnumerable<GalleryEntry> Entries =>
    [
        new("Commercial.1", () => new CommercialView("Commercial.Umbrella", "Umbrellas, slightly rained on.", Rain, "4 s", 0.8f)),
        new("Commercial.2", () => new CommercialView("Commercial.Sock", "Left Sock Exchange.\nBring one, take one.", Wool, "3 s", 0.6f)),
        new("Commercial.3", () => new CommercialView("Commercial.Soup", "Soup of the day.\nWhich day? Ask.", Herbs, "2 s", 0.4f)),
        new("Consent", Consent),
    ];

    static UiNode Consent()
    {
        var truck = LoadingPoster.Truck();
        (truck.Anchor, truck.Position) = (Anchor.Bottom, new(-180, -270));
        return new UiNode { Anchor = Anchor.Fill, Children = { new Box(LoadingPoster.Sky) { Anchor = Anchor.Fill }, LoadingPoster.Valley(), truck,
            new ConsentView() } };
    }
}
