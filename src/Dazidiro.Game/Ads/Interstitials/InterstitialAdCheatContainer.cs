/*
 * Lets a debug menu switch interstitials off and end the rest between them. The switch is stored
 * in the debug preferences and copied into the service on construction, so a choice made earlier
 * holds once this container exists.
 */
namespace Dazidiro.Ads;

[ColorCategory("Interstitial Ad", CategoryColors.Utilities)]
public sealed class InterstitialAdCheatContainer : ICheatContainer
{
    readonly IInterstitialAdServiceCheat interstitials;
    readonly IDebugPlayerPrefs preferences;

    public InterstitialAdCheatContainer(IInterstitialAdServiceCheat interstitials, IDebugPlayerPrefs preferences)
    {
        this.interstitials = interstitials;
        this.preferences = preferences;
        interstitials.Cheat_DisableInterstitialAd = preferences.AreInterstitialAdsDisabled;
    }

    public bool AreInterstitialAdsDisabled
    {
        get => interstitials.Cheat_DisableInterstitialAd;
        // Writes both places: the service obeys at once, the preferences carry it to the next
        // construction.
        set => interstitials.Cheat_DisableInterstitialAd = preferences.AreInterstitialAdsDisabled = value;
    }

    /// <summary>Until the next one may come.</summary>
    public string Rest => interstitials.Rest.IsReset.Value ? "None has been shown"
        : $"{interstitials.Rest.EndsInSeconds.Value:0} of {interstitials.Rest.DurationSeconds.Value:0} s";

    public void EndRest()
    {
        // Without a running rest there is nothing to skip.
        if (interstitials.Rest.IsActive.Value) interstitials.Rest.Skip();
    }
}
