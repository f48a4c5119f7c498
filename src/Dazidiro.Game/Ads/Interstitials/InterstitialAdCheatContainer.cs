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
        set => interstitials.Cheat_DisableInterstitialAd = preferences.AreInterstitialAdsDisabled = value;
    }
}
