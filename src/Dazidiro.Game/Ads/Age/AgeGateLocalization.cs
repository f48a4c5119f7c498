/*
 * Looks up the texts of the age question by their terms, for the prompt views, which know only the
 * interface. The two sentences with links come back empty unless both the privacy policy and the
 * terms have a usable address, and the views take an empty text as a sign to leave something out.
 */
namespace Dazidiro.Ads;

public interface IAgeGateLocalization
{
    string GetTitleText();
    string GetCertifyAboveAgeText();
    string GetCertifyTermsAndConditionsText();
    string GetSelectYourAgeText();
    string GetConfirmingPrivacyPolicyText();
    string GetConfirmText();
}

public sealed class DataPrivacyAgeGateLocalization : IAgeGateLocalization
{
    public string GetTitleText() => LocalizationService.Localize("DataPrivacy.Title");
    public string GetCertifyAboveAgeText() => LocalizationService.Localize("AgeGate.CertifyAboveAge");
    /// <summary>
    /// When this is empty, AgeTogglesPromptView builds no second switch, and the age switch alone
    /// decides.
    /// </summary>
    public string GetCertifyTermsAndConditionsText() => WithLinks("AgeGate.CertifyTermsAndConditions");
    public string GetSelectYourAgeText() => LocalizationService.Localize("AgeGate.SelectYourAge");
    /// <summary>
    /// When this is empty, the slider view only deactivates the paragraph; the question itself
    /// stays.
    /// </summary>
    public string GetConfirmingPrivacyPolicyText() => WithLinks("AgeGate.ConfirmingPrivacyPolicyText");
    public string GetConfirmText() => LocalizationService.Localize("DataPrivacy.Confirm");

    /// <summary>Empty as long as there are no pages to read.</summary>
    static string WithLinks(string term) =>
        !WebLinks.PrivacyPolicy.IsUrl() || !WebLinks.TermsAndConditions.IsUrl() ? "" : LocalizationService.Localize(term,
            WebLinks.LinkTag(LocalizationService.Localize("Panel.Settings.Link.Privacy"), WebLinks.PrivacyPolicy),
            WebLinks.LinkTag(LocalizationService.Localize("Panel.Settings.Link.Terms"), WebLinks.TermsAndConditions));
}
