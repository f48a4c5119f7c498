using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Systems;
using Dazidiro.Frame;

namespace Dazidiro.Ads;

/// <summary>Every film, and the questions before the first game.</summary>
sealed class CommercialsGallery(IAddressOpener addresses) : IGallery
{
    static readonly Dictionary<string, bool> Kinds = new()
    {
        ["Ads"] = false, ["Analytics"] = false, ["Crashes"] = false, ["Marketing"] = false, ["Offers"] = false,
    };

    public IEnumerable<GalleryEntry> Entries =>
    [
        .. Commercial.ReadAll().Select((film, i) =>
        new GalleryEntry($"Commercial.{i + 1}", () => new CommercialView(film) { SecondsLeft = film.Seconds * 0.7 })),
        new("Consent", () => OnTheRoad(new ConsentView(Kinds, service: ""))),
        new("Age", () => OnTheRoad(new DataPrivacyAgeGatePromptView(AgeGateForm.Slider, new DataPrivacyAgeGateLocalization(), addresses))),
        new("Age.Toggles", () => OnTheRoad(new DataPrivacyAgeGatePromptView(AgeGateForm.Toggles, new DataPrivacyAgeGateLocalization(), addresses))),
    ];

    static UiNode OnTheRoad(UiNode question)
    {
        var truck = LoadingPoster.Truck();
        (truck.Anchor, truck.Position) = (Anchor.Bottom, new(-180, -270));
        return new UiNode { Anchor = Anchor.Fill, Children = { new Box(LoadingPoster.Sky) { Anchor = Anchor.Fill }, LoadingPoster.Valley(), truck, question } };
    }
}
