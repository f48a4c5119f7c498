/*
 * Lists views with fixed contents, so that each can be looked at without playing up to it. An
 * entry holds a name and a function, and the view is built only when that function is called.
 */
using Dazidiro.Engine.Interface;
using Dazidiro.Engine.Systems;
using Dazidiro.Ui;

namespace Dazidiro.Ads;

/// <summary>Every film, and the questions before the first game.</summary>
sealed class CommercialsGallery(IAddressOpener addresses) : IGallery
{
    /// <summary>
    /// Each id needs a text "Consent." plus the id, because ConsentView looks it up for the label.
    /// </summary>
    static readonly Dictionary<string, bool> Kinds = new()
    {
        ["Ads"] = false, ["Analytics"] = false, ["Crashes"] = false, ["Marketing"] = false, ["Offers"] = false,
    };

    /// <summary>
    /// Each read loads the films again, so one that is invalid throws here and no entry is
    /// returned. The numbers follow the order in the file, from 1.
    /// </summary>
    public IEnumerable<GalleryEntry> Entries =>
    [
        .. Commercial.ReadAll().Select((film, i) => new GalleryEntry($"Commercial.{i + 1}", () => OnScreen(film))),
        new("WatchButtons", WatchButtons),
        new("Consent", () => new ConsentView(Kinds, service: "", hasAnswered: false)),
        new("Consent.Again", () => new ConsentView(Kinds, service: "notes.example.org", hasAnswered: true)),
        new("Age", () => new AgeSliderPromptView(new DataPrivacyAgeGateLocalization(), addresses)),
        new("Age.Toggles", () => new AgeTogglesPromptView(new DataPrivacyAgeGateLocalization(), addresses)),
    ];

    /// <summary>
    /// Play isn't called, so the time stands still: a film of 5 seconds stays at 3.5, shown as 4,
    /// with three of nine bulbs dark.
    /// </summary>
    static CommercialView OnScreen(Commercial film) => new(film) { SecondsLeft = film.Seconds * 0.7 };

    /// <summary>Ready, free, not there yet, awaited, in vain.</summary>
    static UiNode WatchButtons() => new Column
    {
        Spacing = 28, Padding = 60, Radius = 40, Gradient = UiStyle.Panel,
        Children =
        {
            Button(new(default) { IsAvailable = true }), Button(new(default) { IsFree = true }), Button(new(default) { ShowOverlay = true }),
            Button(new(default) { IsLoading = true }), Button(new(default)),
        },
    };

    /// <summary>
    /// All get the same size and texts, so that only their state tells them apart.
    /// </summary>
    static RewardedVideoButtonView Button(RewardedVideoButtonView button)
    {
        (button.Width, button.Height) = (422, 120);
        (button.AvailableButtonText, button.UnavailableButtonText) =
            (LocalizationService.Localize("Label.Claim"), LocalizationService.Localize("Labels.Unavailable"));
        return button;
    }
}
